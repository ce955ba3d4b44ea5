import { Circle, Path } from '@/platform/svg';
import { COLORS } from '../../theme';

/** The badge at the corner of an illustration, with a diameter of 40 around the origin. */
export function StatusBadge({ kind }: { kind: 'done' | 'stopped' }) {
  return (
    <>
      <Circle r={20} fill={COLORS.WHITE} />
      <Circle r={16.5} fill={kind === 'done' ? COLORS.GREEN_DARK : COLORS.RED_NEW} />
      <Path
        d={kind === 'done' ? 'M-7 .5l5 5L7.5-4.5' : 'M-5.5-5.5l11 11M5.5-5.5l-11 11'}
        stroke={COLORS.WHITE}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}
