import { StyleSheet, View } from 'react-native';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { showMessage } from '@/core/services/supportChat';
import { trackTap } from '@/core/services/trackTap';
import { AppWebPage } from '@/ui/AppWebPage';
import { Button } from '@/ui/Button';
import { Page } from '@/ui/Page';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { PostButtons } from './PostButtons';
import { useHelpVideo } from './useHelpVideo';

const SCREEN = screenNames.YOUTUBE_VIDEO_PLAYER;

function askForHelp() {
  showMessage();
  trackTap({ button: buttonNames.LAUNCH_FRESHCHAT, screen: SCREEN });
}

export function YoutubeHelpScreen() {
  const text = useText();
  const { address, heading, post, isStory, goBack } = useHelpVideo();

  return (
    <Page isYoutubeHelp screen={SCREEN} pageTitle={heading} onPageBack={goBack}>
      {address !== null && <AppWebPage autoplays url={address} title={heading} />}
      {(post || !isStory) && (
        <View style={[styles.buttons, address === null && styles.alone]}>
          {post ? (
            <PostButtons post={post} />
          ) : (
            <Button label={text('NEED_MORE_HELP_BTN')} onPress={askForHelp} />
          )}
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: SPACERS[2], paddingVertical: SPACERS[2], paddingHorizontal: SPACERS[4] },
  alone: { flex: 1, justifyContent: 'center' },
});
