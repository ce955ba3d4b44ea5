import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { AppText, lineHeight } from '@/ui/AppText';
import { ChevronDownIcon } from '@/ui/drawings/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/drawings/ChevronUpIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const LEAST_COLLAPSED_HEIGHT = 76;
const EXPANDED_HEIGHT = 148;
const COLLAPSED_LINES = 8;
const LONGEST_WITHOUT_ARROW = 80;
const UNFOLD_MS = 500;

interface Props {
  text?: string;
  pauseStory: () => void;
  showStory: () => void;
}

/** The panel with the story's text, over the foot of its picture. The story pauses while the panel is expanded. */
export function StoryDescription({ text = '', pauseStory, showStory }: Props) {
  const label = useText();
  /** 0 is collapsed, 1 expanded. */
  const [unfolded] = useState(() => new Animated.Value(0));
  const [isExpanded, setIsExpanded] = useState(false);
  const hasArrow = text.length > LONGEST_WITHOUT_ARROW;
  // The panel stays expanded for the next story. Without an arrow to collapse it, that story would pause for ever.
  const holdsStory = isExpanded && hasArrow;

  const pause = useEffectEvent(pauseStory);
  const resume = useEffectEvent(showStory);
  useEffect(() => {
    if (!holdsStory) return;
    pause();
    return () => resume();
  }, [holdsStory]);

  function toggle() {
    Animated.timing(unfolded, {
      toValue: isExpanded ? 0 : 1,
      duration: UNFOLD_MS,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setIsExpanded(!isExpanded));
  }

  // Room for three lines in every script: some need higher lines than Latin.
  const collapsedHeight = Math.max(LEAST_COLLAPSED_HEIGHT, 3 * lineHeight('REG', text));
  const maxHeight = unfolded.interpolate({
    inputRange: [0, 1],
    outputRange: [collapsedHeight, EXPANDED_HEIGHT],
  });
  const Arrow = isExpanded ? ChevronDownIcon : ChevronUpIcon;
  return (
    <View style={styles.panel}>
      {hasArrow && (
        <Touchable
          aria-label={label(isExpanded ? 'VIEW_LESS' : 'VIEW_MORE')}
          aria-expanded={isExpanded}
          style={styles.arrow}
          onPress={toggle}
        >
          <Arrow width={24} height={24} color={COLORS.BLACK} />
        </Touchable>
      )}
      <View style={styles.box}>
        <Animated.View style={{ maxHeight }}>
          <ScrollView persistentScrollbar>
            <AppText weight="BOLD" align="center" numberOfLines={isExpanded ? undefined : COLLAPSED_LINES}>
              {text}
            </AppText>
          </ScrollView>
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 72, opacity: 0.8, pointerEvents: 'box-none' },
  arrow: {
    alignSelf: 'center',
    marginBottom: SPACERS[3],
    borderRadius: 12,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  box: {
    paddingTop: SPACERS[6],
    paddingHorizontal: SPACERS[6],
    paddingBottom: SPACERS[4],
    borderTopLeftRadius: 50,
    borderTopRightRadius: 50,
    backgroundColor: COLORS.GREY_LIGHT,
  },
});
