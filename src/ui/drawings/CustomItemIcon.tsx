/*
 * Outlines a written sheet and a pencil. The sheet's outline stays open at the lower right to
 * leave room for the pencil.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

/** An item that the customer wrote by hand. */
export function CustomItemIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M18.25 9V6.25a2.5 2.5 0 0 0-2.5-2.5h-9a2.5 2.5 0 0 0-2.5 2.5v11.5a2.5 2.5 0 0 0 2.5 2.5h3M8 8.25h6.5M8 12h3.25" />
      <Path d="M18.2 12.3a1.4 1.4 0 0 1 2 2l-5 5-2.6.65.6-2.65 5-5Z" />
    </LineIcon>
  );
}
