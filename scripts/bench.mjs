import { spawn } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { buildWebApp, ensurePackages, findChromium, ROOT, run, stop } from './steps.mjs';

/**
 * Measures the app against an empty one on the same packages, both loaded in turn in the same run, with the
 * processor slowed down like that of a cheap phone.
 */

const SLOWDOWN = 4;
const LOADS = 9;
const EMPTY = join(ROOT, 'bench/empty');

await ensurePackages();
if ((await buildWebApp()) !== 0) stop('The web app could not be built.');
const expo = join(ROOT, 'node_modules/.bin/expo');
if ((await run(expo, ['export', '-p', 'web', '--output-dir', 'dist'], { cwd: EMPTY })) !== 0) {
  stop('The empty app could not be built.');
}

const { chromium } = createRequire(import.meta.url)('@playwright/test');
const browser = await chromium.launch({ executablePath: (await findChromium()) || undefined });

/** The demo marketplace, serving the web app that stands in the folder. */
async function serve(folder, port) {
  const server = spawn(process.execPath, ['--import', 'tsx', join(ROOT, 'demo/server.ts')], {
    cwd: ROOT,
    env: { ...process.env, PORT: String(port), WEB_APP: folder },
    stdio: 'ignore',
  });
  for (let tries = 100; tries > 0; tries -= 1) {
    const isUp = await fetch(`http://localhost:${port}/`).then(
      () => true,
      () => false,
    );
    if (isUp) return { address: `http://localhost:${port}`, stop: () => server.kill() };
    await new Promise((later) => setTimeout(later, 100));
  }
  return stop(`Nothing answers on port ${port}.`);
}

async function slowPage(options) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 }, ...options });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { context, page };
}

/** Milliseconds from the address to the first screen, with an empty cache. */
async function timeToScreen(address, sign) {
  const { context, page } = await slowPage();
  const began = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await sign(page).waitFor();
  const took = performance.now() - began;
  await context.close();
  return took;
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

function size(folder) {
  const scripts = join(folder, '_expo/static/js/web');
  const bytes = readdirSync(scripts).filter((name) => name.startsWith('index-'));
  return bytes.reduce((sum, name) => sum + statSync(join(scripts, name)).size, 0);
}

const app = await serve(join(ROOT, 'dist'), 8191);
const empty = await serve(join(EMPTY, 'dist'), 8192);
const times = { app: [], empty: [] };
for (let load = 0; load < LOADS; load += 1) {
  times.empty.push(await timeToScreen(empty.address, (page) => page.getByText('Ready')));
  times.app.push(await timeToScreen(app.address, (page) => page.getByRole('button', { name: 'NEXT' })));
}
const [ours, theirs] = [median(times.app), median(times.empty)];
console.log(
  `first screen: ${Math.round(ours)} ms, empty app ${Math.round(theirs)} ms, ratio ${(ours / theirs).toFixed(2)}`,
);
const kilobytes = (folder) => Math.round(size(folder) / 1024);
console.log(
  `loaded at the start: ${kilobytes(join(ROOT, 'dist'))} KB, empty app ${kilobytes(join(EMPTY, 'dist'))} KB`,
);

await browser.close();
app.stop();
empty.stop();
