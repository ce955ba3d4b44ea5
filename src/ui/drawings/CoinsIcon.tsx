/*
 * Draws a pile and then a face-on coin over its upper right part. Paint order matters here: the
 * coin spans y 0.75 to 18.75 and hides the pile wherever they overlap, which starts at y 12.4.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { Svg } from './parts/Svg';

/** A coin on a pile of coins. */
export function CoinsIcon(props: SvgProps) {
  // The outline path repeats the pile's shape slightly inset and adds two curves across its side,
  // which divide it into separate coins.
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
      <Path
        d="M1 15.1c0-1.5 2.9-2.7 6.5-2.7s6.5 1.2 6.5 2.7v5.2c0 1.5-2.9 2.7-6.5 2.7S1 21.8 1 20.3v-5.2Z"
        fill={COIN.GOLD}
      />
      <Path
        d="M1.5 15.3c0 1.25 2.7 2.2 6 2.2s6-.95 6-2.2M1.5 17.9c0 1.25 2.7 2.2 6 2.2s6-.95 6-2.2M1.5 15.1c0-1.2 2.7-2.2 6-2.2s6 1 6 2.2v5.2c0 1.2-2.7 2.2-6 2.2s-6-1-6-2.2v-5.2Z"
        fill="none"
        stroke={COIN.RIM}
      />
      <Circle cx={14} cy={9.75} r={9} fill={COIN.RIM} />
      <Circle cx={14} cy={9.75} r={8.05} fill={COIN.GOLD} />
      <Circle cx={14} cy={9.75} r={6.25} fill={COIN.FACE} />
      <Path
        d="M11.35 6.5h5.3M11.35 8.9h5.3M11.35 6.5H13a2.4 2.4 0 0 1 0 4.8h-1.65L15 14.1"
        fill="none"
        stroke={COLORS.BLUE}
        strokeWidth={1.3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
