import type { RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Referral: undefined;
    ReferralStores: undefined;
  }
}

/** Inviting other shops. */
export const referralRoutes = {
  Referral: { screen: NotBuiltScreen, link: 'referral' },
  ReferralStores: { screen: NotBuiltScreen },
} satisfies RouteTable;
