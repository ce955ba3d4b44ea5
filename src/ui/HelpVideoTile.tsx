import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { youtube } from '@/core/helpers/videos';
import { useNavigator } from '@/core/navigation/routes';
import { AppImage } from './AppImage';
import { PlayCircleIcon } from './drawings/PlayCircleIcon';
import { knowledgeCenterStyles } from './styles/knowledgeCenterStyles';
import { Touchable } from './Touchable';
import { COLORS } from './theme';
import { useText } from './useText';

interface Props {
  videoId: string | null;
  heading: string;
  /** Called before the video opens, for example to close a dialog. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The thumbnail of a help video. Pressing it opens the video. */
export function HelpVideoTile({ videoId, heading, onPress, style }: Props) {
  const navigator = useNavigator();
  const text = useText();
  if (!videoId) return null;

  function play(videoId: string) {
    onPress?.();
    navigator.navigate('YoutubeHelp', { videoId, heading });
  }

  return (
    <Touchable
      aria-label={`${text('HELP_VIDEO')}: ${heading}`}
      isPicture
      style={[knowledgeCenterStyles().kcPortraitBox, styles.tile, style]}
      onPress={() => play(videoId)}
    >
      <AppImage
        source={youtube.videoThumbnail(videoId)}
        label=""
        placeholder={null}
        style={StyleSheet.absoluteFill}
      />
      <View>
        <PlayCircleIcon />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BLACK },
});
