import type { Id, RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Settlements: undefined;
    SettlementDetails: { settlementId?: Id } | undefined;
    ReconciledDetails: { reconciledDetails?: unknown } | undefined;
    BankDetails: undefined;
    BankDetailsAndUpi: undefined;
    UpiDetails: { vpaDetails?: unknown } | undefined;
    Payment: undefined;
  }
}

/** What the shop is paid, where the money goes, and the payment of its plan. */
export const settlementRoutes = {
  Settlements: { screen: NotBuiltScreen, link: 'settlements' },
  SettlementDetails: { screen: NotBuiltScreen },
  ReconciledDetails: { screen: NotBuiltScreen },
  BankDetails: { screen: NotBuiltScreen, link: 'bank-details' },
  BankDetailsAndUpi: { screen: NotBuiltScreen },
  UpiDetails: { screen: NotBuiltScreen },
  Payment: { screen: NotBuiltScreen, link: 'payment' },
} satisfies RouteTable;
