import { secrets } from './secrets';

const mockKept = new Map<string, string>();
/** As on Android, which refuses options that are no record. */
const mockWith = async <Answer>(options: unknown, use: () => Answer) => {
  if (typeof options !== 'object') throw new Error(`Cannot convert ${options} to SecureStoreOptions`);
  return use();
};
jest.mock('expo-secure-store', () => ({
  getItemAsync: (key: string, options = {}) => mockWith(options, () => mockKept.get(key) ?? null),
  setItemAsync: (key: string, value: string, options = {}) =>
    mockWith(options, () => void mockKept.set(key, value)),
  deleteItemAsync: (key: string, options = {}) => mockWith(options, () => void mockKept.delete(key)),
}));

test('a list of secrets can be read and removed as it stands', async () => {
  await secrets.write('token', 'a');
  await secrets.write('access_token', 'b');
  const keys = ['token', 'access_token'];
  expect(await Promise.all(keys.map(secrets.read))).toEqual(['a', 'b']);
  await Promise.all(keys.map(secrets.remove));
  expect(mockKept.size).toBe(0);
});
