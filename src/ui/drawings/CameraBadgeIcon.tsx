/*
 * Draws a camera on a round badge, in two colours the caller can choose.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  background?: string;
}

export function CameraBadgeIcon({
  width = 24,
  height = 24,
  color = COLORS.WHITE,
  background = COLORS.BLUE,
  ...rest
}: Props) {
  // The even-odd rule leaves the inner circle of radius 2.6 unpainted, so the lens shows the
  // badge's background colour and follows it when it changes.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Circle cx={12} cy={12} r={12} fill={background} />
      <Path
        fillRule="evenodd"
        d="M9.2 8.35l.65-1.05c.25-.4.7-.65 1.15-.65h2c.45 0 .9.25 1.15.65l.65 1.05h1.05c.9 0 1.65.75 1.65 1.65v5.35c0 .9-.75 1.65-1.65 1.65h-7.7c-.9 0-1.65-.75-1.65-1.65V10c0-.9.75-1.65 1.65-1.65H9.2ZM12 15.15a2.6 2.6 0 1 0 0-5.2 2.6 2.6 0 0 0 0 5.2Z"
        fill={color}
      />
    </Svg>
  );
}
