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

function shareOut(artifacts, graph, idOf) {
  const common = artifacts.find(({ filename }) => COMMON.test(filename));
  if (!common) return;
  const shared = new Set(common.metadata.modulePaths);
  const definitions = definitionsIn(common.source);
  const codeOf = (paths) =>
    [...paths]
      .filter((path) => shared.has(path))
      .map((path) => definitions.get(idOf(path)))
      .join('');

  // A screen that also stands inside another has lost its script to the common one, and gets it back.
  const awaited = new Set([...graph.dependencies.values()].flatMap((module) => importsOf(module, true)));
  const addresses = new Map();
  for (const path of [...awaited].filter((each) => shared.has(each))) {
    const filename = common.filename.replace('__common', `${parse(path).name}-${idOf(path)}`);
    const metadata = { isAsync: true, requires: [], modulePaths: [path] };
    artifacts.push({ type: 'js', filename, originFilename: filename, source: '', metadata });
    addresses.set(idOf(path), `/${filename}`);
  }

  const scripts = artifacts.filter(({ type }) => type === 'js');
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
  artifacts.splice(artifacts.indexOf(common), 1);
  for (const script of scripts) {
    script.metadata.requires = script.metadata.requires.filter((name) => !COMMON.test(name)).map(renamed);
    script.filename = renamed(script.filename);
    script.source = renamed(withAddresses(script.source, addresses));
  }
  for (const address of addresses.values()) {
    if (!scripts.some(({ source }) => source.includes(renamed(address))))
      throw new Error(`Nothing would load ${address}`);
  }
}

/** Expo's serializer, with the shared modules of a web build handed out. */
module.exports = function withWebChunks(serializer) {
  return Object.assign(async (entry, preModules, graph, options) => {
    const built = await serializer(entry, preModules, graph, options);
    const context = { platform: graph.transformOptions.platform, environment: 'client' };
    if (context.platform === 'web' && built.artifacts && !options.dev) {
      shareOut(built.artifacts, graph, (path) => options.createModuleId(path, context));
    }
    return built;
  }, serializer);
};
