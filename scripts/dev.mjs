import { chosenPort, ensurePackages, expectFree, run, tool } from './steps.mjs';

/** The app with hot reload on one port, the demo marketplace with its own reload on the next one. */

const port = chosenPort();
const [app, marketplace] = [port, port + 1].map((each) => `http://localhost:${each}`);
await expectFree(port);
await expectFree(port + 1);
await ensurePackages();

void run(process.execPath, ['--import', 'tsx', '--watch', 'demo/server.ts'], {
  env: { PORT: String(port + 1), APP_URL: app },
});
process.exit(
  await tool(['expo', 'start', '--web', '--port', String(port)], {
    // Expo would end if it found no browser to open.
    env: { EXPO_PUBLIC_DEMO_URL: marketplace, BROWSER: process.env.BROWSER || 'none' },
  }),
);
