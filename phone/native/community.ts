import { SAFE_AREA } from '../viewManager';
import { leaveFile } from './files';
import { constants, type Insides, listened, type Packages } from './insides';

type Listed = (failed: null, result?: unknown) => void;

const SHARE_TARGETS = {
  WHATSAPP: 'whatsapp',
  FACEBOOK: 'facebook',
  INSTAGRAMSTORIES: 'instagramstories',
  TELEGRAM: 'telegram',
};

/** The modules of the other packages, on a phone that has the apps to share with. */
export function community(phone: Insides): Packages {
  const { storage, note } = phone;

  /** The owner takes what the dialog proposes. */
  const pick = (action: string) => ({
    open: async ({ value }: { value: number }) => ({ action, timestamp: value, utcOffset: 330 }),
  });
  const share = async (content: object) => {
    note('share', content);
    return { success: true, message: '' };
  };

  return {
    '@react-native-async-storage/async-storage': {
      RNCAsyncStorage: {
        multiGet: (keys: string[], answer: Listed) =>
          answer(
            null,
            keys.map((key) => [key, storage.get(key) ?? null]),
          ),
        multiSet(pairs: [string, string][], answer: Listed) {
          for (const [key, value] of pairs) storage.set(key, value);
          answer(null);
        },
        multiRemove(keys: string[], answer: Listed) {
          for (const key of keys) storage.delete(key);
          answer(null);
        },
        getAllKeys: (answer: Listed) => answer(null, [...storage.keys()]),
      },
    },
    '@react-native-community/datetimepicker': {
      RNCDatePicker: pick('dateSetAction'),
      RNCTimePicker: pick('timeSetAction'),
      RNCMaterialDatePicker: {},
      RNCMaterialTimePicker: {},
    },
    '@react-native-community/netinfo': {
      RNCNetInfo: {
        getCurrentState: async () => ({
          type: 'wifi',
          isConnected: true,
          isInternetReachable: true,
          details: {},
        }),
        configure() {},
        ...listened,
      },
    },
    'react-native-blob-util': {
      ReactNativeBlobUtil: {
        ...constants({ DocumentDir: '/documents', CacheDir: '/cache', LegacyDownloadDir: '/download' }),
        fetchBlob(...[, , , url, , , answer]: [object, string, string, string, object, unknown, Listed]) {
          note('download', url);
          answer(null, 'path');
        },
        ...listened,
      },
    },
    'react-native-maps': { RNMapsAirModule: {} },
    'react-native-otp-verify': {
      OtpVerify: { getHash: async () => ['0123456789a'], getOtp: async () => true, ...listened },
    },
    'react-native-razorpay': {
      RNRazorpayCheckout: { open: (options: object) => note('checkout', options) },
      RazorpayEventEmitter: listened,
    },
    'react-native-safe-area-context': {
      RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
    },
    'react-native-screens': { RNSModule: {} },
    'react-native-share': {
      RNShare: {
        ...constants(SHARE_TARGETS),
        open: share,
        shareSingle: share,
        isPackageInstalled: async () => true,
        isBase64File: async (address: string) => address.startsWith('data:'),
      },
    },
    'react-native-svg': { RNSVGRenderableModule: {}, RNSVGSvgViewModule: {} },
    'react-native-view-shot': {
      RNViewShot: { captureRef: async () => leaveFile(phone, `capture-${phone.files.size}.png`, 'capture') },
    },
    'react-native-webview': { RNCWebViewModule: { isFileUploadSupported: async () => true } },
  };
}
