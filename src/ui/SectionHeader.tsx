import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import type { Motion } from '@/platform/motion';
import { AppText } from './AppText';
import { PlayCircleIcon } from './drawings/PlayCircleIcon';
import { MovingPart } from './drawings/parts/MovingPart';
import { Touchable } from './Touchable';
import { COLORS, SPACERS } from './theme';
import { useText } from './useText';

const TILE_SIZE = 60;
const PULSE_MS = 2400;
const pulse: Motion = {
  scale: [
    [0, 1],
    [0.5, 1.12],
    [1, 1],
  ],
};

interface HelpVideo {
  videoId: string;
  /** The thumbnail of the video. */
  Picture: ComponentType<{ width: number; height: number }>;
  /** Called when the video opens. */
  onPress?: () => void;
}

interface Props {
  title: string;
  subtitle?: string;
  /** Shown at the end of the title's row. */
  action?: ReactNode;
  helpVideo?: HelpVideo;
}

/** The header of a section, with an optional help video. */
export function SectionHeader({ title, subtitle, action, helpVideo }: Props) {
  return (
    <View style={styles.header}>
      <View style={styles.titles}>
        <View style={styles.titleLine}>
          <AppText size="XL" weight="BLACK" role="heading" aria-level={2} style={styles.title}>
            {title}
          </AppText>
          {action}
        </View>
        {subtitle && (
          <AppText size="MD" color="BLACK_72">
            {subtitle}
          </AppText>
        )}
      </View>
      {helpVideo?.videoId && <HelpTile heading={title} {...helpVideo} />}
    </View>
  );
}

function HelpTile({ heading, videoId, Picture, onPress }: HelpVideo & { heading: string }) {
  const navigator = useNavigator();
  const text = useText();

  function play() {
    onPress?.();
    navigator.navigate('YoutubeHelp', { videoId, heading });
  }

  return (
    <Touchable aria-label={`${text('HELP_VIDEO')}: ${heading}`} isPicture style={styles.tile} onPress={play}>
      <MovingPart motion={pulse} durationMs={PULSE_MS}>
        <Picture width={TILE_SIZE} height={TILE_SIZE} />
      </MovingPart>
      <View>
        <PlayCircleIcon width={32} height={32} pathFill={COLORS.GREY_DARK} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4], padding: SPACERS[4] },
  titles: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4] },
  title: { flex: 1 },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
  },
});
