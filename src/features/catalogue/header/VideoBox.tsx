import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayCircleIcon } from '@/ui/drawings/PlayCircleIcon';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';

interface Props {
  /** What the video is about. */
  heading: string;
  /** The picture under the play mark, 110 by 60. */
  children: ReactNode;
  onPress: () => void;
}

/** The small picture beside a title that opens its help video. */
export function VideoBox({ heading, children, onPress }: Props) {
  const text = useText();
  return (
    <Touchable
      aria-label={`${text('HELP_VIDEO')}: ${heading}`}
      isPicture
      style={styles.box}
      onPress={onPress}
    >
      {children}
      <View style={styles.mark}>
        <PlayCircleIcon width={32} height={32} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 110, height: 60, borderRadius: 8, overflow: 'hidden' },
  mark: { position: 'absolute', top: 14, left: 39 },
});
