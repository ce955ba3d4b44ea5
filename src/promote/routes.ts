import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

export const promoteScreens = {
  PromoteShop: lazyScreen(() => import('./PromoteShopScreen'), 'PromoteShopScreen'),
} satisfies ScreenTable;
