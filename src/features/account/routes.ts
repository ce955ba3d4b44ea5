import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Account: undefined;
    InAppTrainingReq: { requestTrainingViaDeeplink?: string } | undefined;
    BusinessDetails: { throughWhatsappNumberNotiBar?: boolean } | undefined;
    ShopAddress: undefined;
    UpdateLocation: undefined;
    DeliverySettings: undefined;
    MyStory: { storyFillReminder?: boolean } | undefined;
    AccountPrivacy: undefined;
  }
}

const AccountScreen = lazyScreen(() => import('./page/AccountScreen'), 'AccountScreen');

/** The account, and the shop's details, address, delivery and story. */
export const accountRoutes = {
  Account: { screen: AccountScreen, link: 'account' },
  InAppTrainingReq: { screen: AccountScreen, link: 'training-request' },
  BusinessDetails: {
    screen: NotBuiltScreen,
    link: {
      path: 'business-details/:throughWhatsappNumberNotiBar',
      parse: { throughWhatsappNumberNotiBar: (text) => text === 'true' },
      stringify: { throughWhatsappNumberNotiBar: (value) => String(value === true) },
    },
    initialParams: { throughWhatsappNumberNotiBar: false },
  },
  ShopAddress: { screen: NotBuiltScreen },
  UpdateLocation: { screen: NotBuiltScreen },
  DeliverySettings: { screen: NotBuiltScreen, link: 'delivery-settings' },
  MyStory: { screen: NotBuiltScreen, link: 'my-profile', initialParams: { storyFillReminder: false } },
  AccountPrivacy: {
    screen: lazyScreen(() => import('./privacy/AccountPrivacyScreen'), 'AccountPrivacyScreen'),
  },
} satisfies RouteTable;
