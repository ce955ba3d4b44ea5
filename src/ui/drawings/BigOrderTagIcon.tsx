/*
 * Draws a rupee sign and a plus at half scale, so the 2.75 stroke appears about 1.4 wide by
 * default.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function BigOrderTagIcon(props: SvgProps) {
  return (
    <LineIcon width={15} height={11} viewBox="0 0 30 22" strokeWidth={2.75} {...props}>
      <Path d="M2 2h12.5M2 7.25h12.5M2 2h4.25a5.2 5.2 0 0 1 0 10.4H2l8.75 7.85M23 6.5v10M18 11.5h10" />
    </LineIcon>
  );
}
