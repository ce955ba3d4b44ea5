import { resolve } from 'node:path';
import { webApp } from './webApp';

test.each([
  ['/webApp.ts', 200],
  ['/..%2fserver.ts', 404],
])('%s gets a %i from a server of this folder', async (path, status) => {
  expect((await webApp(resolve('demo/http')).request(path)).status).toBe(status);
});
