import type { AllRoutes, RouteTable } from '@/core/navigation/routes';
import { accountRoutes } from '@/features/account/routes';
import { analyticsRoutes } from '@/features/analytics/routes';
import { catalogueRoutes } from '@/features/catalogue/routes';
import { customerRoutes } from '@/features/customers/routes';
import { helpRoutes } from '@/features/help/routes';
import { homeRoutes } from '@/features/home/routes';
import { marketplaceRoutes } from '@/features/marketplace/routes';
import { offerRoutes } from '@/features/offers/routes';
import { onboardingRoutes } from '@/features/onboarding/routes';
import { orderRoutes } from '@/features/orders/routes';
import { promoteRoutes } from '@/features/promote/routes';
import { referralRoutes } from '@/features/referral/routes';
import { rewardRoutes } from '@/features/rewards/routes';
import { settlementRoutes } from '@/features/settlements/routes';
import { storyRoutes } from '@/features/stories/routes';
import { HomeTabs } from './HomeTabs';

/** A component of its own, or the tabs' code would load with the sign-in page. */
const Home = () => <HomeTabs />;

const tabRoutes = {
  // First, since the navigator falls back on its first route. Signed out, it shows the sign-in page.
  NotFound: { screen: Home, link: '*', isOpen: true },
  Store: { screen: Home, link: { path: 'my-shop', parse: { shareShopLink: Boolean, chatHelp: Boolean } } },
  ProductOfferHome: { screen: Home },
  OrderList: { screen: Home, link: 'orders', initialParams: { orderStatus: '' } },
  Customers: { screen: Home, initialParams: { customerAddedMsg: '' } },
} satisfies RouteTable;

/** All routes of the app. A declared route without an entry is a type error here. */
export const ROUTES: AllRoutes = {
  ...tabRoutes,
  ...onboardingRoutes,
  ...homeRoutes,
  ...orderRoutes,
  ...catalogueRoutes,
  ...offerRoutes,
  ...promoteRoutes,
  ...storyRoutes,
  ...referralRoutes,
  ...rewardRoutes,
  ...accountRoutes,
  ...customerRoutes,
  ...settlementRoutes,
  ...analyticsRoutes,
  ...marketplaceRoutes,
  ...helpRoutes,
};
