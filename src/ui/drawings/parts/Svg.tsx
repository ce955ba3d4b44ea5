import { Platform } from 'react-native';
import { Svg as Canvas, type SvgProps } from '@/platform/svg';

/** The base of every drawing. Screen readers ignore a drawing without an `aria-label`. */
export function Svg(props: SvgProps) {
  const name = props['aria-label'];
  // On Android an SVG needs the `accessible` props, since only views and texts support the `aria` ones.
  const spoken = name && Platform.OS === 'android' ? { accessible: true, accessibilityLabel: name } : null;
  return <Canvas aria-hidden={!name} {...spoken} {...props} />;
}
