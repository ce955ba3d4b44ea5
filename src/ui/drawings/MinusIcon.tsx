import { Path, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function MinusIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path d="M5 12h14" />
    </LineIcon>
  );
}
