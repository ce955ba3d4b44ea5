/*
 * Registers the two referral screens, each loaded lazily, and adds their names to the app's route
 * types.
 */
import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

/**
 * Merges into the shared `Routes` interface, which lets `navigate` accept these names. Undefined
 * means that a route takes no parameters.
 */
declare module '@/core/navigation/routes' {
  interface Routes {
    Referral: undefined;
    ReferralStores: undefined;
  }
}

/** The routes for referring other shops. */
export const referralRoutes = {
  Referral: { screen: lazyScreen(() => import('./ReferralScreen'), 'ReferralScreen'), link: 'referral' },
  ReferralStores: { screen: lazyScreen(() => import('./ReferralStoresScreen'), 'ReferralStoresScreen') },
} satisfies RouteTable;
