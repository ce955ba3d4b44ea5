/*
 * Outlines a slanted pencil, with a short line across it near its upper end.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function EditIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M15.2 4.85a2 2 0 0 1 2.85 0l1.1 1.1a2 2 0 0 1 0 2.85L9.1 18.85a2 2 0 0 1-1 .55l-3.2.65a.75.75 0 0 1-.9-.9l.65-3.2a2 2 0 0 1 .55-1L15.2 4.85ZM13 7.1l3.9 3.9" />
    </LineIcon>
  );
}
