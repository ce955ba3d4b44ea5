import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

const OrderDetails = lazyScreen(() => import('./details/OrderDetailsScreen'), 'OrderDetailsScreen');

/** An order and its pages. The list itself is a tab. */
export const orderScreens = {
  OrderDetails,
  LegacyOrderDetails: OrderDetails,
  TrackOrder: lazyScreen(() => import('./delivery/TrackOrderScreen'), 'TrackOrderScreen'),
  ViewPrescription: lazyScreen(() => import('./details/ViewPrescriptionScreen'), 'ViewPrescriptionScreen'),
} satisfies ScreenTable;

export const OrderListScreen = lazyScreen(() => import('./list/OrderListScreen'), 'OrderListScreen');
