import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * What the native halves of the packages offer, read from their own sources. A stand-in can't have more than that, so an
 * update of a package that drops a function fails here as it would on a phone.
 */

export interface NativeView {
  props: string[];
  events: string[];
}

export interface NativeHalf {
  names: Set<string>;
  classes: Map<string, Set<string>>;
  views: Map<string, NativeView>;
}

function read(folder: string): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return NO_SOURCES.test(entry.name) ? [] : read(path);
    return MAY_DECLARE.test(entry.name) ? [readFileSync(path, 'utf8')] : [];
  });
}

const sourcesOf = new Map<string, string[]>();

/** The package's files in which its modules are declared. */
function sources(packageName: string): string[] {
  const known = sourcesOf.get(packageName);
  if (known) return known;
  const root = dirname(require.resolve(`${packageName}/package.json`));
  const folders = readdirSync(root).filter((folder) => SOURCE_FOLDERS.includes(folder));
  const found = folders.flatMap((folder) => read(join(root, folder)));
  sourcesOf.set(packageName, found);
  return found;
}

const SOURCE_FOLDERS = ['android', 'src', 'Libraries', 'codegenSpecs'];
const NO_SOURCES = /^(node_modules|build|res|__tests__|__mocks__|oldarch|paper|newArch)$/;
/** Expo's Kotlin, and the specs from which the others generate theirs. */
const MAY_DECLARE = /\.(kt|java)$|^Native\w+\.(js|ts)$/;

/** The text between a brace and its partner; the words and comments in it hold none. */
function blockFrom(source: string, start: number): string {
  let depth = 0;
  for (let at = source.indexOf('{', start); at < source.length; at += 1) {
    if (source[at] === '{') depth += 1;
    if (source[at] === '}') depth -= 1;
    if (depth === 0) return source.slice(start, at + 1);
  }
  return source.slice(start);
}

const named = (source: string, pattern: RegExp) => [...source.matchAll(pattern)].map(([, name = '']) => name);
const quoted = (source: string) => named(source, /"(\w+)"/g);

const MEMBERS = /\b(?:Static)?(?:Async)?(?:Function|Property|Constant)\s*(?:<[^(]*>)?\s*\(\s*"(\w+)"/g;
const CLASS = /\bClass\s*(?:<[^(]*>)?\(\s*(?:"(\w+)"|(\w+)::class)/g;
/** `"name" to value` and `this["name"] = value`. */
const CONSTANTS = /(?:\bthis\[)?"(\w+)"(?: to\b|\] =)/g;
const VIEW = /\bView\s*\(\s*(?:"(\w+)"|\w+::class)/g;

function expoHalf(packageName: string, module: string): NativeHalf | undefined {
  const all = sources(packageName);
  const isIts = new RegExp(`\\bName\\("${module}"\\)|\\bmoduleName = "${module}"`);
  const source = all.find((source) => source.includes('ModuleDefinition') && isIts.test(source));
  if (source === undefined) return undefined;

  const classes = new Map<string, Set<string>>();
  const views = new Map<string, NativeView>();
  for (const match of source.matchAll(CLASS)) {
    const block = blockFrom(source, match.index);
    classes.set(match[1] ?? match[2] ?? '', new Set(named(block, MEMBERS)));
  }
  for (const match of source.matchAll(VIEW)) {
    const block = blockFrom(source, match.index);
    const events = [...block.matchAll(/\bEvents\(([^)]*)\)/g)].flatMap(([, list = '']) => quoted(list));
    const groups = [...block.matchAll(/\bPropGroup\(([^)]*)\)/g)].flatMap(([, list = '']) => quoted(list));
    views.set(match[1] ?? '', { props: [...named(block, /\bProp\(\s*"(\w+)"/g), ...groups], events });
  }
  // What is left declares the module's own members.
  let rest = source;
  const blocks = [...rest.matchAll(CLASS), ...rest.matchAll(VIEW)].map(({ index }) =>
    blockFrom(source, index),
  );
  for (const block of blocks) rest = rest.replace(block, '');

  const names = new Set([...named(rest, MEMBERS), ...classes.keys()]);
  // Constants may come from a service of the package.
  if (/\bConstants\b/.test(rest)) for (const name of named(all.join('\n'), CONSTANTS)) names.add(name);
  return { names, classes, views };
}

/** A module of the other packages: what its spec says, or, where it has none, what its Java opens to the app. */
function otherHalf(packageName: string, module: string): NativeHalf | undefined {
  const all = sources(packageName);
  const isIts = new RegExp(`TurboModuleRegistry\\s*\\.get\\w*(<\\w+>)?\\(\\s*['"]${module}['"]`);
  const spec = all.find((source) => isIts.test(source));
  const none = { classes: new Map(), views: new Map() };
  if (spec) {
    const body = blockFrom(spec, spec.search(/interface Spec\b/));
    const [indent = ''] = body.match(/(?<=\n) +(?=[+\w])/) ?? [];
    const members = new RegExp(`^${indent}(?:\\+|readonly )?(\\w+)\\??\\s*[:(]`, 'gm');
    return { names: new Set(named(body, members)), ...none };
  }
  const opened = all.filter((source) => source.includes(`"${module}"`)).join('\n');
  const names = named(opened, /@ReactMethod[^;{]*?\b(?:void|fun|String|boolean)\s+(\w+)\(/g);
  return names.length > 0 ? { names: new Set(names), ...none } : undefined;
}

const halves = new Map<string, NativeHalf>();

export function nativeHalf(packageName: string, module: string): NativeHalf {
  const known = halves.get(module);
  if (known) return known;
  const half = expoHalf(packageName, module) ?? otherHalf(packageName, module);
  if (!half) throw new Error(`${packageName} has no native module ${module}`);
  halves.set(module, half);
  return half;
}

/** Views that React Native makes without a manager of their own. */
const BUILT_IN = ['RCTView', 'RCTRawText', 'RCTVirtualText', 'LayoutConformance'];
const VIEW_NAME = /\b(?:REACT_CLASS|NAME|getName\(\))\b[^"\n;]*"(\w+)"/g;
const WITH_VIEWS = [
  'react-native-maps',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-webview',
];
let views: Set<string> | undefined;

/** The names of all views that an Android phone can show. */
export function nativeViews(): Set<string> {
  if (views) return views;
  const core = join(dirname(require.resolve('react-native/package.json')), ANDROID_VIEWS);
  const all = [...read(core), ...WITH_VIEWS.flatMap(sources)];
  views = new Set([...BUILT_IN, ...all.flatMap((source) => named(source, VIEW_NAME))]);
  return views;
}

const ANDROID_VIEWS = 'ReactAndroid/src/main/java/com/facebook/react/views';
