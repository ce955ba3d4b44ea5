import type { SvgProps } from 'react-native-svg';
import { SHOP } from './StoreTabIcon';
import { TabIcon } from './TabIcon';

export function StoreTabIconActive(props: SvgProps) {
  return <TabIcon shape={SHOP} active {...props} />;
}
