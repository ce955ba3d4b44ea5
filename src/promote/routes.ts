import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

export const promoteScreens = {
  EditCard: lazyScreen(() => import('./EditCardScreen'), 'EditCardScreen'),
  PromoteShop: lazyScreen(() => import('./PromoteShopScreen'), 'PromoteShopScreen'),
  StorePreview: lazyScreen(() => import('./StorePreviewScreen'), 'StorePreviewScreen'),
} satisfies ScreenTable;
