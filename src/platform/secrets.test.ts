import { secrets } from './secrets';

test('a list of secrets can be read and removed as it stands', async () => {
  await secrets.write('token', 'a');
  await secrets.write('access_token', 'b');
  const keys = ['token', 'access_token'];
  expect(await Promise.all(keys.map(secrets.read))).toEqual(['a', 'b']);
  await Promise.all(keys.map(secrets.remove));
  expect(await Promise.all(keys.map(secrets.read))).toEqual([null, null]);
});
