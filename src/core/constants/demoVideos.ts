import type { LocalizedText } from '@/core/texts';
import { helpVideoId } from './helpVideoId';

/** The same video for all languages. */
function video(name: string): LocalizedText {
  const id = helpVideoId(name);
  return { en: id, hi: id, mr: id, gu: id, kn: id, te: id };
}

/** The ids of the help videos, by the page that they explain. */
export const demoVideos = {
  home: {
    topMenu: video('home.topMenu'),
    promoteShop: video('home.promoteShop'),
    comboOffers: video('home.comboOffers'),
    valueOffers: video('home.valueOffers'),
    shopPerformance: video('home.shopPerformance'),
    kirovoOffers: video('home.kirovoOffers'),
    flashSaleOffers: video('home.flashSaleOffers'),
  },
  offers: { topMenu: video('offers.topMenu') },
  customerKhata: { topMenu: video('customerKhata.topMenu') },
  reviews: { topMenu: video('reviews.topMenu') },
  wallet: {
    introduction: video('wallet.introduction'),
    earnCoins: video('wallet.earnCoins'),
    useCoins: video('wallet.useCoins'),
    coinsForCash: video('wallet.coinsForCash'),
  },
  catalogue: { priceUpdate: video('catalogue.priceUpdate'), upload: video('catalogue.upload') },
  auth: {
    stepsToRegister: video('auth.stepsToRegister'),
    appGoThrough: video('auth.appGoThrough'),
  },
};
