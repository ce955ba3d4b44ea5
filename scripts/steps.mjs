import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { delimiter, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What the scripts share. Plain Node, since it runs before anything is installed. */

export const ROOT = resolve(fileURLToPath(import.meta.url), '../..');

// Expo looks for newer versions and reports its use unless it is told not to.
const ENV = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a command to its end and answers its exit code; its output goes to `write`, or straight through. */
export function run(command, args, { env = {}, cwd = ROOT, write } = {}) {
  return new Promise((done) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...ENV, ...env },
      stdio: write ? ['ignore', 'pipe', 'pipe'] : 'inherit',
      shell: process.platform === 'win32',
    });
    child.stdout?.on('data', write);
    child.stderr?.on('data', write);
    child.on('error', () => done(1));
    child.on('close', (code) => done(code ?? 1));
  });
}

export const npx = (args, options) => run('npx', ['--no-install', ...args], options);

/** Installs the packages when they are missing or the lock file has changed since. */
export async function ensurePackages() {
  const lock = join(ROOT, 'package-lock.json');
  const installed = join(ROOT, 'node_modules/.package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages …');
  const code = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) stop('The packages could not be installed. Is there a connection?');
}

export function stop(message) {
  console.error(message);
  process.exit(1);
}

const WEB_SOURCES = [
  'src',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function* filesIn(path) {
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}

/** Stands for everything that the web app is built from. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const source of WEB_SOURCES) {
    for (const file of filesIn(join(ROOT, source))) {
      if (!/\.test\.tsx?$/.test(file)) hash.update(file.slice(ROOT.length)).update(readFileSync(file));
    }
  }
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Builds the web app into `dist` unless it stands there already. */
export async function buildWebApp({ write } = {}) {
  const mark = join(ROOT, 'dist/.built-from');
  const sources = fingerprint();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sources) return 0;
  const code = await npx(['expo', 'export', '-p', 'web', '--output-dir', 'dist'], { write });
  if (code === 0) writeFileSync(mark, sources);
  return code;
}

function onPath(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** A Chromium for the journeys: the one named or found, else one from the system's packages or Playwright. */
export async function findChromium({ write } = {}) {
  const find = () =>
    process.env.CHROMIUM_PATH ||
    onPath('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable');
  const found = find();
  if (found) return found;

  const apt = onPath('apt-get');
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  if (apt && (asRoot.length === 0 || spawnSync('sudo', ['-n', 'true']).status === 0)) {
    const packages = ['chromium', 'fonts-noto-core'];
    const [first, ...rest] = [...asRoot, 'env', 'DEBIAN_FRONTEND=noninteractive', apt];
    await run(first, [...rest, 'update', '-qq'], { write });
    await run(first, [...rest, 'install', '-y', '-qq', '--no-install-recommends', ...packages], { write });
    const installed = find();
    if (installed) return installed;
  }
  // Playwright finds the browser that its own installer brings by itself.
  return (await npx(['playwright', 'install', 'chromium'], { write })) === 0 ? '' : null;
}
