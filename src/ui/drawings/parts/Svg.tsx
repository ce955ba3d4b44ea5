import Canvas, { type SvgProps } from 'react-native-svg';

/** What every drawing is drawn on. One without a name is an ornament, which screen readers pass over. */
export const Svg = (props: SvgProps) => <Canvas aria-hidden={!props['aria-label']} {...props} />;
