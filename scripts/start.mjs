import { createServer } from 'node:net';
import { buildWebApp, ensurePackages, ROOT, run, stop } from './steps.mjs';

/** Installs, builds and starts whatever it takes to try the app in a browser. */

const port = Number(process.env.PORT ?? 8080);
const host = process.env.HOST ?? '127.0.0.1';

await new Promise((done) => {
  const probe = createServer();
  probe.once('error', ({ code }) =>
    stop(
      code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`
        : `Port ${port} can't be used (${code}).`,
    ),
  );
  probe.listen(port, host, () => probe.close(done));
});

await ensurePackages();
if ((await buildWebApp({ write: () => undefined })) !== 0) {
  // Once more, to show what went wrong.
  await buildWebApp();
  stop('The web app could not be built.');
}
process.chdir(ROOT);
process.exit(
  await run(process.execPath, ['--import', 'tsx', 'demo/server.ts'], { env: { PORT: String(port) } }),
);
