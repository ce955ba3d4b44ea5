import type { RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';
import { AuthScreen } from './AuthScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Auth: undefined;
    ChooseLanguage: undefined;
    ChangeLanguage: undefined;
    StoreList: undefined;
    UserDetails: { isEditDetails?: boolean } | undefined;
    KYC: undefined;
    ActivateStore: undefined;
  }
}

const ChooseLanguageScreen = lazyScreen(() => import('./ChooseLanguageScreen'), 'ChooseLanguageScreen');

/** Sign-in, choice of shop and language, registration form and relisting. */
export const onboardingRoutes = {
  // Not loaded lazily, since it is the first page that a new retailer sees.
  Auth: { screen: AuthScreen, link: { path: 'login', only: 'signed out' }, isOpen: true },
  ChooseLanguage: { screen: ChooseLanguageScreen },
  ChangeLanguage: { screen: ChooseLanguageScreen, link: 'change-language' },
  StoreList: {
    screen: lazyScreen(() => import('./StoreListScreen'), 'StoreListScreen'),
    link: 'select-shop',
  },
  UserDetails: {
    screen: lazyScreen(() => import('./details/UserDetailsScreen'), 'UserDetailsScreen'),
    link: { path: 'onboarding', parse: { isEditDetails: Boolean } },
    initialParams: { isEditDetails: false },
  },
  KYC: { screen: lazyScreen(() => import('./KycStatusScreen'), 'KycStatusScreen'), link: 'kyc' },
  ActivateStore: {
    screen: lazyScreen(() => import('./ActivateStoreScreen'), 'ActivateStoreScreen'),
    link: 'activate-store',
  },
} satisfies RouteTable;
