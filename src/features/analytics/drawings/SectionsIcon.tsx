import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

/** A bulleted list. */
export function SectionsIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M9.5 6.5h11M9.5 12h11M9.5 17.5h11" />
      <Path d="M4.5 6.5h.01M4.5 12h.01M4.5 17.5h.01" strokeWidth={3} />
    </LineIcon>
  );
}
