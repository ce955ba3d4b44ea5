import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

const FIRST_SHOW_MS = 100;
const CHANGE_MS = 200;

/** Animates the values of a chart: from 0 when it is first drawn, later from the old values to the new ones. */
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
      // The native driver can't animate the path of an SVG.
      useNativeDriver: false,
      isInteraction: false,
    });
    animation.start();
    return () => animation.stop();
  });

  const target = values.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new array with the same values starts no animation
  useEffect(() => glide(), [target]);

  return values.map((_, index) => drawn[index] ?? 0);
}
