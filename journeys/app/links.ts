interface Link {
  /** ":order" is replaced with the id of the shop's newest order. */
  path: string;
  /** For an old form of a link: the path that the browser shows then. */
  todaysPath?: string;
  /** A text on the screen that the link opens. */
  shows: string | RegExp;
  /** The world in which the link opens its screen. Null means signed out. */
  wish?: object | null;
  /** The home tab that the link opens. A link without this must not end on the home, as an unknown link does. */
  tab?: string;
}

const inReview = { sample: 'new', profile: { displayName: 'Asha Stores', kyc: { status: 'PENDING' } } };

/** One entry for every route with a link. A test of the root component checks that none is missing. */
export const LINKS: Record<string, Link> = {
  NotFound: { path: 'nowhere/at/all', shows: 'Share My Shop', tab: 'Promote' },
  Store: { path: 'my-shop', shows: 'Share My Shop', tab: 'Promote' },
  Auth: { path: 'login', shows: 'Let’s get started', wish: null },
  ChangeLanguage: { path: 'change-language', shows: 'Gujarati' },
  StoreList: { path: 'select-shop', shows: 'Switch Shop', wish: { sample: 'two shops' } },
  UserDetails: { path: 'onboarding', shows: 'Business KYC', wish: { sample: 'new' } },
  KYC: { path: 'kyc', shows: 'Thank you for submitting details', wish: inReview },
  ActivateStore: { path: 'activate-store', shows: 'Activate Your Shop', wish: { sample: 'delisted' } },
  OrderList: { path: 'orders', shows: 'In-Progress', tab: 'Orders' },
  OrderDetails: { path: 'orders/:order', shows: 'Bill Details' },
  LegacyOrderDetails: {
    path: 'home/show/online-delivery?deep-url=orders/:order',
    todaysPath: 'orders/:order',
    shows: 'Bill Details',
  },
  ReviewsRating: { path: 'reviews', shows: /Compliments Received/ },
  ProductOverviews: { path: 'products/atta-rice-dal', shows: 'Atta & Flours' },
  SetupInventory: { path: 'products/setup-inventory', shows: 'Setup Inventory' },
  SmartCatalogues: { path: 'products/smart-catalog', shows: 'Add Products' },
  CustomProduct: { path: 'products/add', shows: 'New Custom Product' },
  RecentlyUpdatedProducts: { path: 'recently-updated-products', shows: 'Updated Product Prices' },
  Offers: { path: 'products/offers', shows: 'My Combo Offers' },
  AddFreeGiftOffer: { path: 'products/offers/add-value-offer', shows: 'New Value Offer' },
  AddBOGOOffer: { path: 'products/offers/add-bogo-offer', shows: 'New Combo Offer' },
  PromoteShop: { path: 'promote-shop', shows: 'Share Daily Cards' },
  StorePreview: { path: 'store-preview', shows: 'Store Page View' },
  ShopCard: { path: 'share-card', shows: 'Daily Share Cards' },
  SWCCard: { path: 'swc-card/weekend-offer', shows: 'Shree Ganesh Kirana' },
  OfferBanner: { path: 'share/weekend-offer', shows: /^SHARE$/ },
  ShareCouponCard: { path: 'coupon/1', shows: 'Share With Customers' },
  BusinessCard: { path: 'business-card/1', shows: /Fastest Home Delivery/ },
  Stories: { path: 'stories/7', shows: /^(Share|Create|Know|Promote|Like|Modify)/i },
  Referral: { path: 'referral', shows: 'How it Works' },
  Account: { path: 'account', shows: 'Account Details' },
  InAppTrainingReq: {
    path: 'training-request?requestTrainingViaDeeplink=1',
    shows: 'We have received your training request',
  },
  BusinessDetails: { path: 'business-details/false', shows: 'Set Shop Timings' },
  DeliverySettings: { path: 'delivery-settings', shows: 'Delivery Options' },
  MyStory: { path: 'my-profile', shows: 'Tell Customers Your Story' },
  CustomerKhata: { path: 'customer-khata', shows: 'Customer Khata' },
  ImportCustomers: { path: 'import-customers', shows: 'Add Customers' },
  Settlements: { path: 'settlements', shows: /Settlements/ },
  BankDetails: { path: 'bank-details', shows: /Bank Details/ },
  Payment: { path: 'payment', shows: 'Make Payment' },
  KnowledgeCenter: { path: 'knowledge-center', shows: 'How to use' },
  KnowledgeCenterFeeds: { path: 'knowledge-center-feeds?sectionKey=TOP_VIDEOS', shows: 'Pictures that sell' },
  Feed: { path: 'daily/7', shows: 'Kirovo Daily' },
  YoutubeHelp: { path: 'youtube-video?videoId=help', shows: 'Need More Help?' },
  VerificationCall: {
    path: 'get-verification-call?verificationCallViaDeeplink=1',
    shows: /verification call/i,
    wish: { isVerificationCallDue: true },
  },
  PrivacyPolicy: { path: 'privacy-policy', shows: 'Privacy Policy' },
  TermsConditions: { path: 'tnc', shows: 'Terms & Conditions' },
  AboutKirovo: { path: 'about%20us', shows: 'About Kirovo' },
};
