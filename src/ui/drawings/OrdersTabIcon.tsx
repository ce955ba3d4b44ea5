/*
 * Hands the outlines of a bag to TabIcon.
 */
import type { SvgProps } from '@/platform/svg';
import { TabIcon } from './parts/TabIcon';

/**
 * Shared with OrdersTabIconActive. Both sets of lines hold the same tick; the active one has
 * shorter handle ends.
 */
export const BAG = {
  path: 'M7.9 7h16.2c1 0 1.85.75 2 1.75l1.6 11.7A2.25 2.25 0 0 1 25.45 23H6.55a2.25 2.25 0 0 1-2.25-2.55l1.6-11.7C6.05 7.75 6.9 7 7.9 7Z',
  behind: 'M11 8V6a5 5 0 0 1 10 0v2',
  lines: 'M11 7v3.25M21 7v3.25M11.75 15.75l3 3 5.5-5.5',
  activeLines: 'M11 9.25v1M21 9.25v1M11.75 15.75l3 3 5.5-5.5',
};

export function OrdersTabIcon(props: SvgProps) {
  return <TabIcon shape={BAG} {...props} />;
}
