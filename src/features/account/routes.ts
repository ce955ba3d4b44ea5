import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Account: undefined;
    InAppTrainingReq: { requestTrainingViaDeeplink?: string } | undefined;
    BusinessDetails: { throughWhatsappNumberNotiBar?: boolean } | undefined;
    ShopAddress: { address: string; latitude: number; longitude: number };
    UpdateLocation: undefined;
    DeliverySettings: undefined;
    MyStory: { storyFillReminder?: boolean } | undefined;
    AccountPrivacy: undefined;
  }
}

const AccountScreen = lazyScreen(() => import('./page/AccountScreen'), 'AccountScreen');

/** The routes for the account, and for the shop's details, address, delivery and story. */
export const accountRoutes = {
  Account: { screen: AccountScreen, link: 'account' },
  InAppTrainingReq: { screen: AccountScreen, link: 'training-request' },
  BusinessDetails: {
    screen: lazyScreen(() => import('./business/BusinessDetailsScreen'), 'BusinessDetailsScreen'),
    link: {
      path: 'business-details/:throughWhatsappNumberNotiBar',
      parse: { throughWhatsappNumberNotiBar: (text) => text === 'true' },
      stringify: { throughWhatsappNumberNotiBar: (value) => String(value === true) },
    },
    initialParams: { throughWhatsappNumberNotiBar: false },
  },
  ShopAddress: { screen: lazyScreen(() => import('./location/ShopAddressScreen'), 'ShopAddressScreen') },
  UpdateLocation: {
    screen: lazyScreen(() => import('./location/UpdateLocationScreen'), 'UpdateLocationScreen'),
  },
  DeliverySettings: {
    screen: lazyScreen(() => import('./delivery/DeliverySettingsScreen'), 'DeliverySettingsScreen'),
    link: 'delivery-settings',
  },
  MyStory: {
    screen: lazyScreen(() => import('./story/MyStoryScreen'), 'MyStoryScreen'),
    link: { path: 'my-profile', parse: { storyFillReminder: Boolean } },
    initialParams: { storyFillReminder: false },
  },
  AccountPrivacy: {
    screen: lazyScreen(() => import('./privacy/AccountPrivacyScreen'), 'AccountPrivacyScreen'),
  },
} satisfies RouteTable;
