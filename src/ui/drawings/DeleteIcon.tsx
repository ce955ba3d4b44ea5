/*
 * Outlines a bin in a single path: the lid, its handle, the tapering body and two grooves.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function DeleteIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M4.25 6.75h15.5M9 6.5V5.25c0-.85.65-1.5 1.5-1.5h3c.85 0 1.5.65 1.5 1.5V6.5M6 7l.75 11.15a2.25 2.25 0 0 0 2.25 2.1h6a2.25 2.25 0 0 0 2.25-2.1L18 7M10.1 11l.2 5M13.9 11l-.2 5" />
    </LineIcon>
  );
}
