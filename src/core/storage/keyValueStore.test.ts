import AsyncStorage from '@react-native-async-storage/async-storage';
import { secrets } from '@/platform/secrets';
import { keyValueStore } from './keyValueStore';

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
