/*
 * Draws a head, shoulders and a plus centred at (19.5, 10.5), leaving the shared line style to
 * LineIcon.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

/** A person with a plus. */
export function AddPersonIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={9.5} cy={8} r={3.75} />
      <Path d="M2.5 20c.3-3.5 3.2-5.5 7-5.5s6.7 2 7 5.5M19.5 7.5v6M16.5 10.5h6" />
    </LineIcon>
  );
}
