/*
 * Gives TabIcon the shared TWO_PEOPLE path with `active` set, so both states keep one shape.
 */
import type { SvgProps } from '@/platform/svg';
import { TWO_PEOPLE } from './CustomersTabIcon';
import { TabIcon } from './parts/TabIcon';

interface Props extends SvgProps {
  width: number;
  height: number;
}

export function CustomersTabIconActive(props: Props) {
  return <TabIcon shape={{ path: TWO_PEOPLE }} active {...props} />;
}
