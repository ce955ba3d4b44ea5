import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValueStore } from './keyValueStore';

const mockKeystore = new Map<string, string>();
jest.mock('@/platform/secrets', () => ({
  secrets: {
    read: async (key: string) => mockKeystore.get(key) ?? null,
    write: async (key: string, value: string) => void mockKeystore.set(key, value),
    remove: async (key: string) => void mockKeystore.delete(key),
  },
}));

test('whoever signed in with an earlier version stays so, with the tokens in the keystore', async () => {
  await AsyncStorage.multiSet([
    ['token', '"t"'],
    ['code', '7'],
  ]);
  const reads = [keyValueStore.read(['token', 'code']), keyValueStore.read(['token'])];
  expect(await Promise.all(reads)).toEqual([{ token: '"t"', code: '7' }, { token: '"t"' }]);
  expect(mockKeystore.get('token')).toBe('"t"');
  expect(await AsyncStorage.getAllKeys()).toEqual(['code']);
});
