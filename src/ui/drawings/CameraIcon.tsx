/*
 * Draws a camera body as one outline with a separate circle for the lens, and lets LineIcon
 * receive the caller's props for both.
 */
import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from './parts/LineIcon';

export function CameraIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M7.2 7.25 8.35 5.4A1.75 1.75 0 0 1 9.85 4.5h4.3c.6 0 1.17.35 1.5.9l1.15 1.85h1.95A2.25 2.25 0 0 1 21 9.5v7.75a2.25 2.25 0 0 1-2.25 2.25H5.25A2.25 2.25 0 0 1 3 17.25V9.5a2.25 2.25 0 0 1 2.25-2.25H7.2Z" />
      <Circle cx={12} cy={13.1} r={3.4} />
    </LineIcon>
  );
}
