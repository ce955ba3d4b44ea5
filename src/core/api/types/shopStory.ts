export type StoryTextStep = 'YEAR_OF_ESTABLISHMENT' | 'STORY' | 'IMPORTANCE' | 'GOALS';
export type StoryMediaStep = 'PROFILE_PHOTO' | 'SHOP_IMAGES' | 'SHOP_VIDEOS';
export type StoryStep = StoryTextStep | StoryMediaStep;

export interface StoryMediaItem {
  /** The address of the picture or of the video; empty for an empty slot. */
  image: string;
  status: 'PENDING';
}

/** An answer in the format for the server. */
export interface StoryAnswer {
  question: StoryStep;
  answer: string | StoryMediaItem[];
  status: 'PENDING';
  /** Only for an answer that is sent on its own. */
  client?: 'RETAILER';
}

export type WholeStory = Record<StoryStep, StoryAnswer>;

type Entries<Step extends string, Answer> = { [Key in Step]?: { answer?: Answer | null } | null };

/** The story on the shop's page for customers. */
export interface RetailerBio
  extends Entries<StoryTextStep, string>,
    Entries<StoryMediaStep, ({ image?: string | null } | null)[]> {
  isCreated?: boolean | null;
  /** The step to show next, or "ALL_DONE". */
  currentPage?: string | null;
  /** The only field if the shop has no story. */
  message?: string | null;
}

/** A missing story is reported either in `data` or next to it. */
export interface RetailerBioAnswer {
  data?: RetailerBio | null;
  message?: string | null;
}
