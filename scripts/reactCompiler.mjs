import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { transformFileSync } from '@babel/core';
import { ROOT } from './steps.mjs';

/**
 * React Compiler silently skips a component or hook that it can't compile, and everything below it is then drawn
 * again at each change. This lists such places. Where that is intended, the function says 'use no memo'.
 * With `--changed`, only uncommitted files are checked.
 */

const git = (...args) => execFileSync('git', args, { cwd: join(ROOT, 'src'), encoding: 'utf8' }).split('\n');
const files = process.argv.includes('--changed')
  ? [
      ...git('diff', '--name-only', '--relative', '--diff-filter=d', 'HEAD'),
      ...git('ls-files', '--others', '--exclude-standard'),
    ]
  : readdirSync(join(ROOT, 'src'), { recursive: true });

for (const source of files.filter((name) => /(?<!\.test)\.tsx?$/.test(name))) {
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
