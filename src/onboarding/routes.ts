import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { ScreenTable } from '@/core/navigation/screens';

/** Sign-in, choice of shop, language, the KYC form and relisting. */
export const onboardingScreens = {
  Auth: lazyScreen(() => import('./AuthScreen'), 'AuthScreen'),
  StoreList: lazyScreen(() => import('./StoreListScreen'), 'StoreListScreen'),
} satisfies ScreenTable;
