import type { ScreenTable } from '@/core/navigation/screens';
import { lazyScreen } from '@/ui/lazyScreen';

export const promoteScreens = {
  EditCard: lazyScreen(() => import('./EditCardScreen'), 'EditCardScreen'),
  PromoteShop: lazyScreen(() => import('./PromoteShopScreen'), 'PromoteShopScreen'),
  StorePreview: lazyScreen(() => import('./StorePreviewScreen'), 'StorePreviewScreen'),
  ShopCard: lazyScreen(() => import('./ShopCardScreen'), 'ShopCardScreen'),
  SWCCard: lazyScreen(() => import('./SWCCardScreen'), 'SWCCardScreen'),
  OfferBanner: lazyScreen(() => import('./OfferBannerScreen'), 'OfferBannerScreen'),
  ShareCouponCard: lazyScreen(() => import('./ShareCouponCardScreen'), 'ShareCouponCardScreen'),
  BusinessCard: lazyScreen(() => import('./BusinessCardScreen'), 'BusinessCardScreen'),
} satisfies ScreenTable;
