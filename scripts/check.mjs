import { execFileSync } from 'node:child_process';
import { relatedTests } from './relatedTests.mjs';
import { ensurePackages, ROOT, run, tool } from './steps.mjs';

/** The fast checks, for every commit: types, lint, and the tests of what has changed. */

const git = (...args) =>
  execFileSync('git', args, { cwd: ROOT, encoding: 'utf8' }).split('\n').filter(Boolean);
const changed = [...git('diff', '--name-only', 'HEAD'), ...git('ls-files', '--others', '--exclude-standard')];

/** This test opens every screen and takes minutes, so it runs only after a change of a route or a screen. */
const EVERY_ROUTE = 'demo/everyRoute.test.tsx';
const isRouteOrScreen = (file) => /(routes\.tsx?|Screen\.tsx|everyRoute\.test\.tsx)$/.test(file);
const tests = new Set(relatedTests(changed));
if (changed.some(isRouteOrScreen)) tests.add(EVERY_ROUTE);
else tests.delete(EVERY_ROUTE);
// Checks in a few seconds that the demo marketplace answers every endpoint function with the right types.
tests.add('demo/endpoints.test.ts');

await ensurePackages();
const results = [
  await tool(['tsc', '--noEmit']),
  await tool(['biome', 'check', '--error-on-warnings']),
  await run(process.execPath, ['scripts/reactCompiler.mjs', '--changed']),
  await tool(['jest', '--runTestsByPath', ...tests]),
];
process.exit(results.every((code) => code === 0) ? 0 : 1);
