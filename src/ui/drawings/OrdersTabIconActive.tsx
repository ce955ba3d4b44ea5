import type { SvgProps } from 'react-native-svg';
import { BAG } from './OrdersTabIcon';
import { TabIcon } from './TabIcon';

export function OrdersTabIconActive(props: SvgProps) {
  return <TabIcon shape={BAG} active {...props} />;
}
