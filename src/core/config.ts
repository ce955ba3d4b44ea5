/**
 * The settings of this build. All addresses and keys come from the environment at build time; `.env.example`
 * lists them. An outside service with an empty address gets no requests.
 */
export type Flavor = 'prod' | 'preProd' | 'prodTest' | 'staging';

interface Settings {
  API_URL: string;
  NEW_API_URL: string;
  IMAGE_API_URL: string;
  CONSUMER_WEB_URL: string;
  CONSUMER_APP_URL: string;
  PARTNER_URL: string;
  HOST_NAME: string;
  INTENT_SCHEME: string;
  GOOGLE_API_KEY: string;
  RZP_KEY: string;
}

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so every name has to be written out.
const VALUES = {
  FLAVOR: process.env.EXPO_PUBLIC_FLAVOR,
  DEMO_URL: process.env.EXPO_PUBLIC_DEMO_URL,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  NEW_API_URL: process.env.EXPO_PUBLIC_NEW_API_URL,
  IMAGE_API_URL: process.env.EXPO_PUBLIC_IMAGE_API_URL,
  CONSUMER_WEB_URL: process.env.EXPO_PUBLIC_CONSUMER_WEB_URL,
  CONSUMER_APP_URL: process.env.EXPO_PUBLIC_CONSUMER_APP_URL,
  PARTNER_URL: process.env.EXPO_PUBLIC_PARTNER_URL,
  HOST_NAME: process.env.EXPO_PUBLIC_HOST_NAME,
  PARTNER_HOST: process.env.EXPO_PUBLIC_PARTNER_HOST,
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY,
  GEOCODING_URL: process.env.EXPO_PUBLIC_GEOCODING_URL,
  MAPS_KEY: process.env.EXPO_PUBLIC_MAPS_KEY,
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL,
  OPERATIONS_EMAIL: process.env.EXPO_PUBLIC_OPERATIONS_EMAIL,
  CATALOGUE_EMAIL: process.env.EXPO_PUBLIC_CATALOGUE_EMAIL,
  RZP_KEY: process.env.EXPO_PUBLIC_RZP_KEY,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  FILES_URL: process.env.EXPO_PUBLIC_FILES_URL,
  SUPPORT_NUMBER: process.env.EXPO_PUBLIC_SUPPORT_NUMBER,
  RX_SUPPORT_NUMBER: process.env.EXPO_PUBLIC_RX_SUPPORT_NUMBER,
  STORE_APP_LINK: process.env.EXPO_PUBLIC_STORE_APP_LINK,
  DYNAMIC_LINK: process.env.EXPO_PUBLIC_DYNAMIC_LINK,
  RETAILER_DYNAMIC_LINK: process.env.EXPO_PUBLIC_RETAILER_DYNAMIC_LINK,
  CONSUMER_APP: process.env.EXPO_PUBLIC_CONSUMER_APP,
  ALL_IN_ONE_LINK: process.env.EXPO_PUBLIC_ALL_IN_ONE_LINK,
  APP_DOWNLOAD_LINK: process.env.EXPO_PUBLIC_APP_DOWNLOAD_LINK,
  SOCIAL_APP_ID: process.env.EXPO_PUBLIC_SOCIAL_APP_ID,
  HELP_VIDEOS: process.env.EXPO_PUBLIC_HELP_VIDEOS,
  VIDEO_PICTURES_URL: process.env.EXPO_PUBLIC_VIDEO_PICTURES_URL,
  VIDEO_PLAYER_URL: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL,
  VERSION_CODE: process.env.EXPO_PUBLIC_VERSION_CODE,
  VERSION_NAME: process.env.EXPO_PUBLIC_VERSION_NAME,
  ENGAGEMENT_URL: process.env.EXPO_PUBLIC_ENGAGEMENT_URL,
  MARKETING_URL: process.env.EXPO_PUBLIC_MARKETING_URL,
  ATTRIBUTION_URL: process.env.EXPO_PUBLIC_ATTRIBUTION_URL,
  ADS_EVENTS_URL: process.env.EXPO_PUBLIC_ADS_EVENTS_URL,
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL,
  MONITORING_URL: process.env.EXPO_PUBLIC_MONITORING_URL,
  CRASH_REPORT_URL: process.env.EXPO_PUBLIC_CRASH_REPORT_URL,
  SUPPORT_CHAT_URL: process.env.EXPO_PUBLIC_SUPPORT_CHAT_URL,
  REMOTE_CONFIG_URL: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL,
  PUSH_URL: process.env.EXPO_PUBLIC_PUSH_URL,
  ADDRESS_BOOK_URL: process.env.EXPO_PUBLIC_ADDRESS_BOOK_URL,
  PAYMENT_GATEWAY_URL: process.env.EXPO_PUBLIC_PAYMENT_GATEWAY_URL,
};

const FLAVORS: Flavor[] = ['prod', 'preProd', 'prodTest', 'staging'];

function flavorOf(name: string | undefined): Flavor {
  return FLAVORS.find((flavor) => flavor === name) ?? 'staging';
}

/**
 * The address of the demo marketplace: in a browser the server that the page came from, on Android the
 * computer that runs the emulator.
 */
function demoUrl(): string {
  if (VALUES.DEMO_URL) return VALUES.DEMO_URL.replace(/\/+$/, '');
  const page = typeof window === 'undefined' ? undefined : window.location;
  return page?.origin?.startsWith('http') ? page.origin : 'http://10.0.2.2:8080';
}

const FLAVOR = flavorOf(VALUES.FLAVOR);
const DEMO = FLAVOR === 'staging' ? demoUrl() : '';

/** The default of a setting in `staging`: an address of the demo marketplace. */
const onDemo = (path: string) => (DEMO ? `${DEMO}${path}` : '');

