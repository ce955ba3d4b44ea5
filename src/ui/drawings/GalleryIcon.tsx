/*
 * Outlines a framed picture with a sun and hills. The hill line stops just inside the frame's
 * sides.
 */
import { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function GalleryIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={3.25} y={4.25} width={17.5} height={15.5} rx={2.5} />
      <Circle cx={8.4} cy={9} r={1.6} />
      <Path d="M3.5 16.75l4.1-3.6a1.75 1.75 0 0 1 2.3 0l2.85 2.5 1.95-1.75a1.75 1.75 0 0 1 2.35 0l3.45 3.1" />
    </LineIcon>
  );
}
