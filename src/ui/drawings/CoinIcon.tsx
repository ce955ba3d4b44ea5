/*
 * Builds a coin from concentric discs, painted from large to small so that the rim shows as a ring
 * 1.1 units wide. The props are spread last, so a caller can replace the default size.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';

export function CoinIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Circle cx={12} cy={12} r={11} fill={COIN.RIM} />
      <Circle cx={12} cy={12} r={9.9} fill={COIN.GOLD} />
      <Circle cx={12} cy={12} r={7.75} fill={COIN.FACE} />
      <Path
        d="M8.75 8h6.5M8.75 10.9h6.5M8.75 8h2a2.9 2.9 0 0 1 0 5.8h-2l4.5 3.45"
        fill="none"
        stroke={COLORS.BLUE}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
