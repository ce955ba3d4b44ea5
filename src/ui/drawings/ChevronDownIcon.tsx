import { Path, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function ChevronDownIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5.5 9.25l6.5 6.5 6.5-6.5" />
    </LineIcon>
  );
}
