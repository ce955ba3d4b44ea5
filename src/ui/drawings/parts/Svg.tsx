import { Platform } from 'react-native';
import { Svg as Canvas, type SvgProps } from '@/platform/svg';

/** What every drawing is drawn on. One without a name is an ornament, which screen readers pass over. */
export function Svg(props: SvgProps) {
  const name = props['aria-label'];
  // Android hears the newer words only from views and texts.
  const spoken = name && Platform.OS === 'android' ? { accessible: true, accessibilityLabel: name } : null;
  return <Canvas aria-hidden={!name} {...spoken} {...props} />;
}
