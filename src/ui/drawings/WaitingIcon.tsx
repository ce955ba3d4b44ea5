import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** An hourglass. */
export function WaitingIcon({ width = 36, height = 36, color = COLORS.BLUE, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 36" fill="none" {...rest}>
      <Path
        d="M8.5 4h19M8.5 32h19M11 4v4.5c0 2.1 1 4.1 2.75 5.35L18 17l4.25-3.15A6.6 6.6 0 0 0 25 8.5V4M11 32v-4.5c0-2.1 1-4.1 2.75-5.35L18 19l4.25 3.15A6.6 6.6 0 0 1 25 27.5V32"
        stroke={color}
        strokeWidth={2.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M14 30c.25-2.4 1.9-4 4-4s3.75 1.6 4 4h-8ZM14.6 9.75h6.8c-.25.75-.7 1.4-1.35 1.9L18 13.2l-2.05-1.55a4 4 0 0 1-1.35-1.9Z"
        fill={color}
      />
    </Svg>
  );
}
