import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

/** Also marks rows that open another page. */
export function ChevronRightIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M9.25 5.5l6.5 6.5-6.5 6.5" />
    </LineIcon>
  );
}
