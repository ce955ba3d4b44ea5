/*
 * Draws the same BOX paths through TabIcon, with its `active` flag set.
 */
import type { SvgProps } from '@/platform/svg';
import { BOX } from './ProductsTabIcon';
import { TabIcon } from './parts/TabIcon';

export function ProductsTabIconActive(props: SvgProps) {
  return <TabIcon shape={BOX} active {...props} />;
}
