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
/** A phone whose owner doesn't allow notifications. */
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(),
  addPushTokenListener: jest.fn(),
  dismissNotificationAsync: jest.fn(),
  getPermissionsAsync: async () => ({ granted: false }),
  registerTaskAsync: jest.fn(),
  requestPermissionsAsync: async () => ({ granted: false }),
  scheduleNotificationAsync: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
  setNotificationHandler: jest.fn(),
  unregisterForNotificationsAsync: jest.fn(async () => undefined),
}));
