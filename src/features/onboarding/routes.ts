import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';
import { AuthScreen } from './AuthScreen';

/** Sign-in, choice of shop, language, the KYC form and relisting. */
export const onboardingScreens = {
  // What a new retailer sees first comes with the app itself.
  Auth: AuthScreen,
  ChooseLanguage: lazyScreen(() => import('./ChooseLanguageScreen'), 'ChooseLanguageScreen'),
  ChangeLanguage: lazyScreen(() => import('./ChooseLanguageScreen'), 'ChooseLanguageScreen'),
  KYC: lazyScreen(() => import('./KycStatusScreen'), 'KycStatusScreen'),
  ActivateStore: lazyScreen(() => import('./ActivateStoreScreen'), 'ActivateStoreScreen'),
  UserDetails: lazyScreen(() => import('./details/UserDetailsScreen'), 'UserDetailsScreen'),
  StoreList: lazyScreen(() => import('./StoreListScreen'), 'StoreListScreen'),
} satisfies ScreenTable;
