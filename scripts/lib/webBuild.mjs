/*
 * Builds the app and the workshop for the browser, each into its own folder and only when its
 * inputs have changed. buildOnce takes a fingerprint of the sources and settings and leaves it to
 * once() to decide. If work is needed, exportForBrowser runs Expo, adds the icons and opening
 * texts and finally compresses the result.
 */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

import { writeIconFiles } from './iconFiles.mjs';
import { writeOpeningTexts } from './openingTexts.mjs';
import { fingerprint, offline, once, root, run } from './project.mjs';

const sources = [
  'index.ts',
  'src',
  'public',
  'types',
  'app.config.ts',
  'buildConfiguration.ts',
  'phonePermissions.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/lib',
  'scripts/metro',
];

const compressible = /\.(js|css|html|json|svg|txt|map)$/;

/** Puts compressed twins beside the files, so that the server never compresses anything. */
function compress(folder) {
  // The listing is complete before the first twin is written, and names ending in .gz or .br do
  // not match the pattern, so twins get no twins.
  for (const entry of readdirSync(folder, { withFileTypes: true, recursive: true })) {
    if (!entry.isFile() || !compressible.test(entry.name)) continue;
    // Older versions of Node.js give the entry's folder as path instead of parentPath.
    const file = join(entry.parentPath ?? entry.path, entry.name);
    const content = readFileSync(file);
    writeFileSync(`${file}.gz`, gzipSync(content, { level: 9 }));
    writeFileSync(
      `${file}.br`,
      brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
    );
  }
}

/** Builds an app for the browser into a folder of its own. */
export function exportForBrowser(project, output, addFiles = () => {}, env = {}) {
  // Emptied first, so that no file of an earlier build stays behind.
  rmSync(output, { recursive: true, force: true });
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', output], {
    cwd: project,
    env: { ...offline, BROWSER_BUILD: '1', EXPO_NO_BUNDLE_SPLITTING: '1', ...env },
    fail: 'The app could not be built for the browser.',
    shell: process.platform === 'win32',
  });
  // Files must be added before compressing: the icons need twins too, and index.html still changes
  // here, which would leave earlier twins outdated.
  addFiles(output);
  compress(output);
}

export const dist = join(root, 'dist');

export const workshop = join(root, '.cache', 'workshop');

function buildOnce(name, output, paths, env) {
  // The settings are part of the fingerprint, so changing a KORIMO_ variable causes a new build
  // even when no file has changed.
  const settings = Object.entries(process.env).filter(([key]) => key.startsWith('KORIMO_'));
  return once(name, fingerprint(paths, JSON.stringify(settings)), output, () => {
    console.log(`Building the ${name} for the browser …`);
    const addFiles = (folder) => {
      writeIconFiles(folder);
      writeOpeningTexts(folder);
    };
    exportForBrowser(root, output, addFiles, env);
  });
}

/** Each builds only when something has changed since its last build. */
export const buildForBrowser = () => buildOnce('app', dist, sources);
export const buildWorkshop = () =>
  buildOnce('workshop', workshop, [...sources, 'tests/workshop'], { WORKSHOP: '1' });
