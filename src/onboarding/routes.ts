import type { ScreenTable } from '@/core/navigation/screens';

/** Sign-in, choice of shop, language, the KYC form and relisting. */
export const onboardingScreens = {} satisfies ScreenTable;
