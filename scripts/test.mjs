import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { androidProject } from './androidProject.mjs';
import {
  buildAndroidBundle,
  buildWebApp,
  compileAndroidBundle,
  ensurePackages,
  findChromium,
  ROOT,
  run,
  tool,
} from './steps.mjs';

/** Everything that has to hold before a change lands. Each step's result stands in one line at the end. */

await ensurePackages();

const results = [];

/** The counts of Jest and Playwright, and the journeys that needed a second try. */
const SUMMARY = /^Tests: .*|^ +\d+ flaky\n( {4}.*\n)*|^ +\d+ passed .*/gm;

/** Runs a step. All its output is shown when it fails, else its summary. */
async function step(name, work) {
  const began = Date.now();
  const output = [];
  const code = await work({ write: (data) => output.push(data) });
  const seconds = Math.round((Date.now() - began) / 1000);
  const passed = code === 0;
  results.push({ name, passed, seconds });
  console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
  const written = stripVTControlCharacters(Buffer.concat(output).toString());
  for (const lines of passed ? (written.match(SUMMARY) ?? []) : [written]) console.log(lines.trimEnd());
  return passed;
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
  step(
    'Android bundle',
    async (options) => (await buildAndroidBundle(options)) || compileAndroidBundle(options),
  ),
  step('Android project', androidProject),
]);
await step('app on a phone', (options) => tool(['playwright', 'test', '-c', 'phone'], options));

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
