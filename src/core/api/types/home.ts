import type { OfferCard } from './offers';

export const storyTypes = [
  'SHARE_OFFER',
  'CREATE_OFFER',
  'VIDEO',
  'SHARE_LINK',
  'KNOW_MORE',
  'SHARE_SHOP_LINK',
  'SHARE_SWC',
  'SHARE_SWC_CUSTOM_CARD',
  'SHARE_CATEGORY',
  'SHARE_FEEDS',
  'SHARE_SFO_OFFER',
] as const;

export type StoryType = (typeof storyTypes)[number];

export interface Story {
  id: string | number;
  isNew?: boolean;
  isSeen?: boolean;
  title?: string | null;
  /** A server may send a type that the app doesn't know yet. */
  story_type?: string | null;
  image?: string | null;
  /** Of a story that shares a category, the category's id. */
  heading?: string | null;
  subHeading?: string | null;
  description?: string | null;
  text?: string | null;
  video_url?: string | null;
  deeplink?: string | null;
  isLiked?: boolean | null;
  /** The fields of a custom card, as the card editor takes them. */
  customSwcMeta?: Partial<OfferCard> | null;
}

/** What a customer thinks of the shop. */
export interface StoreReview {
  id: string | number;
  customer_name: string | null;
  customer_image_url?: string | null;
  created_at: string | null;
  /** The stars, 1 to 5. */
  rating: number;
  content?: string | null;
  /** Keys of `stickersInfo`; a newer one may be unknown there. */
  sticker?: string[] | null;
}

/** A banner of the shop's home. */
export interface HomeBanner {
  uid: string;
  banner_image_url: string | null;
  deep_link?: string | null;
  banner_type?: string | null;
}

/** How often customers chose a sticker. */
export interface StickerCount {
  key: string;
  count: number;
}

/** How often they chose each of them: of all time, or of a period. */
export interface ReviewSummary {
  totalSelectedPositiveStickerCount: number;
  selectedPositiveStickerCountDetail: StickerCount[] | null;
  totalSelectedNegativeStickerCount: number;
  selectedNegativeStickerCountDetail: StickerCount[] | null;
}

/** What customers have put on the shop in the last 24 hours. */
export interface DailyReviewSummary {
  count: number;
  /** How often each sticker was given. */
  results: { sticker: string; stickerCount: number; isPositive: boolean }[];
  positiveCount: number;
  negativeCount: number;
}

/** How the shop does in one respect, as the marketplace counts it. */
export interface StorePerfIndicator {
  id: string;
  displayText: string | null;
  rate: string | null;
  color: string | null;
  borderColor?: string | null;
  backgroundColor?: string | null;
  showDetails?: boolean;
}

/** How to do better in one respect. */
export interface PerformanceTip {
  tagHeader?: string | null;
  heading?: string | null;
  /** One tip a line. */
  tip?: string | null;
  videoLink?: string | null;
  videoTitle?: string | null;
}

/** A message that runs below the tiles. */
export interface PremiumTickerItem {
  id: string;
  /** The words between `<b>` and `</b>` stand out. */
  text?: string | null;
  /** The colours of its gradient, as text: `['#FDC559', '#D08F10']`. */
  background: string;
}

export interface Stories {
  count?: number;
  results: Story[];
  meta?: { commonIcon?: string | null } | null;
}
