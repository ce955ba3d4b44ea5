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
  /** The server may send types that the app doesn't know. */
  story_type?: string | null;
  image?: string | null;
  /** For a story that shares a category: the category's id. */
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

/** A customer's review of the shop. */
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

/** How many customers chose a sticker. */
export interface StickerCount {
  key: string;
  count: number;
}

/** The number for each sticker, for all time or for a period. */
export interface ReviewSummary {
  totalSelectedPositiveStickerCount: number;
  selectedPositiveStickerCountDetail: StickerCount[] | null;
  totalSelectedNegativeStickerCount: number;
  selectedNegativeStickerCountDetail: StickerCount[] | null;
}

/** The stickers that customers gave the shop in the last 24 hours. */
export interface DailyReviewSummary {
  count: number;
  /** The number for each sticker. */
  results: { sticker: string; stickerCount: number; isPositive: boolean }[];
  positiveCount: number;
  negativeCount: number;
}

/** One of the shop's performance figures. */
export interface StorePerfIndicator {
  id: string;
  displayText: string | null;
  rate: string | null;
  color: string | null;
  borderColor?: string | null;
  backgroundColor?: string | null;
  showDetails?: boolean;
}

/** Tips to improve a performance figure. */
export interface PerformanceTip {
  tagHeader?: string | null;
  heading?: string | null;
  /** One tip per line. */
  tip?: string | null;
  videoLink?: string | null;
  videoTitle?: string | null;
}

/** A message in the ticker below the performance figures. */
export interface PremiumTickerItem {
  id: string;
  /** The text between `<b>` and `</b>` is highlighted. */
  text?: string | null;
  /** The colours of its gradient, as text: `['#FDC559', '#D08F10']`. */
  background: string;
}

export interface Stories {
  count?: number;
  results: Story[];
  meta?: { commonIcon?: string | null } | null;
}
