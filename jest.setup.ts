// Jest runs the Android half of each platform file; the native modules below have none here.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
/** The keystore, which refuses options that are no record. */
jest.mock('expo-secure-store', () => {
  const kept = new Map();
  const inKeystore = (use: (key: string, value?: string) => unknown, optionsAt: number) =>
    jest.fn(async (...given: never[]) => {
      const options = given[optionsAt] ?? {};
      if (typeof options !== 'object') throw new Error(`Cannot convert ${options} to SecureStoreOptions`);
      return use(given[0] as never, given[1]);
    });
  return {
    getItemAsync: inKeystore((key) => kept.get(key) ?? null, 1),
    setItemAsync: inKeystore((key, value) => void kept.set(key, value), 2),
    deleteItemAsync: inKeystore((key) => void kept.delete(key), 1),
  };
});
/** A phone whose owner doesn't allow notifications. */
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(),
  addPushTokenListener: jest.fn(),
  dismissNotificationAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(() => null),
  getPermissionsAsync: async () => ({ granted: false }),
  registerTaskAsync: jest.fn(),
  requestPermissionsAsync: async () => ({ granted: false }),
  scheduleNotificationAsync: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  setNotificationHandler: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(async () => undefined),
}));
/** A phone whose owner doesn't allow reading the contacts. */
jest.mock('expo-contacts', () => ({
  Contact: { getAllDetails: jest.fn(() => Promise.reject(new Error('Missing READ_CONTACTS permission'))) },
  ContactField: { GIVEN_NAME: 'givenName', FAMILY_NAME: 'familyName', PHONES: 'phones' },
  getPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: true })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: true })),
}));
/** A retailer who allows the camera, and holds nothing before it. */
jest.mock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: jest.fn(async () => ({ granted: true })) },
  CameraView: require('react-native').View,
}));
/** A retailer who leaves the list of documents without choosing one. */
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: jest.fn(async () => ({ canceled: true, assets: null })),
}));
/** A retailer who closes the gateway's checkout, which it tells as a failure. */
jest.mock('react-native-razorpay', () => ({
  __esModule: true,
  default: { open: jest.fn(() => Promise.reject({ code: 0, description: 'Payment cancelled' })) },
}));
/** A retailer who never answers the phone's dialog for a day or a time. */
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));
/** A player whose video never arrives, and which finds no frame of it. */
jest.mock('expo-video', () => {
  const player = {
    status: 'loading',
    play: jest.fn(),
    release: jest.fn(),
    addListener: jest.fn(() => ({ remove: jest.fn() })),
    generateThumbnailsAsync: jest.fn(() => Promise.reject(new Error('Failed to generate thumbnail'))),
  };
  return { createVideoPlayer: () => player, useVideoPlayer: () => player, VideoView: 'VideoView' };
});
/** A phone whose owner doesn't allow finding its position. */
jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getCurrentPositionAsync: jest.fn(() => Promise.reject({ code: 'ERR_LOCATION_UNAUTHORIZED' })),
  getForegroundPermissionsAsync: jest.fn(async () => ({ status: 'denied' })),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ status: 'denied' })),
}));
/** A map that never gets ready by itself: a test fires its events. */
jest.mock('react-native-maps', () => {
  const { Component, createElement } = require('react');
  class MapView extends Component {
    animateToRegion() {}
    render() {
      return createElement('MapView', this.props);
    }
  }
  return { __esModule: true, default: MapView };
});
/** A page that never loads by itself: a test fires its events. */
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
