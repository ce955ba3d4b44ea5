import { type NavigationProp, useNavigation } from '@react-navigation/native';

type Id = string | number;
type None = undefined;

export interface Period {
  startDate?: number;
  endDate?: number;
}

/**
 * Every screen's name with the parameters it reads. Screens open one another by these names only. A link may
 * set any parameter to any text, so a screen checks what it uses.
 */
export type RouteParams = {
  // signed in
  ChooseLanguage: None;
  UserDetails: { isEditDetails?: boolean } | None;
  KYC: None;
  StoreList: None;
  Store: { shareShopLink?: boolean; chatHelp?: boolean; appUpdatePopup?: boolean } | None;
  ShopCard: None;
  SWCCard: { uid?: string } | None;
  OfferBanner: { offerBannerId?: string } | None;
  ShareCouponCard: { couponId?: string } | None;
  BusinessCard: { cardId?: string } | None;
  Recommendations: Record<string, unknown> | None;
  ProductOfferHome: None;
  ProductOverviews: { categoryId?: string } | None;
  SetupInventory: None;
  CustomProduct: { product?: unknown } | None;
  UpdateCustomProduct: { product?: unknown; updateSuccess?: unknown } | None;
  Product: Record<string, unknown> | None;
  ProductSearch: Record<string, unknown> | None;
  addDiscOfferOnCategory: Record<string, unknown> | None;
  LibraryProductSearch: Record<string, unknown> | None;
  SmartCatalogues: { selectedCategory?: string } | None;
  PopularProducts: None;
  SearchRecommendedProducts: { parentScreen?: string } | None;
  RecommendedProducts: { heading?: string; categoryId?: string; parentScreen?: string } | None;
  Offers: { addingOffer?: boolean; offerType?: string } | None;
  AddFreeGiftOffer: { retailerProductId?: number } | None;
  AddBOGOOffer: { primaryProductId?: number; secondaryProductId?: number } | None;
  EditFreeGiftOffer: Record<string, unknown> | None;
  EditBOGOOffer: Record<string, unknown> | None;
  OrderList: { orderStatus?: string } | None;
  OrderDetails: { orderId?: Id } | None;
  TrackOrder: { trackUrl?: string } | None;
  LegacyOrderDetails: { 'deep-url'?: Id } | None;
  KnowledgeCenter: { kcSectionKey?: string; selectedTag?: string } | None;
  KnowledgeCenterFeeds:
    | { sectionKey?: string; heading?: string; languageCode?: string; searchText?: string }
    | None;
  Account: None;
  BusinessDetails: { throughWhatsappNumberNotiBar?: boolean } | None;
  UpdateLocation: None;
  DeliverySettings: None;
  MyStory: { storyFillReminder?: boolean } | None;
  ChangeLanguage: None;
  CustomerKhata: None;
  SalesKhata: { customer?: unknown } | None;
  ImportCustomers: None;
  BankDetails: None;
  BankDetailsAndUpi: None;
  UpiDetails: { vpaDetails?: unknown } | None;
  Analytics: None;
  AnalyticsShopOffers: Period | None;
  ReconciledDetails: { reconciledDetails?: unknown } | None;
  Settlements: None;
  SettlementDetails: { settlementId?: Id } | None;
  ReviewsRating: None;
  ShopAddress: None;
  Payment: None;
  PromoteShop: None;
  Stories: { storyId?: number } | None;
  AnalyticsOrderDetails: Period | None;
  AnalyticsKirovoOfferDetails: Period | None;
  AnalyticsLostSales: Period | None;
  AnalyticsTopProductsSold: Period | None;
  AnalyticsTopCategoriesSold: Period | None;
  AnalyticsPopularProducts: Period | None;
  StorePreview: None;
  ViewPrescription: { prescriptions?: unknown[] } | None;
  EditCard: Record<string, unknown> | None;
  FlashSale: None;
  Referral: None;
  ReferralStores: None;
  InAppTrainingReq: { requestTrainingViaDeeplink?: string } | None;
  VerificationCall: { verificationCallViaDeeplink?: string } | None;
  MarketPlaceBrands: None;
  MarketPlaceBrandProducts: { brandId?: Id; brandName?: string } | None;
  MarketPlaceCheckout: None;
  MarketPlaceOrderPlaced: { orderDetails?: unknown } | None;
  MarketPlaceOrders: None;
  MarketPlaceOrderDetails: { orderId?: Id } | None;
  RecentlyUpdatedProducts: None;
  RetailersReward: None;
  PointHistory: None;
  GetPoints: None;
  Rewards: None;
  AccountPrivacy: None;
  Customers: { customerAddedMsg?: string } | None;
  CustomerDetails: { phoneNumber?: Id } | None;
  CustomerOrderList: { orderStatus?: string; customerPhoneNumber?: string } | None;
  ActivateStore: None;

  // signed in or not
  NotFound: None;
  Auth: None;
  YoutubeHelp: { videoId?: string; heading?: string; dailyPost?: unknown } | None;
  PrivacyPolicy: None;
  TermsConditions: None;
  AboutKirovo: None;
  TermsConditions3PL: None;
  Feed: { feedId?: string } | None;
  FreeSMSSelectContacts: { selectedTemplateId?: string } | None;
  FreeSMSTemplates: None;
};

export type RouteName = keyof RouteParams;

/** The stack navigator of the screen that asks. */
export const useNavigator = () => useNavigation<StackNavigator>();

export interface StackNavigator extends NavigationProp<RouteParams> {
  push<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  popToTop(): void;
}
