import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { benchMorning } from './benchMorning.mjs';
import { benchProducts } from './benchProducts.mjs';
import {
  buildWebApp,
  ensurePackages,
  findChromium,
  ignoreSettings,
  ROOT,
  stop,
  tool,
  WEB_BUILD,
} from './steps.mjs';

/**
 * Measures the app on a phone with a slow processor: how soon its first screen is there, against an empty app
 * on the same packages that is loaded in turn with it, and whether a long list scrolls without gaps.
 */

const SLOWDOWN = 4;
const LOADS = 30;
const EMPTY = join(ROOT, 'bench/empty');

const ORDERS = 5000;
/** Scrolled past at full speed first, so that the measured part scrolls a list that is already long. */
const ORDERS_AHEAD = 4000;
const SCROLL_SECONDS = 15;
const PIXELS_PER_SECOND = 1500;

ignoreSettings();
await ensurePackages();
if ((await buildWebApp()) !== 0) stop('The web app could not be built.');
if (
  (await tool(['expo', 'export', '-p', 'web', '--output-dir', 'dist'], { cwd: EMPTY, env: WEB_BUILD })) !== 0
) {
  stop('The empty app could not be built.');
}

const { chromium } = createRequire(import.meta.url)('@playwright/test');
const browser = await chromium.launch({ executablePath: (await findChromium()) || undefined });

/** Starts a demo marketplace that serves the web app in `folder`. */
async function serve(folder, port) {
  const server = spawn(process.execPath, ['--import', 'tsx', join(ROOT, 'demo/server.ts')], {
    cwd: ROOT,
    env: { ...process.env, PORT: String(port), WEB_APP: folder },
    stdio: 'ignore',
  });
  // After a failure, too, or it would serve this build to the next measurement.
  process.on('exit', () => server.kill());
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

async function open(address) {
  const context = await browser.newContext({ baseURL: address, viewport: { width: 360, height: 740 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  const slowDown = () => devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { page, devtools, slowDown, close: () => context.close() };
}

/** Loads the page with an empty cache. Returns the milliseconds until `words` are painted, and the bytes loaded. */
async function load(address, words) {
  const { page, slowDown, close } = await open(address);
  await slowDown();
  // This runs in the page, at each frame: asking from outside would be late, and would slow the page down.
  await page.addInitScript((awaited) => {
    (function look() {
      if (!document.getElementById('root')?.textContent.includes(awaited)) return requestAnimationFrame(look);
      const files = performance.getEntriesByType('resource');
      const bytes = files.reduce((sum, file) => sum + file.transferSize, 0);
      // A message to itself arrives after the frame is laid out and painted, so that this time is counted too.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => console.debug(performance.now(), bytes);
      port2.postMessage(null);
    })();
  }, words);
  const shown = page.waitForEvent('console', (message) => message.type() === 'debug');
  await page.goto(address, { waitUntil: 'commit' });
  const [ms, bytes] = (await shown).text().split(' ').map(Number);
  await close();
  return { ms, bytes };
}

/** Scrolls the closed orders and counts the frames with neither a row nor the list's end in the middle. */
async function scroll(address) {
  const { tsImport } = await import('tsx/esm/api');
  const { signIn } = await tsImport('../journeys/retailer.ts', import.meta.url);
  const { page, slowDown, close } = await open(address);
  await signIn(page, { manyOrders: { fresh: 0, closed: ORDERS } });
  await page.goto('/orders?orderStatus=closed');
  const rows = page.getByRole('button', { name: 'View Details' });
  await rows.first().waitFor();
  const list = await rows.first().evaluateHandle((row) => {
    let box = row.parentElement;
    while (getComputedStyle(box).overflowY !== 'auto') box = box.parentElement;
    return box;
  });

  await list.evaluate(async (box, count) => {
    const end = count * box.querySelector('[role=button]').offsetHeight;
    while (box.scrollTop < end) {
      box.scrollTop += box.clientHeight;
      await new Promise(requestAnimationFrame);
    }
  }, ORDERS_AHEAD);

  await slowDown();
  const result = await list.evaluate(
    async (box, { seconds, speed }) => {
      const { left, top, width, height } = box.getBoundingClientRect();
      /** True where no row is drawn: only the list itself is found there. */
      const isBare = (y) => {
        const found = document.elementFromPoint(left + width / 2, y);
        return !found.closest('[role=button]') && found.querySelector('[role=button]') !== null;
      };
      const middle = top + height / 2;
      const counted = { frames: 0, blank: 0 };
      const began = performance.now();
      for (let last = began; last < began + seconds * 1000; ) {
        const now = await new Promise(requestAnimationFrame);
        box.scrollTop += (speed * (now - last)) / 1000;
        last = now;
        counted.frames += 1;
        if ([middle - 20, middle, middle + 20].every(isBare)) counted.blank += 1;
      }
      return counted;
    },
    { seconds: SCROLL_SECONDS, speed: PIXELS_PER_SECOND },
  );
  await close();
  return result;
}

/** The first quartile: whatever else the computer does can only make a load slower. */
const typical = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 4)];

const app = await serve(join(ROOT, 'dist'), 8191);
const empty = await serve(join(EMPTY, 'dist'), 8192);
const loads = { app: [], empty: [] };
for (let turn = 0; turn < LOADS; turn += 1) {
  loads.empty.push(await load(empty.address, 'Ready'));
  loads.app.push(await load(app.address, 'Let’s get started'));
}
const [ours, theirs] = [loads.app, loads.empty].map((each) => ({
  ms: Math.round(typical(each.map(({ ms }) => ms))),
  kilobytes: Math.round(typical(each.map(({ bytes }) => bytes)) / 1024),
}));
console.log(
  `first screen: ${ours.ms} ms, empty app ${theirs.ms} ms, ratio ${(ours.ms / theirs.ms).toFixed(2)}`,
);
console.log(`loaded for it: ${ours.kilobytes} KB, empty app ${theirs.kilobytes} KB`);

await benchMorning(() => open(app.address), typical);

const { frames, blank } = await scroll(app.address);
console.log(`a list of ${ORDERS} orders: ${blank} of ${frames} frames were blank while it scrolled`);
await benchProducts(await open(app.address));

await browser.close();
app.stop();
empty.stop();
