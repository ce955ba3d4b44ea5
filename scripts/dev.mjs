import { ensurePackages, npx, run } from './steps.mjs';

/** The app with hot reload on one port, the demo marketplace with its own reload on another. */

const port = Number(process.env.PORT ?? 8080);

await ensurePackages();
void run(process.execPath, ['--import', 'tsx', '--watch', 'demo/server.ts'], {
  env: { PORT: String(port + 1) },
});
process.exit(
  await npx(['expo', 'start', '--web', '--port', String(port)], {
    env: { EXPO_PUBLIC_DEMO_URL: `http://localhost:${port + 1}` },
  }),
);
