import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync } from 'expo-secure-store';
import { secrets } from '@/platform/secrets';
import * as appStorage from './appStorage';
import { getOpenedPayments, keepPayment } from './openedPayments';

beforeEach(() => AsyncStorage.clear());

test('an unreadable value is missing, and the others of the same read are not', async () => {
  await AsyncStorage.multiSet([
    ['profile', '{"code":'],
    ['language', '"mr"'],
  ]);
  expect(await appStorage.get('profile', 'language', 'stores')).toEqual({
    profile: null,
    language: 'mr',
    stores: null,
  });
});

test('tokens go to the keystore and nowhere else', async () => {
  await appStorage.set(['token', 't'], ['access_token', 'a'], ['refresh_token', 'r'], ['code', 7]);
  expect(await AsyncStorage.getAllKeys()).toEqual(['code']);
  expect(await secrets.read('refresh_token')).toBe('"r"');
});

test('a number that is encoded twice reads back, also 0 and one that was encoded once', async () => {
  await appStorage.setLatestFirstNudgeIndex(0);
  expect(await AsyncStorage.getItem('latestFirstNudgeIndex')).toBe('"0"');
  expect(await appStorage.getLatestFirstNudgeIndex()).toBe(0);
  await appStorage.set(['access_token_updated_at', 1234]);
  expect(await appStorage.getLastAccessTokenUpdatedAtEpoch()).toBe(1234);
});

test.each([
  ['Near park', 'Near park, 12 Main Road'],
  ['', '12 Main Road'],
])(
  'a profile with the landmark "%s" renames its shop in the list, and no other',
  async (landmark, street) => {
    await appStorage.setStores([{ code: 5 }, { code: '123', store_name: 'Old', store_type: 2 }]);
    await appStorage.setProfile({ code: 123, displayName: 'Asha Stores', address: '12 Main Road', landmark });
    expect(await appStorage.getStores()).toEqual([
      { code: 5 },
      { code: 123, store_name: 'Asha Stores', store_type: 2, address: { street_address: street } },
    ]);
  },
);

test('a keystore that does not let go of the tokens leaves nobody signed in, and says so', async () => {
  await appStorage.setStores([{ code: 5 }]);
  jest.mocked(deleteItemAsync).mockRejectedValueOnce(new Error('locked'));
  expect(await appStorage.removeEverything()).toBe(false);
  expect(await appStorage.getStores()).toBeNull();
});

test('a sign-out forgets the shops, but not what the retailer has paid without a confirmation', async () => {
  await appStorage.setStores([{ code: 5 }]);
  await appStorage.setRetailerId(1);
  await keepPayment({ purpose: 'plan 5', orderId: 'order_1', openAt: Date.now(), state: 'paid' });
  await appStorage.removeEverything();
  expect(await appStorage.getStores()).toBeNull();
  expect(await getOpenedPayments()).toEqual([]);
  await appStorage.setRetailerId(1);
  expect(await getOpenedPayments()).toMatchObject([{ orderId: 'order_1' }]);
});
