import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..', '..');
const stamps = join(root, 'node_modules', '.cache', 'my-korimo');

/** Ends the script with one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`My Korimo needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  }
}

export const offline = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Runs a command and gives its output; `fail` says in one sentence what has failed. */
export function run(command, args, { fail, ...options } = {}) {
  const result = spawnSync(command, args, {
    cwd: root,
    env: offline,
    encoding: 'utf8',
    maxBuffer: 1 << 28,
    ...options,
  });
  if (fail && result.status !== 0) {
    stop(`${fail}\n${`${result.stdout ?? ''}${result.stderr ?? ''}${result.error ?? ''}`.trim()}`);
  }
  return result;
}

function* files(path) {
  if (!existsSync(path)) return;
  if (statSync(path).isFile()) yield path;
  else for (const name of readdirSync(path).sort()) yield* files(join(path, name));
}

/** One text that changes when any of the given files, folders or further texts does. */
export function fingerprint(paths, ...texts) {
  const hash = createHash('sha256');
  for (const path of paths) {
    for (const file of files(join(root, path))) {
      if (/\.test\.tsx?$/.test(file)) continue;
      hash.update(file.slice(root.length)).update(readFileSync(file));
    }
  }
  return texts.reduce((sum, text) => sum.update(text), hash).digest('hex');
}

/**
 * Does the work unless it was done before for the same state and its result is still there; says
 * whether it was needed.
 */
export function once(name, state, result, work) {
  const stamp = join(stamps, `${name}.stamp`);
  const isDone = existsSync(result) && existsSync(stamp) && readFileSync(stamp, 'utf8') === state;
  if (isDone) return false;
  work();
  mkdirSync(stamps, { recursive: true });
  writeFileSync(stamp, state);
  return true;
}

export function installPackages() {
  once('packages', fingerprint(['package.json', 'package-lock.json']), stamps, () => {
    console.log('Installing packages …');
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
      fail: 'The packages could not be installed.',
      shell: process.platform === 'win32',
    });
  });
}
