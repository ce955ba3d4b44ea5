import { Path, Rect, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function VideoCameraIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={2.75} y={6.25} width={12.75} height={11.5} rx={2.5} />
      <Path d="M15.5 10.9l4.1-2.75a1 1 0 0 1 1.65.8v6.1a1 1 0 0 1-1.65.8l-4.1-2.75" />
    </LineIcon>
  );
}
