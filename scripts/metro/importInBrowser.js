// What `import()` becomes in a build for the browser. The build writes `__browserFiles` before it.
const loading = new Map();

function loadFile(index) {
  if (!loading.has(index)) {
    const src = globalThis.__browserFiles.addresses[index];
    const loaded = new Promise((resolve, reject) => {
      const onerror = () => {
        // The next attempt asks the network again.
        loading.delete(index);
        reject(new Error(`${src} could not be loaded.`));
      };
      const script = globalThis.document.createElement('script');
      globalThis.document.head.append(Object.assign(script, { src, onload: resolve, onerror }));
    });
    loading.set(index, loaded);
  }
  return loading.get(index);
}

module.exports = (id) =>
  Promise.all((globalThis.__browserFiles.needs[id] ?? []).map(loadFile)).then(() =>
    require.importAll(id),
  );
