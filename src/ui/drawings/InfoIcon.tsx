/*
 * Draws a letter i in a ring with LineIcon; its dot is a stroke 0.01 long, widened to 2.25.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function InfoIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={8.75} />
      <Path d="M12 11.25v5" />
      <Path d="M12 7.75h.01" strokeWidth={2.25} />
    </LineIcon>
  );
}
