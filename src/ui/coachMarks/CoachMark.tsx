import { type ReactNode, useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { youtube } from '@/core/helpers/videos';
import type { StackNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { updateState } from '@/core/state/actions';
import type { CoachMarkScreen } from '@/core/state/coachMarks';
import { useDispatch, useMain } from '@/core/state/hooks';
import { set } from '@/core/storage/appStorage';
import { AppImage } from '../AppImage';
import { AppModal, STATUS_BAR_SPACER } from '../AppModal';
import { AppText } from '../AppText';
import { PlayCircleIcon } from '../drawings/PlayCircleIcon';
import { commonStyles } from '../styles/commonStyles';
import { Touchable } from '../Touchable';
import { COLORS, SPACERS } from '../theme';
import { useInsets } from '../useInsets';
import { useText } from '../useText';
import { CoachMarksHeld } from './CoachMarksHeld';
import { coachMarkConfigs } from './coachMarkConfigs';
import { type CoachMarkPlace, coachMarkPlaces, coachMarkStyles } from './coachMarkStyles';

interface Props {
  screen: CoachMarkScreen;
  /** Needed for steps with a help video. */
  navigation?: StackNavigator;
  /** The view that the steps of `ShopCard` and `Reviews` explain. */
  Component?: ReactNode;
  /** The control's current text, if it changes. */
  label?: string;
  /** The control's distance from the top of the page, if it changes. */
  top?: number;
}

/** Explains a screen to a new retailer in several steps. Each step is shown only once on a phone. */
export function CoachMark({ screen, navigation, Component, label, top: controlTop }: Props) {
  const dispatch = useDispatch();
  const text = useText();
  const { width, height } = useWindowDimensions();
  const { top } = useInsets();
  const coachMarks = useMain((main) => main.coachMarks);
  const isHeld = useContext(CoachMarksHeld);
  const entry = coachMarks?.[screen];
  const step = entry && coachMarkConfigs[screen]?.[entry.count];
  if (!step || isHeld) return null;

  const { Mock } = step;
  // Builds without an id for the video show the step without a video.
  const videoId = step.videoId || undefined;
  const heading = text(step.heading) + (step.isPlainHeading ? '' : '!');
  const subHeading = text(step.subHeading);
  const place: CoachMarkPlace = coachMarkPlaces(width, height)[step.place];
  const looks = coachMarkStyles(width);

  function close() {
    if (!entry) return;
    const seen = { count: entry.count + 1, lastCheck: new Date().toISOString() };
    const marks = { ...coachMarks, [screen]: seen };
    void set(['coachMarks', marks]);
    dispatch(updateState({ coachMarks: marks }));
  }

  function playVideo() {
    if (!navigation) return;
    navigation.navigate('YoutubeHelp', { videoId, heading });
    close();
    logButtonClick({ BUTTON: 'Introductory nudge played', title: heading, videoId });
  }

  function gotIt() {
    close();
    logButtonClick({ BUTTON: 'Introductory nudge clicked', title: heading, videoId });
  }

  const triangle = (
    <View
      style={[
        looks.triangle,
        looks[place.callout === 'below' ? 'pointingUp' : 'pointingDown'],
        place.pointerAt,
        videoId && looks.videoTriangle,
      ]}
    />
  );
  const body = (
    // The key gives each step its own controls, so that a double tap doesn't close the next step unread.
    <View key={entry.count} style={looks.container}>
      <View
        aria-hidden={!videoId}
        style={[
          looks.wrapperContainer,
          place.wrapper,
          controlTop !== undefined && { top: controlTop },
          videoId && looks.videoLevel,
        ]}
      >
        {Mock ? <Mock label={label} /> : <View style={commonStyles.flex1}>{Component}</View>}
        <View style={[looks.callout, looks[place.callout], place.calloutAt, videoId && looks.videoCallout]}>
          <AppText
            size="SM"
            weight="BOLD"
            color={videoId ? 'WHITE' : 'BLUE'}
            align={videoId ? 'center' : 'auto'}
            style={commonStyles.marginBottom1}
          >
            {heading}
          </AppText>
          <AppText size="SM" color={videoId ? 'WHITE' : 'BLUE'} align={videoId ? 'center' : 'auto'}>
            {subHeading}
          </AppText>
          {triangle}
          {videoId && <HelpVideo videoId={videoId} onPlay={playVideo} onGotIt={gotIt} />}
        </View>
      </View>
      {videoId ? (
        <View style={looks.componentCover} />
      ) : (
        // Covers everything, so that pressing the mock closes the step instead.
        <Touchable
          aria-label={`${heading} ${subHeading}`}
          underlayColor={COLORS.TRANSPARENT}
          style={looks.componentCover}
          onPress={close}
        />
      )}
    </View>
  );
  return (
    <AppModal
      show
      onClose={close}
      label={heading}
      animationType="fade"
      // The mocks are positioned from the top of the page, like the real controls.
      style={{
        modalContainer: [commonStyles.bgTransparent, { marginTop: Math.min(0, top - STATUS_BAR_SPACER) }],
      }}
      body={body}
    />
  );
}

interface HelpVideoProps {
  videoId: string;
  onPlay: () => void;
  onGotIt: () => void;
}

/** The video and its button. A step with a video isn't closed by a press anywhere else. */
function HelpVideo({ videoId, onPlay, onGotIt }: HelpVideoProps) {
  const text = useText();
  return (
    <>
      <Touchable isPicture aria-label={text('HELP_VIDEO')} style={styles.video} onPress={onPlay}>
        <AppImage
          source={youtube.videoThumbnail(videoId)}
          label=""
          placeholder={null}
          contentFit="contain"
          style={commonStyles.flex1}
        />
        <View style={styles.playMark}>
          <PlayCircleIcon width={90} height={90} />
        </View>
      </Touchable>
      <Touchable style={styles.gotIt} onPress={onGotIt}>
        <AppText size="SM" weight="BLACK">
          {text('GOT_IT')}
        </AppText>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  video: {
    width: 200,
    height: 200,
    alignSelf: 'center',
    marginTop: SPACERS[1],
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.BLACK,
  },
  playMark: { position: 'absolute', top: 55, left: 55 },
  gotIt: {
    alignSelf: 'center',
    marginTop: SPACERS[3],
    paddingHorizontal: SPACERS[3],
    paddingVertical: SPACERS[1],
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
  },
});
