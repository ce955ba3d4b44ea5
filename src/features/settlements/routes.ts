import type { ReconciledSettlement, VpaDetails } from '@/core/api/types/settlements';
import type { Id, RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Settlements: undefined;
    /** `orderId` is the order from which the page was opened. It may be one of the retailer's other shop. */
    SettlementDetails: { settlementId?: Id; orderId?: number } | undefined;
    ReconciledDetails: { reconciledDetails?: ReconciledSettlement | null } | undefined;
    BankDetails: undefined;
    BankDetailsAndUpi: undefined;
    UpiDetails: { vpaDetails?: VpaDetails | null } | undefined;
    Payment: undefined;
  }
}

/** The routes for settlements, the shop's bank account and UPI id, and the payment for its plan. */
export const settlementRoutes = {
  Settlements: {
    screen: lazyScreen(() => import('./lists/SettlementsScreen'), 'SettlementsScreen'),
    link: 'settlements',
  },
  SettlementDetails: {
    screen: lazyScreen(() => import('./lists/SettlementDetailsScreen'), 'SettlementDetailsScreen'),
  },
  ReconciledDetails: {
    screen: lazyScreen(() => import('./reconciled/ReconciledDetailsScreen'), 'ReconciledDetailsScreen'),
  },
  BankDetails: {
    screen: lazyScreen(() => import('./bank/BankDetailsScreen'), 'BankDetailsScreen'),
    link: 'bank-details',
  },
  BankDetailsAndUpi: {
    screen: lazyScreen(() => import('./upi/BankDetailsAndUpiScreen'), 'BankDetailsAndUpiScreen'),
  },
  UpiDetails: { screen: lazyScreen(() => import('./upi/UpiDetailsScreen'), 'UpiDetailsScreen') },
  Payment: { screen: lazyScreen(() => import('./payment/PaymentScreen'), 'PaymentScreen'), link: 'payment' },
} satisfies RouteTable;
