import { useId } from 'react';
import { Circle, Defs, LinearGradient, Stop, type SvgProps } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { Sparkle } from './Sparkle';

/** The green disc behind a discount. */
export function DiscountBadgeIcon(props: SvgProps) {
  const [disc, sparkle] = [useId(), useId()];
  return (
    <Svg width={120} height={120} viewBox="0 0 120 120" {...props}>
      <Defs>
        <LinearGradient id={disc} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#00B633" />
          <Stop offset="1" stopColor="#007922" />
        </LinearGradient>
        <LinearGradient id={sparkle} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#3939A6" />
          <Stop offset="1" stopColor="#B8238E" />
        </LinearGradient>
      </Defs>
      <Circle cx={60} cy={60} r={51} fill={`url(#${disc})`} stroke="#007922" strokeWidth={2} />
      <Sparkle at={[103, 18]} size={14} fill={`url(#${sparkle})`} />
      <Sparkle at={[14, 76]} size={11} fill="#F9ED32" />
      <Sparkle at={[86, 93]} size={8} fill={COLORS.WHITE} opacity={0.4} />
    </Svg>
  );
}
