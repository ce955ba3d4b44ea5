import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Story } from '@/core/api/types/home';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

const PADDING = SPACERS[4];
const GAP = SPACERS[2];

interface Props {
  stories: Story[];
  /** How full each story's bar is, from 0 to 1. */
  bars: Animated.Value[];
  activeIndex: number;
}

export function StoryBars({ stories, bars, activeIndex }: Props) {
  const text = useText();
  const window = useWindowDimensions();
  const count = stories.length;
  const statusOffset = Math.max(1, (window.width - (2 * PADDING + (count - 1) * GAP)) / count);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={text('NEW_STORIES')}
      aria-valuemin={0}
      aria-valuenow={activeIndex + 1}
      aria-valuemax={count}
      style={styles.row}
    >
      {bars.map((bar, index) => {
        // Slides the fill in, since the native driver can't animate a width.
        const translateX = bar.interpolate({ inputRange: [0, 1], outputRange: [-statusOffset, 0] });
        return (
          <View key={stories[index]?.id} style={[styles.track, { width: statusOffset }]}>
            <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: PADDING,
    paddingVertical: SPACERS[2],
    overflow: 'hidden',
  },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: COLORS.GREY },
  fill: { height: 4, backgroundColor: COLORS.WHITE },
});
