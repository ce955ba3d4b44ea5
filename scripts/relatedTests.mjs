import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { ROOT } from './steps.mjs';

/**
 * Nearly every file of the app imports these, and they import the endpoints, the texts and the screens. A change
 * that reaches a test through one of them alone waits for `npm test`.
 */
const HUBS = [
  'src/core/state/mainFamilies.ts',
  'src/core/state/marketplace.ts',
  'src/core/texts/index.ts',
  'src/shell/routes.tsx',
];

/** Types have no effect on a test: the compiler checks them. */
const TYPE_IMPORT = /^(import|export) type [^;]*;/gm;
/** What a file imports by "@/" or by a relative path. */
const IMPORT = /(?:from|import|import\(|require\() ?'(@\/|\.)([^']*)'/g;
const ENDINGS = ['', '.ts', '.tsx', '/index.ts', '/index.tsx', '.web.ts', '.web.tsx'];

/** The files of the app and its demo, each with those that import it. */
function readImporters() {
  const files = ['src', 'demo'].flatMap((folder) =>
    readdirSync(join(ROOT, folder), { recursive: true })
      .map((name) => `${folder}/${name.replaceAll('\\', '/')}`)
      .filter((name) => /\.(tsx?|json)$/.test(name)),
  );
  const importers = new Map(files.map((file) => [file, []]));
  for (const file of files.filter((name) => !name.endsWith('.json'))) {
    const source = readFileSync(join(ROOT, file), 'utf8').replace(TYPE_IMPORT, '');
    for (const [, start, rest] of source.matchAll(IMPORT)) {
      const path = start === '@/' ? `src/${rest}` : posix.join(posix.dirname(file), start + rest);
      for (const ending of ENDINGS) importers.get(path + ending)?.push(file);
    }
  }
  return importers;
}

/** The tests that import one of these files, directly or through others. */
export function relatedTests(changed) {
  const importers = readImporters();
  const reached = new Set(changed);
  for (const file of reached) {
    if (HUBS.includes(file) && !changed.includes(file)) continue;
    for (const importer of importers.get(file) ?? []) reached.add(importer);
  }
  return [...reached].filter((file) => importers.has(file) && /\.test\.tsx?$/.test(file));
}
