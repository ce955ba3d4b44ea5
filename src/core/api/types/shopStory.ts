export type StoryTextStep = 'YEAR_OF_ESTABLISHMENT' | 'STORY' | 'IMPORTANCE' | 'GOALS';
export type StoryMediaStep = 'PROFILE_PHOTO' | 'SHOP_IMAGES' | 'SHOP_VIDEOS';
export type StoryStep = StoryTextStep | StoryMediaStep;

export interface StoryMediaItem {
  /** The address of the picture or of the video; empty for an empty slot. */
  image: string;
  status: 'PENDING';
}

/** An answer as the app sends it. */
export interface StoryAnswer {
  question: StoryStep;
  answer: string | StoryMediaItem[];
  status: 'PENDING';
  /** Only where one answer is sent alone. */
  client?: 'RETAILER';
}

export type WholeStory = Record<StoryStep, StoryAnswer>;

type Entries<Step extends string, Answer> = { [Key in Step]?: { answer?: Answer | null } | null };

/** What the shop's page tells customers about it. */
export interface RetailerBio
  extends Entries<StoryTextStep, string>,
    Entries<StoryMediaStep, ({ image?: string | null } | null)[]> {
  isCreated?: boolean | null;
  /** The step to show next, or "ALL_DONE". */
  currentPage?: string | null;
  /** Stands alone for a shop without a story. */
  message?: string | null;
}

/** That the shop has no story is told inside `data` or beside it. */
export interface RetailerBioAnswer {
  data?: RetailerBio | null;
  message?: string | null;
}
