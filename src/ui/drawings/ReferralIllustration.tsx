/*
 * Sets two happy shopkeepers on a pale disc and scatters three coins over the scene.
 */
import { Circle, G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { COIN } from './parts/palette';
import { Shopkeeper } from './parts/Shopkeeper';
import { Svg } from './parts/Svg';

/** One shopkeeper brings another along, and coins rain. */
export function ReferralIllustration(props: SvgProps) {
  // The right figure, scaled by 1.04, comes first, so the left one covers it where they meet. Each
  // coin is drawn about (0, 0) and moved by its string, which is also its React key and so must be
  // unique.
  return (
    <Svg width={160} height={112} viewBox="0 0 160 112" fill="none" {...props}>
      <Circle cx={80} cy={76} r={66} fill={COLORS.BLUE_LIGHT} />
      <G transform="translate(34 -4) scale(1.040)">
        <Shopkeeper mood="happy" />
      </G>
      <G transform="translate(-22 0)">
        <Shopkeeper mood="happy" />
      </G>
      {['18 34', '82 18', '146 40'].map((place) => (
        <G key={place} transform={`translate(${place})`}>
          <Circle r={11} fill={COIN.RIM} />
          <Circle r={8.5} fill={COIN.FACE} />
          <Path d="M-4-4h8M-4 0h8M-1 0l3 5" stroke={COIN.RIM} strokeWidth={1.8} strokeLinecap="round" />
        </G>
      ))}
    </Svg>
  );
}
