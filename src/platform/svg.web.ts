import type { createElement } from 'react';
import * as ReactNative from 'react-native';
import type * as phone from './svg';

// Missing from React Native's types. Unlike React's `createElement` it accepts the app's styles.
const { unstable_createElement } = ReactNative as unknown as { unstable_createElement: typeof createElement };

/** In a row with a long text a browser would shrink the drawing, which Android doesn't. */
const { drawing } = ReactNative.StyleSheet.create({ drawing: { flexShrink: 0 } });

/** The browser's own SVG elements. The package's components around them would slow down every start. */
export const { Circle, Defs, Ellipse, G, Line, LinearGradient, Path, Polygon, Rect, Stop, Svg } = {
  Circle: 'circle',
  Defs: 'defs',
  Ellipse: 'ellipse',
  G: 'g',
  Line: 'line',
  LinearGradient: 'linearGradient',
  Path: 'path',
  Polygon: 'polygon',
  Rect: 'rect',
  Stop: 'stop',
  Svg: (props: phone.SvgProps) =>
    unstable_createElement('svg', { ...props, style: [drawing, props.style] } as phone.SvgProps),
} as unknown as typeof phone;
