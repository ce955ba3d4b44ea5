import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { OpeningTime, PERIOD_ROUTES } from '@/core/navigation/OpeningTime';
import type { Period, RouteName, RouteParams } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screens';
import { homeScreens } from '@/features/home/routes';
import { offerScreens } from '@/features/offers/routes';
import { onboardingScreens } from '@/features/onboarding/routes';
import { orderScreens } from '@/features/orders/routes';
import { promoteScreens } from '@/features/promote/routes';
import { coveredPage } from '@/platform/coveredPage';
import { lazyScreen } from '@/ui/lazyScreen';
import { ScreenFrame } from '@/ui/ScreenFrame';
import { HomeTabs } from './HomeTabs';
import { NotBuiltScreen } from './NotBuiltScreen';

/** Registered while a shop list is held. The first one is the way out of every unknown address. */
const SIGNED_IN_ROUTES: RouteName[] = [
  'NotFound',
  'Auth',
  'ChooseLanguage',
  'UserDetails',
  'KYC',
  'StoreList',
  'Store',
  'ShopCard',
  'SWCCard',
  'OfferBanner',
  'ShareCouponCard',
  'BusinessCard',
  'Recommendations',
  'ProductOfferHome',
  'ProductOverviews',
  'SetupInventory',
  'CustomProduct',
  'UpdateCustomProduct',
  'Product',
  'ProductSearch',
  'addDiscOfferOnCategory',
  'LibraryProductSearch',
  'SmartCatalogues',
  'PopularProducts',
  'SearchRecommendedProducts',
  'RecommendedProducts',
  'Offers',
  'AddFreeGiftOffer',
  'AddBOGOOffer',
  'EditFreeGiftOffer',
  'EditBOGOOffer',
  'OrderList',
  'OrderDetails',
  'TrackOrder',
  'LegacyOrderDetails',
  'KnowledgeCenter',
  'KnowledgeCenterFeeds',
  'Account',
  'BusinessDetails',
  'UpdateLocation',
  'DeliverySettings',
  'MyStory',
  'ChangeLanguage',
  'CustomerKhata',
  'SalesKhata',
  'ImportCustomers',
  'BankDetails',
  'BankDetailsAndUpi',
  'UpiDetails',
  'Analytics',
  'AnalyticsShopOffers',
  'ReconciledDetails',
  'Settlements',
  'SettlementDetails',
  'ReviewsRating',
  'ShopAddress',
  'Payment',
  'PromoteShop',
  'Stories',
  'AnalyticsOrderDetails',
  'AnalyticsKirovoOfferDetails',
  'AnalyticsLostSales',
  'AnalyticsTopProductsSold',
  'AnalyticsTopCategoriesSold',
  'AnalyticsPopularProducts',
  'StorePreview',
  'ViewPrescription',
  'EditCard',
  'FlashSale',
  'Referral',
  'ReferralStores',
  'InAppTrainingReq',
  'VerificationCall',
  'MarketPlaceBrands',
  'MarketPlaceBrandProducts',
  'MarketPlaceCheckout',
  'MarketPlaceOrderPlaced',
  'MarketPlaceOrders',
  'MarketPlaceOrderDetails',
  'RecentlyUpdatedProducts',
  'RetailersReward',
  'PointHistory',
  'GetPoints',
  'Rewards',
  'AccountPrivacy',
  'Customers',
  'CustomerDetails',
  'CustomerOrderList',
  'ActivateStore',
];

const SIGNED_OUT_ROUTES: RouteName[] = ['NotFound', 'Auth'];

/** Open to everybody, signed in or not. */
export const OPEN_ROUTES: RouteName[] = [
  'YoutubeHelp',
  'PrivacyPolicy',
  'TermsConditions',
  'AboutKirovo',
  'TermsConditions3PL',
  'Feed',
  'FreeSMSSelectContacts',
  'FreeSMSTemplates',
];

const WITHOUT_ANIMATION: RouteName[] = [
  'PrivacyPolicy',
  'TermsConditions',
  'AboutKirovo',
  'TermsConditions3PL',
];

/** Named here, the tabs would load with the sign-in page, which has none. */
const Home = () => <HomeTabs />;

const SCREENS: ScreenTable = {
  NotFound: Home,
  Store: Home,
  ProductOfferHome: Home,
  OrderList: Home,
  Customers: Home,
  ...onboardingScreens,
  ...orderScreens,
  ...homeScreens,
  ...offerScreens,
  ...promoteScreens,
  VerificationCall: lazyScreen(
    () => import('@/features/help/VerificationCallScreen'),
    'VerificationCallScreen',
  ),
};

/** What a screen gets when its opener says nothing. */
const FIRST_PARAMS: Partial<RouteParams> = {
  UserDetails: { isEditDetails: false },
  SearchRecommendedProducts: { parentScreen: 'SmartCatalogues' },
  RecommendedProducts: { heading: '', categoryId: '', parentScreen: 'SmartCatalogues' },
  OrderList: { orderStatus: '' },
  KnowledgeCenter: { kcSectionKey: '', selectedTag: '' },
  KnowledgeCenterFeeds: { sectionKey: '', heading: 'Knowledge Center', languageCode: 'en', searchText: '' },
  BusinessDetails: { throughWhatsappNumberNotiBar: false },
  MyStory: { storyFillReminder: false },
  ViewPrescription: { prescriptions: [] },
  MarketPlaceBrandProducts: { brandName: 'Brand' },
  Customers: { customerAddedMsg: '' },
  CustomerOrderList: { orderStatus: '', customerPhoneNumber: '' },
  YoutubeHelp: { heading: 'Help' },
  FreeSMSSelectContacts: { selectedTemplateId: '' },
};

const Stack = createNativeStackNavigator<RouteParams>();

type ScreenLayout = ComponentProps<typeof Stack.Screen>['layout'];

const periodLayout: ScreenLayout = ({ navigation, route, children }) => (
  <ScreenFrame>
    <OpeningTime navigation={navigation} params={route.params as Period | undefined}>
      {children}
    </OpeningTime>
  </ScreenFrame>
);

interface RootStackProps {
  initialRouteName: RouteName;
  isSignedIn: boolean;
  /** An update of the app is on offer, so the home holds back its own popups. */
  appUpdatePopup: boolean;
}

export function RootStack({ initialRouteName, isSignedIn, appUpdatePopup }: RootStackProps) {
  const signedOut: ScreenTable = { NotFound: SCREENS.Auth };

  function screenOf(name: RouteName) {
    const params = name === 'Store' ? { appUpdatePopup } : FIRST_PARAMS[name];
    return (
      <Stack.Screen
        key={name}
        name={name}
        component={(!isSignedIn && signedOut[name]) || SCREENS[name] || NotBuiltScreen}
        initialParams={params}
        layout={PERIOD_ROUTES.includes(name) ? periodLayout : undefined}
        options={WITHOUT_ANIMATION.includes(name) ? { animation: 'none' } : undefined}
      />
    );
  }

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false, presentation: coveredPage.presentation }}
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
    >
      {(isSignedIn ? SIGNED_IN_ROUTES : SIGNED_OUT_ROUTES).map(screenOf)}
      {OPEN_ROUTES.map(screenOf)}
    </Stack.Navigator>
  );
}
