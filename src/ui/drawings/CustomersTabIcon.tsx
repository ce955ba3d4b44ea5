/*
 * Hands a two-person outline to TabIcon. The path is exported so that the active tab icon can use
 * the same shape.
 */
import type { SvgProps } from '@/platform/svg';
import { TabIcon } from './parts/TabIcon';

interface Props extends SvgProps {
  width: number;
  height: number;
}

/**
 * Two heads and two bodies in one path, spanning x 1 to 31 and y 1 to 23.
 */
export const TWO_PEOPLE =
  'M27.25 6.5c0 3.04-2.52 5.5-5.625 5.5S16 9.54 16 6.5 18.52 1 21.625 1s5.625 2.46 5.625 5.5ZM21.625 13.8333c-5.2 0-9.375 2.95-9.375 6.55 0 1.6 1.15 2.6167 2.8 2.6167h13.15c1.65 0 2.8-1.0167 2.8-2.6167 0-3.6-4.175-6.55-9.375-6.55ZM14.125 7.41667C14.125 9.948 12.026 12 9.4375 12S4.75 9.948 4.75 7.41667s2.099-4.58334 4.6875-4.58334 4.6875 2.05201 4.6875 4.58334ZM10.78 23H3.6C2.05 23 1 22 1 20.6c0-3.75 3.75-6.7667 8.4375-6.7667 1.65 0 3.2.1834 4.5675.5134-2.55 1.45-4.13 3.65-4.13 6.0533 0 1.05.28 1.9.905 2.6Z';

export function CustomersTabIcon(props: Props) {
  return <TabIcon shape={{ path: TWO_PEOPLE }} {...props} />;
}
