import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

const FIRST_SHOW_MS = 100;
const CHANGE_MS = 200;

/** The values as a chart draws them right now: they grow from 0 at first, and later glide to each change. */
export function useGlide(values: number[]): number[] {
  const [drawn, setDrawn] = useState<number[]>([]);

  const glide = useEffectEvent(() => {
    const from = drawn;
    const progress = new Animated.Value(0);
    progress.addListener(({ value: part }) =>
      setDrawn(values.map((to, index) => (from[index] ?? 0) * (1 - part) + to * part)),
    );
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: from.length === 0 ? FIRST_SHOW_MS : CHANGE_MS,
      easing: Easing.out(Easing.quad),
      // The outline of a path is nothing that the phone could animate by itself.
      useNativeDriver: false,
      isInteraction: false,
    });
    animation.start();
    return () => animation.stop();
  });

  const target = values.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: other values start it, not another list of the same
  useEffect(() => glide(), [target]);

  return values.map((_, index) => drawn[index] ?? 0);
}
