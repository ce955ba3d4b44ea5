import { ensurePackages, run, tool } from './steps.mjs';

/** The fast checks, for every commit: types, lint, and the tests of what has changed. */

await ensurePackages();
const results = [
  await tool(['tsc', '--noEmit']),
  await tool(['biome', 'check', '--error-on-warnings']),
  await run(process.execPath, ['scripts/reactCompiler.mjs', '--changed']),
  await tool(['jest', '--onlyChanged', '--passWithNoTests']),
];
process.exit(results.every((code) => code === 0) ? 0 : 1);
