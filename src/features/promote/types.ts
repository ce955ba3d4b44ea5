import type { OfferCard } from '@/core/api/types/offers';

/** A card of the promotion lists: a daily card of the marketplace, or one that the app has drawn. */
export interface PromoteCard extends Omit<OfferCard, 'uid'> {
  uid: string | number;
  /** The address of the picture that is shown and shared. */
  url: string;
  text: string;
  type: string;
  title: string;
  /** True for a daily card, whose `text` lacks the shop's link. That of the other cards has it. */
  isOfferBanner?: boolean;
}

/** A card with editable texts, as the `EditCard` route gets it. */
export type CustomCardInfo = Partial<
  Omit<OfferCard, 'uid'> & Pick<PromoteCard, 'uid' | 'url' | 'isOfferBanner'>
>;

/** The three texts over the picture of a card. */
export interface CardTexts {
  headerText: string;
  subHeaderText: string;
  footerText: string;
}