const settings: Settings = {
  API_URL: VALUES.API_URL || onDemo('/'),
  NEW_API_URL: VALUES.NEW_API_URL || onDemo(''),
  IMAGE_API_URL: VALUES.IMAGE_API_URL || onDemo('/'),
  CONSUMER_WEB_URL: VALUES.CONSUMER_WEB_URL || onDemo('/web/'),
  CONSUMER_APP_URL: VALUES.CONSUMER_APP_URL || onDemo('/web/homedelivery/'),
  PARTNER_URL: VALUES.PARTNER_URL || onDemo('/partner/'),
  HOST_NAME: VALUES.HOST_NAME || DEMO.replace(/^https?:\/\//, ''),
  INTENT_SCHEME: FLAVOR === 'staging' ? 'kirovo-partner-staging' : 'kirovo-partner',
  GOOGLE_API_KEY: VALUES.GOOGLE_API_KEY ?? '',
  RZP_KEY: VALUES.RZP_KEY ?? '',
};

export const Config = {
  ...settings,
  FLAVOR,
  /** Empty in every flavour but `staging`. */
  DEMO_URL: DEMO,
  VERSION_CODE: Number(VALUES.VERSION_CODE) || 1,
  VERSION_NAME: VALUES.VERSION_NAME || '1.0.0',
  /** Host and scheme of the partner links, the same in every flavour. */
  PARTNER_HOST: VALUES.PARTNER_HOST ?? '',
  PARTNER_SCHEME: 'dravik-partner',
  GEOCODING_URL: VALUES.GEOCODING_URL || onDemo('/outside/geocode'),
  /** The key of the Android map. Without it a phone must not mount the map, which would end the app. */
  MAPS_KEY: VALUES.MAPS_KEY ?? '',
  /** The pictures of a browser's map, with `{z}`, `{x}` and `{y}` in their address. */
  MAP_TILES_URL: VALUES.MAP_TILES_URL || onDemo('/files/map-tiles/{z}/{x}/{y}'),
  /** Receives the payment gateway's receipts if the shop has no e-mail address. */
  OPERATIONS_EMAIL: VALUES.OPERATIONS_EMAIL || (DEMO && 'operations@kirovo.example'),
  /** Where retailers can mail the list of their products. */
  CATALOGUE_EMAIL: VALUES.CATALOGUE_EMAIL || (DEMO && 'catalogue@kirovo.example'),
  APP_STORE_URL: VALUES.APP_STORE_URL || onDemo('/web/app-store'),
  /** The folder of the brand's own pictures. */
  FILES_URL: VALUES.FILES_URL || onDemo('/files'),
  SUPPORT_NUMBER: VALUES.SUPPORT_NUMBER || (DEMO && '0000000000'),
  RX_SUPPORT_NUMBER: VALUES.RX_SUPPORT_NUMBER || (DEMO && '0000000000'),
  STORE_APP_LINK: VALUES.STORE_APP_LINK || onDemo('/web/shop'),
  DYNAMIC_LINK: VALUES.DYNAMIC_LINK || onDemo('/web/consumer-app'),
  RETAILER_DYNAMIC_LINK: VALUES.RETAILER_DYNAMIC_LINK || onDemo('/web/app-store'),
  CONSUMER_APP: VALUES.CONSUMER_APP ?? '',
  ALL_IN_ONE_LINK: VALUES.ALL_IN_ONE_LINK || onDemo('/web'),
  /** The first part of the links that lead customers to their app. */
  APP_DOWNLOAD_LINK: VALUES.APP_DOWNLOAD_LINK || onDemo('/web'),
  /** This app's id at the social networks. */
  SOCIAL_APP_ID: VALUES.SOCIAL_APP_ID ?? '',
  /** Names and ids of the help videos: "home.topMenu:ID,home.promoteShop:ID". */
  HELP_VIDEOS: VALUES.HELP_VIDEOS ?? '',
  /** The folder of the preview pictures of online videos. */
  VIDEO_PICTURES_URL: VALUES.VIDEO_PICTURES_URL || onDemo('/files'),
  /** The page that plays an online video. "/" and the video's id are appended. */
  VIDEO_PLAYER_URL: VALUES.VIDEO_PLAYER_URL || onDemo('/web/video'),
};

/** The addresses of the outside services, by kind. */
export const OUTSIDE_SERVICES = {
  engagement: VALUES.ENGAGEMENT_URL || onDemo('/outside/engagement'),
  marketing: VALUES.MARKETING_URL || onDemo('/outside/marketing'),
  attribution: VALUES.ATTRIBUTION_URL || onDemo('/outside/attribution'),
  adsEvents: VALUES.ADS_EVENTS_URL || onDemo('/outside/ads-events'),
  analytics: VALUES.ANALYTICS_URL || onDemo('/outside/analytics'),
  monitoring: VALUES.MONITORING_URL || onDemo('/outside/monitoring'),
  crashReports: VALUES.CRASH_REPORT_URL || onDemo('/outside/crash-reports'),
  supportChat: VALUES.SUPPORT_CHAT_URL || onDemo('/outside/support-chat'),
  remoteConfig: VALUES.REMOTE_CONFIG_URL || onDemo('/outside/remote-config'),
  /** Where browsers receive push messages. Phones use their own service. */
  push: VALUES.PUSH_URL || onDemo('/outside/push'),
  /** The address book that browsers use instead of the phone's contacts. */
  addressBook: VALUES.ADDRESS_BOOK_URL || onDemo('/outside/address-book'),
  paymentGateway: VALUES.PAYMENT_GATEWAY_URL || onDemo('/outside/payment-gateway'),
};

export type OutsideService = keyof typeof OUTSIDE_SERVICES;
