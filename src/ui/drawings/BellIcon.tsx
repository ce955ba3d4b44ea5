/*
 * Draws a bell with its clapper as two subpaths of one path, so both share a single stroke.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function BellIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M12 3.5a6.25 6.25 0 0 0-6.25 6.25c0 3.35-1 4.75-1.7 5.75-.45.65 0 1.5.8 1.5h14.3c.8 0 1.25-.85.8-1.5-.7-1-1.7-2.4-1.7-5.75A6.25 6.25 0 0 0 12 3.5ZM9.75 19.75a2.5 2.5 0 0 0 4.5 0" />
    </LineIcon>
  );
}
