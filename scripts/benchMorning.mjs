import { tsImport } from 'tsx/esm/api';

/** What a shopkeeper does every morning: a cold start on a slow phone and a poor line, already signed in. */

const STARTS = 8;
const LINE = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};
const AFTER_START_MS = 7000;
const IDLE_MS = 5000;

const SIGN_IN_PAGE = 'Let’s get started';
const TOP_OF_HOME = 'Share My Shop';
const OFFERS = 'Combo Offers';

/** Runs in the page, at each frame: asking from outside would be late, and would slow the page down. */
function watch(awaited) {
  window.painted = {};
  window.longTasks = [];
  new PerformanceObserver((list) => window.longTasks.push(...list.getEntries())).observe({
    type: 'longtask',
  });
  (function look(missing) {
    const shown = document.getElementById('root')?.textContent ?? '';
    for (const words of missing.filter((each) => shown.includes(each))) {
      // A message to itself arrives after the frame is laid out and painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        window.painted[words] = performance.now();
        if (awaited.every((each) => each in window.painted)) console.debug('painted');
      };
      port2.postMessage(null);
    }
    const rest = missing.filter((each) => !shown.includes(each));
    if (rest.length > 0) requestAnimationFrame(() => look(rest));
  })(awaited);
}

/** Starts the app with an empty cache. Returns the milliseconds until each of the awaited words is painted. */
async function start({ page, devtools, slowDown }, awaited) {
  await slowDown();
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', LINE);
  await page.addInitScript(watch, awaited);
  const painted = page.waitForEvent('console', (message) => message.text() === 'painted');
  await page.goto('/', { waitUntil: 'commit' });
  await painted;
  return page.evaluate((all) => all.map((words) => window.painted[words]), awaited);
}

async function longTasksAfter(page, ms) {
  await page.waitForTimeout(AFTER_START_MS);
  return page.evaluate(
    ([from, to]) =>
      window.longTasks
        .filter(({ startTime }) => startTime >= from && startTime < to)
        .reduce((sum, { duration }) => sum + duration, 0),
    [ms, ms + AFTER_START_MS],
  );
}

async function busyShare({ page, devtools }) {
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.send('Performance.enable');
  const busySeconds = async () =>
    (await devtools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value;
  const before = await busySeconds();
  await page.waitForTimeout(IDLE_MS);
  return (((await busySeconds()) - before) * 1000) / IDLE_MS;
}

export async function benchMorning(open, typical) {
  const { signIn } = await tsImport('../journeys/retailer.ts', import.meta.url);
  const runs = [];
  for (let turn = 0; turn < STARTS; turn += 1) {
    const newcomer = await open();
    const [signedOut] = await start(newcomer, [SIGN_IN_PAGE]);
    await newcomer.close();

    const phone = await open();
    await signIn(phone.page, { orderCounts: { tatBreached: 0 } });
    const [top, offers] = await start(phone, [TOP_OF_HOME, OFFERS]);
    runs.push({
      signedOut,
      top,
      offers,
      longTasks: await longTasksAfter(phone.page, offers),
      busy: await busyShare(phone),
    });
    await phone.close();
  }

  const of = (name) => typical(runs.map((run) => run[name]));
  const against = (name) => `${Math.round(of(name))} ms, ratio ${(of(name) / of('signedOut')).toFixed(2)}`;
  console.log(`a cold start on a poor line, signed out: ${Math.round(of('signedOut'))} ms`);
  console.log(`signed in, to the top of the home: ${against('top')}`);
  console.log(`to the home with its offers: ${against('offers')}`);
  console.log(`long tasks in the ${AFTER_START_MS / 1000} s after that: ${Math.round(of('longTasks'))} ms`);
  console.log(`main thread on an idle home, not slowed: ${(of('busy') * 100).toFixed(1)} %`);
}
