/*
 * Draws the BAG of OrdersTabIcon with the active flag set.
 */
import type { SvgProps } from '@/platform/svg';
import { BAG } from './OrdersTabIcon';
import { TabIcon } from './parts/TabIcon';

export function OrdersTabIconActive(props: SvgProps) {
  return <TabIcon shape={BAG} active {...props} />;
}
