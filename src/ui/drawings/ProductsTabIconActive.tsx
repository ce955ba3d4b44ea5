import type { SvgProps } from 'react-native-svg';
import { BOX } from './ProductsTabIcon';
import { TabIcon } from './parts/TabIcon';

export function ProductsTabIconActive(props: SvgProps) {
  return <TabIcon shape={BOX} active {...props} />;
}
