/*
 * Draws a ringed sign as a single path on a 24 grid; `fill` goes to that path, while size, stroke
 * and the rest go to the Svg around it.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  width: number;
  height: number;
  stroke: string;
}

/** The prescription sign in a circle, one outline in the given fill and stroke. */
export function PrescriptionIcon({ fill = 'none', ...rest }: Props) {
  // With a fill set, the even-odd rule leaves a ring 1.5 wide between the circles of radius 10.5
  // and 9.
  return (
    <Svg viewBox="0 0 24 24" {...rest}>
      <Path
        fill={fill}
        fillRule="evenodd"
        strokeWidth={0.3}
        strokeLinejoin="round"
        d="M12 1.5a10.5 10.5 0 1 1 0 21 10.5 10.5 0 0 1 0-21Zm0 1.5a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM7.5 6h3.75a2.95 2.95 0 0 1 1.05 5.7l2.2 2.6 1.85-2.2h1.9l-2.8 3.3 2.8 3.3h-1.9l-1.85-2.2-1.85 2.2h-1.9l2.8-3.3-2.95-3.5H9v3.6H7.5V6ZM9 7.5v2.9h2.25a1.45 1.45 0 0 0 0-2.9H9Z"
      />
    </Svg>
  );
}
