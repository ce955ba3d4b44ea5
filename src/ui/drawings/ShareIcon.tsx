/*
 * Draws three joined circles in outline through LineIcon.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function ShareIcon(props: SvgProps) {
  // The lower half mirrors the upper about y 12: the lines start at 10.65 and 13.35, so move both
  // together.
  return (
    <LineIcon {...props}>
      <Circle cx={17.5} cy={5.75} r={2.75} />
      <Circle cx={6.5} cy={12} r={2.75} />
      <Circle cx={17.5} cy={18.25} r={2.75} />
      <Path d="M8.95 10.65l6.1-3.5M8.95 13.35l6.1 3.5" />
    </LineIcon>
  );
}
