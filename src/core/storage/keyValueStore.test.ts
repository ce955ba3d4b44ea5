import AsyncStorage from '@react-native-async-storage/async-storage';
import { secrets } from '@/platform/secrets';
import { keyValueStore } from './keyValueStore';

afterEach(() => AsyncStorage.clear());

test('whoever signed in with an earlier version stays so, with the tokens in the keystore', async () => {
  await AsyncStorage.multiSet([
    ['token', '"t"'],
    ['code', '7'],
  ]);
  const reads = [keyValueStore.read(['token', 'code']), keyValueStore.read(['token'])];
  expect(await Promise.all(reads)).toEqual([{ token: '"t"', code: '7' }, { token: '"t"' }]);
  expect(await secrets.read('token')).toBe('"t"');
  expect(await AsyncStorage.getAllKeys()).toEqual(['code']);
});

test('a phone that refuses to encrypt keeps the tokens among the other values', async () => {
  await keyValueStore.write([['token', '"old"']]);
  const encrypt = jest.spyOn(secrets, 'write').mockRejectedValue(new Error('No key'));
  await keyValueStore.write([
    ['token', '"new"'],
    ['code', '7'],
  ]);
  expect(await keyValueStore.read(['token', 'code'])).toEqual({ token: '"new"', code: '7' });

  // It may refuse only once. Then no token stays where it can be read.
  encrypt.mockRestore();
  await keyValueStore.write([['token', '"newer"']]);
  expect(await keyValueStore.read(['token'])).toEqual({ token: '"newer"' });
  expect(await AsyncStorage.getAllKeys()).toEqual(['code']);
  await keyValueStore.removeAll([]);
  expect(await keyValueStore.read(['token'])).toEqual({ token: null });
});

test('a browser, where both storages are the same, keeps its tokens, also when it was full for a while', async () => {
  jest.spyOn(secrets, 'read').mockImplementation(AsyncStorage.getItem);
  jest.spyOn(secrets, 'remove').mockImplementation(AsyncStorage.removeItem);
  const write = jest.spyOn(secrets, 'write').mockImplementation(AsyncStorage.setItem);
  await keyValueStore.write([['token', '"old"']]);
  expect(await keyValueStore.read(['token'])).toEqual({ token: '"old"' });
  write.mockRejectedValueOnce(new Error('Full'));
  for (const token of ['"lost"', '"new"']) await keyValueStore.write([['token', token]]);
  expect(await keyValueStore.read(['token'])).toEqual({ token: '"new"' });
});
