import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { Linking } from 'react-native';
import { Config } from '@/core/config';
import type { RouteParams } from './routes';

const PARTNER_SCHEME = 'dravik-partner';

/** The links that are the app's: the shop host and the partner host, each over http, https and a scheme. */
function prefixes(): string[] {
  const hosts = [Config.HOST_NAME, Config.PARTNER_HOST].filter(Boolean);
  return [
    ...hosts.flatMap((host) => [`http://${host}/`, `https://${host}/`]),
    ...[Config.INTENT_SCHEME, PARTNER_SCHEME].flatMap((scheme) => [`app://${scheme}/`, `${scheme}://`]),
  ];
}

const flag = (text: string) => text !== '';
const number = (text: string) => Number(text);

type Paths = PathConfigMap<RouteParams>;

/** Pages that open whether or not somebody is signed in. */
const OPEN_PATHS: Paths = {
  YoutubeHelp: 'youtube-video',
  PrivacyPolicy: 'privacy-policy',
  TermsConditions: 'tnc',
  AboutKirovo: 'about us',
  NotFound: '*',
};

const SIGNED_OUT_PATHS: Paths = { Auth: 'login', ...OPEN_PATHS };

const SIGNED_IN_PATHS: Paths = {
  UserDetails: { path: 'onboarding', parse: { isEditDetails: flag } },
  KYC: 'kyc',
  StoreList: 'select-shop',
  StorePreview: 'store-preview',
  ActivateStore: 'activate-store',
  Store: { path: 'my-shop', parse: { shareShopLink: flag, chatHelp: flag } },
  OrderList: 'orders',
  Offers: { path: 'products/offers', parse: { addingOffer: flag } },
  ShopCard: 'share-card',
  SetupInventory: 'products/setup-inventory',
  CustomProduct: 'products/add',
  SmartCatalogues: 'products/smart-catalog',
  ProductOverviews: 'products/:categoryId',
  Account: 'account',
  AddBOGOOffer: {
    path: 'products/offers/add-bogo-offer',
    parse: { primaryProductId: number, secondaryProductId: number },
  },
  AddFreeGiftOffer: { path: 'products/offers/add-value-offer', parse: { retailerProductId: number } },
  BusinessDetails: {
    path: 'business-details/:throughWhatsappNumberNotiBar',
    parse: { throughWhatsappNumberNotiBar: (text: string) => text === 'true' },
    stringify: { throughWhatsappNumberNotiBar: (value: unknown) => String(value === true) },
  },
  DeliverySettings: 'delivery-settings',
  ChangeLanguage: 'change-language',
  CustomerKhata: 'customer-khata',
  ImportCustomers: 'import-customers',
  BankDetails: 'bank-details',
  Settlements: 'settlements',
  ReviewsRating: 'reviews',
  KnowledgeCenterFeeds: 'knowledge-center-feeds',
  KnowledgeCenter: 'knowledge-center',
  OrderDetails: { path: 'orders/:orderId', parse: { orderId: number } },
  LegacyOrderDetails: {
    path: 'home/show/online-delivery',
    parse: { 'deep-url': (text: string) => Number(text.replace(/^orders\//, '')) },
  },
  Feed: 'daily/:feedId',
  OfferBanner: 'share/:offerBannerId',
  ShareCouponCard: 'coupon/:couponId',
  BusinessCard: 'business-card/:cardId',
  SWCCard: 'swc-card/:uid',
  Payment: 'payment',
  Stories: { path: 'stories/:storyId?', parse: { storyId: number } },
  MyStory: 'my-profile',
  Referral: 'referral',
  PromoteShop: 'promote-shop',
  InAppTrainingReq: 'training-request',
  VerificationCall: 'get-verification-call',
  RecentlyUpdatedProducts: 'recently-updated-products',
  ...OPEN_PATHS,
};

/** Where the retailer stands, as far as links care. */
export type LinkState = 'signed out' | 'no shop chosen' | 'in a shop';

let earlyLink: string | null = null;

/**
 * While the splash or the error block stands, no navigator hears of a link: the last one is kept for it, as if it
 * had opened the app. Answers how to stop.
 */
export function keepEarlyLinks(): () => void {
  const listening = Linking.addEventListener('url', ({ url }) => {
    earlyLink = url;
  });
  return () => listening.remove();
}

/** The navigator's own way of asking gives up after 150 ms, which a slow phone may need. */
async function firstLink(): Promise<string | null> {
  const link = earlyLink;
  earlyLink = null;
  return link ?? Linking.getInitialURL();
}

let waitingPath: string | null = null;

/** The link that was opened before a shop was chosen, once. */
export function takeWaitingPath(): string | null {
  const path = waitingPath;
  waitingPath = null;
  return path;
}

const tableOf = (state: LinkState) => ({
  screens: state === 'signed out' ? SIGNED_OUT_PATHS : SIGNED_IN_PATHS,
});

/** The screen of a link in the shop, for the link that waited. */
export const stateOfPath = (path: string) => getStateFromPath<RouteParams>(path, tableOf('in a shop'));

/** The page in front. Of the home tabs it is the open one, so that its address opens it again. */
function pageInFront(state: Parameters<typeof getPathFromState>[0]): typeof state {
  const route = state.routes[state.index ?? state.routes.length - 1];
  const tab = route?.state?.routes[route.state.index ?? 0];
  return tab ? { routes: [{ name: tab.name, params: tab.params }] } : state;
}

/**
 * A flag in an address counts as set whatever it says. So one that isn't stays out, as do an empty value and a
 * whole record, which no address can hold.
 */
function withoutUnset(address: string): string {
  const [path = '', query = ''] = address.split('?');
  const set = query.split('&').filter((pair) => pair && !/=(false|%5Bobject%20Object%5D)?$/.test(pair));
  return set.length > 0 ? `${path}?${set.join('&')}` : path;
}

const NEEDS_NO_SHOP = ['StoreList', 'NotFound', ...Object.keys(OPEN_PATHS)];

/** Which links the app answers, and which screen each of them opens. */
export function DEEP_LINKS(state: LinkState): LinkingOptions<RouteParams> {
  return {
    prefixes: prefixes(),
    config: tableOf(state),
    getInitialURL: firstLink,
    getPathFromState: (shown, options) => withoutUnset(getPathFromState(pageInFront(shown), options)),
    getStateFromPath: (path, options) => {
      // The start without a link. Comparing it with every link would take the first screen a while.
      if (path === '/') return undefined;
      const opened = getStateFromPath<RouteParams>(path, options as never);
      const route = opened?.routes.at(-1)?.name;
      if (state !== 'no shop chosen' || !route || NEEDS_NO_SHOP.includes(route)) return opened;
      waitingPath = path;
      return { routes: [{ name: 'StoreList' }] };
    },
    // A page that is open already comes back to the front, with what the link says, and doesn't open twice.
    getActionFromState: (opened, options) => {
      const action = getActionFromState(opened, options);
      return action?.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
    },
  };
}
