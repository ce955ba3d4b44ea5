import type { createElement } from 'react';
import * as ReactNative from 'react-native';
import type * as phone from './svg';

// Only the browser's half of React Native has it: it understands the styles of the app.
const { unstable_createElement } = ReactNative as unknown as { unstable_createElement: typeof createElement };

/** Beside a long text a phone leaves a drawing its size; a browser has to be told. */
const { drawing } = ReactNative.StyleSheet.create({ drawing: { flexShrink: 0 } });

/** A browser draws these by itself. The package's components around them would slow down every start. */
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
