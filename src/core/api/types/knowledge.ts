export interface KnowledgeCenterPost {
  id: number;
  contentType?: 'VIDEO_POST' | 'IMAGE_POST' | 'TEXT_POST' | null;
  /** The link of a video, or the address of a picture. */
  url?: string | null;
  heading?: string | null;
  subHeading?: string | null;
  deeplink?: string | null;
  deeplinkButtonLable?: string | null;
  deeplinkButtonUrl?: string | null;
  feedType?: string | null;
  isNew?: boolean;
  isLiked?: boolean;
  /** The server sends this spelling, but expects `isViewed`. */
  isViewd?: boolean;
}

export interface KnowledgeCenterSection {
  sectionKey?: string | null;
  sectionName?: string | null;
  heading?: string | null;
  /** The total number of matching posts. `feeds` has only the first ones or one page. */
  feedsCount?: number | null;
  feeds?: KnowledgeCenterPost[] | null;
}

export interface KnowledgeCenterTag {
  key?: string | null;
  label?: string | null;
}

export interface KnowledgeCenterContent {
  result: KnowledgeCenterSection[];
  meta?: { tags?: KnowledgeCenterTag[] | null } | null;
}

export type KnowledgeCenterQuery = {
  languageCode?: string;
  /** The key of one tag. */
  tags?: string;
  searchText?: string;
  sectionKey?: string;
  offset?: number;
  limit?: number;
};

export interface ViewedMark {
  id: number;
  isViewed: true;
}
