import AsyncStorage from '@react-native-async-storage/async-storage';
import { deleteItemAsync } from 'expo-secure-store';
import { secrets } from '@/platform/secrets';
import * as appStorage from './appStorage';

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
  await appStorage.setUnconfirmedPayment('plan 5', 'pay_1');
  await appStorage.removeEverything();
  expect(await appStorage.getStores()).toBeNull();
  expect(await appStorage.getUnconfirmedPayments()).toEqual({});
  await appStorage.setRetailerId(1);
  expect(await appStorage.getUnconfirmedPayments()).toEqual({ 'plan 5': 'pay_1' });
});

test('a payment that the phone has no room to note is known until the app ends, and noted with the next', async () => {
  const noted = async () => JSON.parse((await AsyncStorage.getItem('unconfirmedPayments')) ?? '{}');
  await appStorage.setRetailerId(1);
  jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(new Error('disk is full'));
  expect(await appStorage.setUnconfirmedPayment('cart 7', 'order_1')).toBe(false);
  expect(await noted()).toEqual({});
  expect(await appStorage.getUnconfirmedPayments()).toEqual({ 'cart 7': 'order_1' });
  await appStorage.setUnconfirmedPayment('plan 5', 'pay_1');
  expect(await noted()).toEqual({ 1: { 'cart 7': 'order_1', 'plan 5': 'pay_1' } });
});

test('a payment that is noted while the phone can’t read its notes leaves the others noted', async () => {
  await appStorage.setRetailerId(1);
  await appStorage.setUnconfirmedPayment('plan 5', 'pay_1');
  jest.mocked(AsyncStorage.multiGet).mockRejectedValueOnce(new Error('locked'));
  expect(await appStorage.setUnconfirmedPayment('cart 7', 'order_1', '1')).toBe(false);
  expect(await appStorage.getUnconfirmedPayments()).toEqual({ 'plan 5': 'pay_1', 'cart 7': 'order_1' });
});
