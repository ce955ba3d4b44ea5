import { recordsIn } from '../../worlds/world';
import type { Service } from '../service';
import { offerApi } from './offerApi';
import { type OfferWish, offersOf, wishedOffer } from './offers';
import { posters } from './posters';
import { recommendedApi } from './recommendedApi';

declare module '../service' {
  interface ShopWish {
    /** Replaces the sample's offers. The newest comes first. */
    offers?: OfferWish[];
  }
}

export const offers: Service = {
  api: [offerApi, recommendedApi],
  pages: [posters],
  changeShop(shop, wish) {
    if (!wish.offers) return;
    offersOf(shop).all = recordsIn<OfferWish>(wish.offers, 'offers').map((offer) => wishedOffer(shop, offer));
  },
};
