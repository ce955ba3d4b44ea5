import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useCatchUp } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { storiesLoadRequest } from '@/core/state/actions';
import { useDispatch, useMain } from '@/core/state/hooks';
import type { MainState } from '@/core/state/types';
import type { Motion } from '@/platform/motion';
import { showToast } from '@/platform/toast';
import { AppImage } from './AppImage';
import { KirovoLogo } from './drawings/KirovoLogo';
import { MovingPart } from './drawings/parts/MovingPart';
import { Touchable } from './Touchable';
import { COLORS } from './theme';
import { useText } from './useText';

const TURN_MS = 15_000;
const turn: Motion = {
  rotate: [
    [0, 0],
    [1, 360],
  ],
};

/** What the button shows of the stories. Each page loads them, and usually nothing of it changes. */
function storyMarks({ stories, profile }: MainState) {
  // After a sign-out the stories of the last shop are still there. Shared before a shop is chosen, they would link to none.
  const { results = [], meta } = (profile && stories) ?? {};
  return {
    hasStories: results.length > 0,
    hasUnseen: results.some((story) => story.isSeen === false),
    hasNew: results.some((story) => story.isNew),
    icon: (meta as { commonIcon?: string } | undefined)?.commonIcon,
  };
}

interface Props {
  screen: string;
  /** Shows nothing instead of the logo while there are no stories. */
  disableKVLogo: boolean;
}

/** Opens the shop's stories. Has a ring while there are new stories, and is coloured while there are unseen ones. */
export function HeaderStoriesButton({ screen, disableKVLogo }: Props) {
  const navigator = useNavigator();
  const dispatch = useDispatch();
  const text = useText();
  const language = useMain((main) => main.language);
  const profile = useMain((main) => main.profile);
  const { hasStories, hasUnseen, hasNew, icon } = useMain(storyMarks, shallowEqual);
  const shopCode = profile?.code;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each shop, not for each language
  useEffect(() => {
    if (shopCode === undefined) return;
    // On a page with a title, or one opened since, it would seem to be about that page, such as an order just confirmed.
    const tellFailure = () => {
      if (!disableKVLogo && navigator.isFocused()) showToast(text('ERROR_OCCURRED'));
    };
    dispatch(storiesLoadRequest(undefined, { type: 'async', callback: tellFailure }, language));
  }, [shopCode]);
  // The offer of yesterday's story may have ended, and must not be shared any more.
  useCatchUp(() => {
    if (shopCode !== undefined) dispatch(storiesLoadRequest(undefined, undefined, language));
  });

  function open() {
    logButtonClick({
      button: engagementEvents.STORY_ICON_CLICKED,
      screen,
      Store_Id: profile?.code,
      Store_Name: profile?.displayName,
    });
    navigator.navigate('Stories');
  }

  if (!hasStories) {
    return disableKVLogo ? null : <KirovoLogo width={54} height={42} />;
  }
  return (
    <View style={hasNew && styles.ringed}>
      {hasNew && <MovingPart motion={turn} durationMs={TURN_MS} style={styles.ring} />}
      <Touchable aria-label={text('NEW_STORIES')} isPicture style={styles.circle} onPress={open}>
        {hasUnseen && (
          <LinearGradient colors={[COLORS.PINK, COLORS.ORANGE, COLORS.YELLOW]} style={styles.gradient} />
        )}
        <AppImage source={icon} label="" style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  ringed: { width: 47, height: 47, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 47,
    height: 47,
    borderRadius: 24,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: COLORS.YELLOW,
  },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
  gradient: { ...StyleSheet.absoluteFill, borderRadius: 20 },
  icon: { width: 36, height: 36, borderRadius: 20 },
});
