import { ensurePackages, npx } from './steps.mjs';

/** The fast checks, for every commit: types, lint, and the tests of what has changed. */

await ensurePackages();
const results = [
  await npx(['tsc', '--noEmit']),
  await npx(['biome', 'check']),
  await npx(['jest', '--onlyChanged', '--passWithNoTests']),
];
process.exit(results.every((code) => code === 0) ? 0 : 1);
