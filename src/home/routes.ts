import type { ScreenTable } from '@/core/navigation/screens';

/** The pages that the shop's home leads to. The home itself is a tab. */
export const homeScreens = {} satisfies ScreenTable;
