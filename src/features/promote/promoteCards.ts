import type { Profile } from '@/core/api/types/account';
import type { ComboOffer, Coupon, OfferCard } from '@/core/api/types/offers';
import { getDateDifference } from '@/core/helpers/dates';
import * as shareTemplates from '@/ui/share/shareTemplates';
import { couponEnd } from '@/ui/share/tellSaleEnd';
import { shareUtmParams } from './shareUtmParams';
import type { PromoteCard } from './types';

/** A card without an expiry date never expires. */
export const isExpired = ({ expiryDate }: OfferCard, now: number) =>
  !!expiryDate && getDateDifference(now, expiryDate) < 0;

export const dailyCard = (card: OfferCard): PromoteCard => ({
  ...card,
  url: card.banner_image_url ?? '',
  text: card.text ?? '',
  type: card.type ?? '',
  title: card.title ?? '',
  isOfferBanner: true,
});

export const businessCard = (uid: string, url: string, profile: Profile): PromoteCard => ({
  uid,
  url,
  text: shareTemplates.businessCardMessage(profile, shareUtmParams.BUSINESS_CARD).message,
  type: 'Business Card',
  title: 'Business Card',
});

export const couponCard = (coupon: Coupon, url: string, profile: Profile): PromoteCard => ({
  uid: coupon.couponId,
  url,
  text: shareTemplates.coupon(coupon, profile, shareUtmParams.COUPON).message,
  type: 'Coupon',
  title: coupon.couponCode,
  expiryDate: couponEnd(coupon),
});

export const comboCard = (offer: ComboOffer, profile: Profile): PromoteCard => ({
  uid: offer.id,
  url: offer.offerShareImageUrl ?? '',
  text: shareTemplates.bogo(offer, profile).message,
  type: 'Bogo Offer',
  title: offer.name ?? '',
});

/** The message that customers get with a daily card, and the preview of it for the retailer. */
export function dailyCardMessage({ text }: PromoteCard, profile: Profile) {
  const { DAILY_CARD } = shareUtmParams;
  return {
    message: shareTemplates.offerBanner(text, profile, DAILY_CARD).message,
    preview: shareTemplates.offerBannerPreview(text, profile, DAILY_CARD).message,
  };
}
