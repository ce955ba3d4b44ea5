import type { OfferCard } from '@/core/api/types/offers';

/** A card of the promotion lists: a daily card of the marketplace, or one that the app has drawn. */
export interface PromoteCard extends Omit<OfferCard, 'uid'> {
  uid: string | number;
  /** The picture that is shown and shared. */
  url: string;
  text: string;
  type: string;
  title: string;
  /** A daily card. Its text lacks the shop's link; that of the others is whole. */
  isOfferBanner?: boolean;
}

/** A card whose texts the shop adapts, as the screens hand it to the editor. */
export type CustomCardInfo = Partial<
  Omit<OfferCard, 'uid'> & Pick<PromoteCard, 'uid' | 'url' | 'isOfferBanner'>
>;

/** The three texts over the picture of such a card. */
export interface CardTexts {
  headerText: string;
  subHeaderText: string;
  footerText: string;
}
