import { Path, type PathProps } from '@/platform/svg';
import { COLORS } from '../../theme';

/** The tick on a filled mark, on a 24 grid. */
export function Tick({ stroke = COLORS.WHITE }: Pick<PathProps, 'stroke'>) {
  return (
    <Path
      d="M7 12.4l3.4 3.4L17.1 8.8"
      fill="none"
      stroke={stroke}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}
