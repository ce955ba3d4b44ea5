import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

export const offerScreens = {
  FlashSale: lazyScreen(() => import('./flashSale/FlashSaleScreen'), 'FlashSaleScreen'),
} satisfies ScreenTable;
