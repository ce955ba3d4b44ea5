export type RetailerStoryStep =
  | 'YEAR_OF_ESTABLISHMENT'
  | 'STORY'
  | 'IMPORTANCE'
  | 'GOALS'
  | 'PROFILE_PHOTO'
  | 'SHOP_IMAGES'
  | 'SHOP_VIDEOS';

export interface RetailerStoryQuestion {
  index: number;
  /** Empty for the first question, as `nextStep` is for the last. */
  prevStep: RetailerStoryStep | '';
  nextStep: RetailerStoryStep | '';
  /** The field's text until the retailer changes it. */
  prefilledText: string;
  question: string;
}

const EXAMPLE_STORY =
  'My brother and I could not study further, because our family had very little money. In 1980 we started with a cart of fruit and vegetables and walked from lane to lane. Customers trusted us and we grew slowly. Today we run our own general store in Mumbai together.';

const EXAMPLE_IMPORTANCE =
  'Customers today look for discounts, better service, reviews and home delivery, and they find all of it online. My online store lets me give them the same. It also shows me how my shop is doing every day, and gives me useful tips that help my business to grow.';

const EXAMPLE_GOALS =
  'I want to serve the daily needs of my customers at better prices, with the closeness that only a local shop can really offer. One day I would like to see my small shop grow into a large departmental store for everybody.';

/** The questions whose answers make up the shop's story. */
export const retailerProfileMetaData: Record<RetailerStoryStep, RetailerStoryQuestion> = {
  YEAR_OF_ESTABLISHMENT: {
    index: 1,
    prevStep: '',
    nextStep: 'STORY',
    prefilledText: 'YYYY',
    question: 'In which year did you establish your business?',
  },
  STORY: {
    index: 2,
    prevStep: 'YEAR_OF_ESTABLISHMENT',
    nextStep: 'IMPORTANCE',
    prefilledText: EXAMPLE_STORY,
    question: 'Story behind establishing your shop/business?',
  },
  IMPORTANCE: {
    index: 3,
    prevStep: 'STORY',
    nextStep: 'GOALS',
    prefilledText: EXAMPLE_IMPORTANCE,
    question: 'Why is it important to take you business online?',
  },
  GOALS: {
    index: 4,
    prevStep: 'IMPORTANCE',
    nextStep: 'PROFILE_PHOTO',
    prefilledText: EXAMPLE_GOALS,
    question: 'Your future goals for your shop/ business?',
  },
  PROFILE_PHOTO: {
    index: 5,
    prevStep: 'GOALS',
    nextStep: 'SHOP_IMAGES',
    prefilledText: '',
    question: 'Upload your photo showcasing products in the background',
  },
  SHOP_IMAGES: {
    index: 6,
    prevStep: 'PROFILE_PHOTO',
    nextStep: 'SHOP_VIDEOS',
    prefilledText: '',
    question:
      'Upload inside shop images showcasing products for your customers to identify your product range',
  },
  SHOP_VIDEOS: {
    index: 7,
    prevStep: 'SHOP_IMAGES',
    nextStep: '',
    prefilledText: '',
    question: 'Upload videos of your store for customers to see',
  },
};
