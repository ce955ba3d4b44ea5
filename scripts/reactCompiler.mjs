import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { transformFileSync } from '@babel/core';
import { ROOT } from './steps.mjs';

/**
 * React Compiler passes over what it can't compile without a word, and everything below such a function is drawn
 * anew at each change. This names the places. A function that is meant so says 'use no memo'.
 */

const sources = readdirSync(join(ROOT, 'src'), { recursive: true }).filter((name) => /\.tsx?$/.test(name));
for (const source of sources.filter((name) => !name.includes('.test.'))) {
  try {
    transformFileSync(join(ROOT, 'src', source), {
      configFile: false,
      code: false,
      parserOpts: { plugins: source.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
      plugins: [['react-compiler', { panicThreshold: 'all_errors' }]],
    });
  } catch (error) {
    console.error(`src/${source}: ${error.message}`);
    process.exitCode = 1;
  }
}
