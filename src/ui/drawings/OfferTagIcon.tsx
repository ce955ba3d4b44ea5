/*
 * Draws a per cent sign on a badge with eight bulges, spread evenly around the centre at 12.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

export function OfferTagIcon({ width = 13, height = 13, color = COLORS.BLACK, ...rest }: SvgProps) {
  // color goes on the badge, not on the root, since the sign is painted over it in white and is no
  // opening. At the default 13 the box shrinks to about 0.54, so the slash of 2 shows about 1.1
  // wide.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Path
        d="M12 0.8C13.91 0.8 14.11 2.7 15.6 3.32C17.08 3.93 18.57 2.73 19.92 4.08C21.27 5.43 20.07 6.92 20.68 8.4C21.3 9.89 23.2 10.09 23.2 12C23.2 13.91 21.3 14.11 20.68 15.6C20.07 17.08 21.27 18.57 19.92 19.92C18.57 21.27 17.08 20.07 15.6 20.68C14.11 21.3 13.91 23.2 12 23.2C10.09 23.2 9.89 21.3 8.4 20.68C6.92 20.07 5.43 21.27 4.08 19.92C2.73 18.57 3.93 17.08 3.32 15.6C2.7 14.11 0.8 13.91 0.8 12C0.8 10.09 2.7 9.89 3.32 8.4C3.93 6.92 2.73 5.43 4.08 4.08C5.43 2.73 6.92 3.93 8.4 3.32C9.89 2.7 10.09 0.8 12 0.8Z"
        fill={color}
      />
      <Path d="M15.5 8.5l-7 7" stroke={COLORS.WHITE} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={8.9} cy={8.9} r={1.75} fill={COLORS.WHITE} />
      <Circle cx={15.1} cy={15.1} r={1.75} fill={COLORS.WHITE} />
    </Svg>
  );
}
