import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

const OrderDetails = lazyScreen(() => import('./OrderDetailsScreen'), 'OrderDetailsScreen');

/** An order and its pages. The list itself is a tab. */
export const orderScreens = {
  OrderDetails,
  LegacyOrderDetails: OrderDetails,
  TrackOrder: lazyScreen(() => import('./TrackOrderScreen'), 'TrackOrderScreen'),
  ViewPrescription: lazyScreen(() => import('./ViewPrescriptionScreen'), 'ViewPrescriptionScreen'),
} satisfies ScreenTable;

export const OrderListScreen = lazyScreen(() => import('./OrderListScreen'), 'OrderListScreen');
