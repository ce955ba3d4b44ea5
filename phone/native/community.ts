import { pay } from '../marketplace';
import { SAFE_AREA } from '../viewManager';
import { constants, type Device, doingNothing, type Packages, withEvents } from './device';
import { leaveFile } from './files';

type Done = (error: null, ...result: unknown[]) => void;

/** The modules of the React Native community's packages. All apps to share with are installed. */
export function community(device: Device): Packages {
  const { clock, storage, note, emit } = device;

  const acceptDialog = (action: string) => ({
    open: async (options: { value: number }) => {
      note('pick', options);
      return { action, timestamp: options.value, utcOffset: 330 };
    },
  });
  const share = async (content: object) => {
    note('share', content);
    return { success: true, message: '' };
  };

  return {
    '@react-native-async-storage/async-storage': {
      RNCAsyncStorage: {
        multiGet: (keys: string[], done: Done) =>
          done(
            null,
            keys.map((key) => [key, storage.get(key) ?? null]),
          ),
        multiSet(pairs: [string, string][], done: Done) {
          for (const [key, value] of pairs) storage.set(key, value);
          done(null);
        },
        multiRemove(keys: string[], done: Done) {
          for (const key of keys) storage.delete(key);
          done(null);
        },
        getAllKeys: (done: Done) => done(null, [...storage.keys()]),
      },
    },
    '@react-native-community/datetimepicker': {
      RNCDatePicker: acceptDialog('dateSetAction'),
      RNCTimePicker: acceptDialog('timeSetAction'),
      RNCMaterialDatePicker: {},
      RNCMaterialTimePicker: {},
    },
    '@react-native-community/netinfo': {
      RNCNetInfo: {
        getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
        configure() {},
        ...withEvents,
      },
    },
    'react-native-blob-util': {
      ReactNativeBlobUtil: {
        ...constants({ LegacyDownloadDir: '/download' }),
        fetchBlob(...[options, , , url, , , done]: [object, string, string, string, object, unknown, Done]) {
          note('download', { url, ...options });
          clock.start(() => done(null, 'path', '/download/file', {}));
        },
        ...doingNothing('fetchBlobForm'),
        ...withEvents,
      },
    },
    'react-native-maps': { RNMapsAirModule: {} },
    'react-native-otp-verify': {
      OtpVerify: { getHash: async () => ['0123456789a'], getOtp: async () => true, ...withEvents },
    },
    'react-native-razorpay': {
      RNRazorpayCheckout: {
        async open(options: { order_id: string }) {
          note('checkout', options);
          const { end } = device.payments;
          if (end === 'paid')
            emit('Razorpay::PAYMENT_SUCCESS', { razorpay_payment_id: await pay(options.order_id) });
          else if (end !== 'no result')
            emit('Razorpay::PAYMENT_ERROR', { code: end === 'cancelled' ? 0 : 1, description: end });
        },
      },
      RazorpayEventEmitter: withEvents,
    },
    'react-native-safe-area-context': {
      RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
    },
    'react-native-screens': { RNSModule: {} },
    'react-native-share': {
      RNShare: {
        ...constants({
          WHATSAPP: 'whatsapp',
          FACEBOOK: 'facebook',
          INSTAGRAMSTORIES: 'instagramstories',
          TELEGRAM: 'telegram',
        }),
        open: share,
        shareSingle: share,
        isPackageInstalled: async () => true,
        isBase64File: async (address: string) => address.startsWith('data:'),
      },
    },
    'react-native-svg': { RNSVGRenderableModule: {}, RNSVGSvgViewModule: {} },
    'react-native-view-shot': {
      RNViewShot: { captureRef: async () => leaveFile(device, 'capture.png', 'capture') },
    },
    'react-native-webview': { RNCWebViewModule: { isFileUploadSupported: async () => true } },
  };
}
