/*
 * Draws the SHOP paths through TabIcon, with its `active` flag set.
 */
import type { SvgProps } from '@/platform/svg';
import { TabIcon } from './parts/TabIcon';
import { SHOP } from './StoreTabIcon';

export function StoreTabIconActive(props: SvgProps) {
  return <TabIcon shape={SHOP} active {...props} />;
}
