import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { buildWebApp, ensurePackages, findChromium, npx, ROOT } from './steps.mjs';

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
  const code = await npx(['expo', 'prebuild', '-p', 'android', '--no-install'], options);
  if (code !== 0) return code;
  const manifest = readFileSync(join(ROOT, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
  const missing = [
    'android.permission.CAMERA',
    'android.permission.POST_NOTIFICATIONS',
    'kirovo-partner',
    'dravik-partner',
  ].filter((part) => !manifest.includes(part));
  if (missing.length > 0) options.write(Buffer.from(`The Android manifest lacks ${missing.join(', ')}.\n`));
  return missing.length;
}

await Promise.all([
  step('types', (options) => npx(['tsc', '--noEmit'], options)),
  step('lint', (options) => npx(['biome', 'check', '--error-on-warnings'], options)),
  step('web build', buildWebApp),
]);
await step('unit tests', (options) => npx(['jest'], options));
await Promise.all([
  step('Android bundle', (options) =>
    npx(['expo', 'export', '-p', 'android', '--output-dir', 'dist-android'], options),
  ),
  step('Android project', androidProject),
]);

const chromium = await findChromium({ write: () => undefined });
if (existsSync(join(ROOT, 'dist/index.html')) && chromium !== null) {
  await step('journeys', (options) =>
    npx(['playwright', 'test'], { ...options, env: { CHROMIUM_PATH: chromium } }),
  );
} else {
  await step('journeys', async ({ write }) => {
    write(Buffer.from('They need the web build and a Chromium. Set CHROMIUM_PATH to one.\n'));
    return 1;
  });
}

const failed = results.filter(({ passed }) => !passed).length;
console.log(`\n${results.map(({ name, passed }) => `${passed ? 'passed' : 'FAILED'}  ${name}`).join('\n')}`);
console.log(`${results.length - failed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
