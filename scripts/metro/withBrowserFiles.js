const { createHash } = require('node:crypto');
const { parse, posix, relative } = require('node:path');

const { divide, planFiles } = require('./planFiles');

/**
 * Asks the browser to compile a whole file while it loads, off the thread that draws. Most of the
 * first load runs before the first screen, which would else wait for each function to be compiled.
 */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad';

/**
 * The most bytes in a file of the start. Each is compiled on a thread of its own; one large file
 * would keep the app waiting for longer than compiling at once saves.
 */
const OPENING_FILE = 500_000;

const hashOf = (text) => createHash('md5').update(text).digest('hex');

/** The graph by the ids that the modules have in the bundle, each with its definition. */
function readModules(graph, idOf, projectRoot) {
  const modules = new Map();
  for (const { path, dependencies, output } of graph.dependencies.values()) {
    const uses = [...dependencies.values()].map(({ absolutePath, data }) => ({
      id: graph.dependencies.has(absolutePath) ? idOf(absolutePath) : null,
      isLater: Boolean(data.data.asyncType),
    }));
    const idsOf = (later) =>
      uses.filter(({ id, isLater }) => id !== null && isLater === later).map(({ id }) => id);
    const { code } = output[0].data;
    const ids = JSON.stringify([idOf(path), uses.map(({ id }) => id)]).slice(1, -1);
    modules.set(idOf(path), {
      name: parse(path).name,
      isLibrary: /^\.\.|node_modules/.test(relative(projectRoot, path)),
      definition: `${code.slice(0, code.lastIndexOf(')'))},${ids});`,
      size: code.length,
      needs: idsOf(false),
      loadsLater: idsOf(true),
    });
  }
  return modules;
}

/** Makes of the one bundle the files of the start and those that are loaded later. */
function split(bundle, modules) {
  const runtime = bundle.source.slice(0, bundle.source.search(/^__d\(/m));
  const starts = bundle.source.slice(bundle.source.lastIndexOf('\n__d(')).match(/^__r\(.+\);$/gm);
  const entries = starts.map((start) => JSON.parse(start.slice('__r('.length, -');'.length)));
  const { first, files } = planFiles(modules, entries);

  const textOf = (ids) => [...ids].map((id) => modules.get(id).definition).join('\n');
  const artifact = (name, source, isAsync, requires = []) => ({
    ...bundle,
    filename: posix.join(posix.dirname(bundle.filename), `${name}-${hashOf(source)}.js`),
    metadata: { ...bundle.metadata, isAsync, requires },
    source,
  });

  const needs = {};
  const later = files.map(({ ids, users }, index) => {
    for (const user of users) (needs[user] ??= []).push(index);
    const name = users.size === 1 ? modules.get([...users][0]).name : 'shared';
    return artifact(name, textOf(ids), true);
  });
  const list = JSON.stringify({ addresses: later.map(({ filename }) => `/${filename}`), needs });
  const shares = (isLibrary) =>
    divide(
      modules,
      [...first].filter((id) => modules.get(id).isLibrary === isLibrary),
      OPENING_FILE,
    ).map((ids) => ({ name: isLibrary ? 'libraries' : 'index', texts: [textOf(ids)] }));
  const parts = [...shares(true), ...shares(false)];
  parts[0].texts.unshift(runtime);
  parts.at(-1).texts.push(`globalThis.__browserFiles=${list};`, ...starts);

  // Each file runs after the one before it, as the first holds the runtime and the last starts the app.
  const opening = [];
  for (const { name, texts } of parts) {
    const before = opening.slice(-1).map(({ filename }) => filename);
    opening.push(artifact(name, [COMPILE_AT_ONCE, ...texts].join('\n'), false, before));
  }
  return [...opening, ...later];
}

/**
 * Splits a build for the browser at each `import()`. The bundler's own splitting puts every module
 * that two later parts share into the first load, which in an app of many screens is most of them.
 */
function withBrowserFiles(config) {
  config.transformer.asyncRequireModulePath = './scripts/metro/importInBrowser';

  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
    const output = await serialize(entry, preModules, graph, options);
    const context = { platform: 'web', environment: 'client' };
    const modules = readModules(
      graph,
      (path) => options.createModuleId(path, context),
      config.projectRoot,
    );
    const artifacts = output.artifacts.flatMap((artifact) =>
      artifact.type === 'js' ? split(artifact, modules) : artifact,
    );
    return { ...output, artifacts };
  }, serialize);
  return config;
}

module.exports = { withBrowserFiles };
