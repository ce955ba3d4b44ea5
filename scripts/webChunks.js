const { createHash } = require('node:crypto');
const { parse } = require('node:path');

/**
 * Expo puts every module that two screens share into one script, which a browser has to load before the first
 * screen: in the end, half of the app. This hands those modules to the screens that need them. A module that
 * arrives a second time is passed over when it is defined.
 */

const COMMON = /\/__common-\w+\.js$/;
const HASH = /-([0-9a-f]{32})\.js/g;
/** The last words of a module's definition: its id, and those of its dependencies. */
const MODULE_ID = /\},(\d+),(\[[\d,nul]*\]|\{"\d+":.*\})\);\s*$/;
/** Those of a module that uses `import()`. */
const DEPENDENCIES = /\{("\d+":(\d+|null),)+"paths":\{[^{}]*\}\}/g;

const importsOf = (module, isAsync) =>
  [...(module?.dependencies.values() ?? [])]
    .filter(({ absolutePath, data }) => absolutePath && Boolean(data.data.asyncType) === isAsync)
    .map(({ absolutePath }) => absolutePath);

/** These modules, and all that they import without `import()`. */
function withImports(graph, paths) {
  const all = new Set(paths);
  for (const path of all) for (const each of importsOf(graph.dependencies.get(path), false)) all.add(each);
  return all;
}

function definitionsIn(source) {
  return new Map(
    source.split(/^(?=__d\()/m).map((code) => {
      const id = MODULE_ID.exec(code)?.[1];
      if (!id) throw new Error(`This is no module as Metro used to write them: …${code.slice(-200)}`);
      return [Number(id), `${code.trimEnd()}\n`];
    }),
  );
}

/** Tells the modules that await one of these where its script is. */
function withAddresses(source, addresses) {
  return source.replace(DEPENDENCIES, (written) => {
    const { paths, ...ids } = JSON.parse(written);
    for (const id of Object.values(ids)) if (addresses.has(id)) paths[id] = addresses.get(id);
    return JSON.stringify({ ...ids, paths });
  });
}

/** The artifacts of a build, with the common script shared out; those it was given stay as they are. */
function shareOut(artifacts, graph, idOf) {
  const common = artifacts.find(({ filename }) => COMMON.test(filename));
  if (!common) return artifacts;
  const shared = new Set(common.metadata.modulePaths);
  const definitions = definitionsIn(common.source);
  const definitionOf = (path) => {
    const code = definitions.get(idOf(path));
    if (!code) throw new Error(`The common script lacks ${path}`);
    return code;
  };
  const codeOf = (paths) =>
    [...paths]
      .filter((path) => shared.has(path))
      .map(definitionOf)
      .join('');

  const others = artifacts.filter((artifact) => artifact !== common);
  const scripts = others.filter(({ type }) => type === 'js').map((script) => ({ ...script }));
  // A screen that also stands inside another has lost its script to the common one, and gets it back.
  const awaited = new Set([...graph.dependencies.values()].flatMap((module) => importsOf(module, true)));
  const addresses = new Map();
  for (const path of [...awaited].filter((each) => shared.has(each))) {
    const filename = common.filename.replace('__common', `${parse(path).name}-${idOf(path)}`);
    const metadata = { isAsync: true, requires: [], modulePaths: [path] };
    scripts.push({ type: 'js', filename, originFilename: filename, source: '', metadata });
    addresses.set(idOf(path), `/${filename}`);
  }

  for (const script of scripts.filter(({ metadata }) => metadata.isAsync)) {
    script.source = codeOf(withImports(graph, script.metadata.modulePaths)) + script.source;
  }

  // Browsers keep a script for good, so its name has to change with what it was given.
  const salt = createHash('md5').update(common.source).digest('hex');
  const renamed = (text) =>
    text.replace(
      HASH,
      (_, hash) =>
        `-${createHash('md5')
          .update(hash + salt)
          .digest('hex')}.js`,
    );
  for (const script of scripts) {
    const requires = script.metadata.requires.filter((name) => !COMMON.test(name)).map(renamed);
    script.metadata = { ...script.metadata, requires };
    script.filename = renamed(script.filename);
    script.source = renamed(withAddresses(script.source, addresses));
  }
  for (const address of addresses.values()) {
    if (!scripts.some(({ source }) => source.includes(renamed(address))))
      throw new Error(`Nothing would load ${address}`);
  }
  return [...scripts, ...others.filter(({ type }) => type !== 'js')];
}

/** Expo's serializer, with the shared modules of a web build handed out. */
module.exports = function withWebChunks(serializer) {
  return Object.assign(async (entry, preModules, graph, options) => {
    const built = await serializer(entry, preModules, graph, options);
    const context = { platform: graph.transformOptions.platform, environment: 'client' };
    if (context.platform !== 'web' || !built.artifacts || options.dev) return built;
    try {
      const idOf = (path) => options.createModuleId(path, context);
      return { ...built, artifacts: shareOut(built.artifacts, graph, idOf) };
    } catch (error) {
      // The app works as Expo has built it, too. Only its first screen has more to load.
      console.warn(
        `scripts/webChunks.js no longer understands Expo's bundle, so that stays whole: ${error.message}`,
      );
      return built;
    }
  }, serializer);
};
