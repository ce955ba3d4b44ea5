import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildWebApp, ensurePackages, findChromium, ROOT, run, tool } from './steps.mjs';

/** Everything that has to hold before a change lands. Each step's result stands in one line at the end. */

await ensurePackages();

const results = [];

/** Runs a step; its output is shown when it fails. */
async function step(name, work) {
  const began = Date.now();
  const output = [];
  const code = await work({ write: (data) => output.push(data) });
  const seconds = Math.round((Date.now() - began) / 1000);
  const passed = code === 0;
  results.push({ name, passed, seconds });
  console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
  if (!passed) console.log(Buffer.concat(output).toString());
  return passed;
}

async function androidProject(options) {
  rmSync(join(ROOT, 'android'), { recursive: true, force: true });
  const code = await tool(['expo', 'prebuild', '-p', 'android', '--no-install'], options);
  if (code !== 0) return code;
  const main = join(ROOT, 'android/app/src/main');
  const files = readdirSync(main, { recursive: true });
  const read = (name) =>
    readFileSync(
      join(
        main,
        files.find((file) => file.endsWith(name)),
      ),
      'utf8',
    );
  const lacking = (whole, parts) => parts.filter((part) => !whole.includes(part));
  const missing = [
    ...lacking(read('AndroidManifest.xml'), [
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.READ_CONTACTS',
      'android.permission.ACCESS_FINE_LOCATION',
      // Else the retailer is asked to let the app change their contacts, too.
      'android.permission.WRITE_CONTACTS" tools:node="remove"',
      'android:scheme="kirovo-partner',
      'android:scheme="dravik-partner"',
      'android:allowBackup="false"',
    ]),
    // Under any other name the activity would find no app to start.
    ...lacking(read('MainActivity.kt'), ['"kirovoPartner"']),
    // The app makes its notification channels when it starts, and a channel keeps a missing sound for good.
    ...lacking(files, [join('res/raw/notification.wav'), join('res/raw/beep.mp3')]),
  ];
  if (missing.length > 0) options.write(Buffer.from(`The Android project lacks ${missing.join(', ')}.\n`));
  return missing.length;
}

await Promise.all([
  step('types', (options) => tool(['tsc', '--noEmit'], options)),
  step('lint', async (options) => {
    const code = await tool(['biome', 'check', '--error-on-warnings'], options);
    return (await run(process.execPath, ['scripts/reactCompiler.mjs'], options)) || code;
  }),
  step('web build', buildWebApp),
]);
await step('unit tests', (options) => tool(['jest'], options));
await Promise.all([
  step('Android bundle', (options) =>
    tool(['expo', 'export', '-p', 'android', '--output-dir', 'dist-android'], options),
  ),
  step('Android project', androidProject),
]);

await step('journeys', async (options) => {
  const fail = (reason) => {
    options.write(Buffer.from(`${reason}\n`));
    return 1;
  };
  if (!existsSync(join(ROOT, 'dist/index.html'))) return fail('There is no web app to play them in.');
  const chromium = await findChromium(options);
  if (chromium === null) return fail('There is no Chromium to be had. Set CHROMIUM_PATH to one.');
  return tool(['playwright', 'test'], { ...options, env: { CHROMIUM_PATH: chromium } });
});

const failed = results.filter(({ passed }) => !passed).length;
console.log(`\n${results.map(({ name, passed }) => `${passed ? 'passed' : 'FAILED'}  ${name}`).join('\n')}`);
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
