/*
 * Fills its parent with a linear gradient, drawn as an SVG rectangle behind or between the
 * parent's other children according to their order.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS, type ColorName } from '@/ui/theme';

interface Props {
  direction: 'down' | 'right';
  /** Each colour with its place, from 0 to 1. */
  stops: [offset: number, color: ColorName][];
}

/** The background of the box in which it stands. */
export function Gradient({ direction, stops }: Props) {
  // An id from React can contain signs such as colons, which could break the `url(#...)`
  // reference. For example, `:r1:` becomes `r1`.
  const id = useId().replace(/\W/g, '');
  const isDown = direction === 'down';
  // The square view box is stretched to the parent's shape, since the aspect ratio isn't kept. The
  // end point is 0, 1 for down and 1, 0 for right.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={id} x1={0} y1={0} x2={isDown ? 0 : 1} y2={isDown ? 1 : 0}>
            {stops.map(([offset, color]) => (
              <Stop key={color} offset={offset} stopColor={COLORS[color]} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width={100} height={100} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
