/*
 * Paints two ribbon ends, then the coin that covers their upper parts, then a white star.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';

/** A medal with a star, the sign of a premium store. */
export function PremiumIcon({ width = 22, height = 26, ...rest }: SvgProps) {
  // The rim is what a disc of 9.25 shows around one of 8.1, so it is 1.15 wide. Both tones come
  // from COIN, which PremiumStoreIllustration uses for its coins as well.
  return (
    <Svg width={width} height={height} viewBox="0 0 22 26" {...rest}>
      <Path
        d="M5.25 13.5 2.6 24.1c-.15.65.55 1.2 1.15.85l3.6-2 2.7 2.6 1.9-9.05-6.7-3ZM16.75 13.5l2.65 10.6c.15.65-.55 1.2-1.15.85l-3.6-2-2.7 2.6-1.9-9.05 6.7-3Z"
        fill={COLORS.PINK}
      />
      <Circle cx={11} cy={9.5} r={9.25} fill={COIN.RIM} />
      <Circle cx={11} cy={9.5} r={8.1} fill={COIN.GOLD} />
      <Path
        d="M10.35 4.65a.72.72 0 0 1 1.3 0l1.15 2.35 2.6.4c.6.08.83.8.4 1.22l-1.87 1.83.44 2.58c.1.58-.52 1.03-1.05.76L11 12.57l-2.32 1.22a.72.72 0 0 1-1.05-.76l.44-2.58L6.2 8.62a.72.72 0 0 1 .4-1.22l2.6-.4 1.15-2.35Z"
        fill={COLORS.WHITE}
      />
    </Svg>
  );
}
