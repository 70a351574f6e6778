/*
 * Runs the project's checks, or those named as arguments, and sums them up in the exit code. Each
 * entry of checks starts one command and resolves to its name, its success and its output. Names
 * are validated first, then packages are installed, then the light checks run together and the
 * heavy ones in turn. The output of failed checks is printed only at the end, so that parallel
 * runs do not mix.
 */
import { spawn } from 'node:child_process';

import { provideBrowser } from './lib/browser.mjs';
import { checkNode, installPackages, offline, root } from './lib/project.mjs';
import { buildForBrowser, buildWorkshop } from './lib/webBuild.mjs';

checkNode();

const only = process.argv.slice(2);
const started = Date.now();
const seconds = (since) => `${Math.round((Date.now() - since) / 1000)} s`;

/** Runs one check and keeps what it prints for the case that it fails. */
function check(name, command, args, env = {}) {
  // Resolves for a failing command too, with passed set to false. A rejection would end
  // Promise.all and lose the other results.
  return new Promise((resolve) => {
    const since = Date.now();
    let output = '';
    const child = spawn(command, args, { cwd: root, env: { ...offline, ...env } });
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (text) => (output += text));
    child.on('close', (code) => {
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds(since)})`);
      // Matches a line such as "  2 flaky" with the lines indented by four spaces below it. It is
      // printed at once, since the output of a passed check is otherwise dropped.
      const flaky = /^ +\d+ flaky\n(?: {4}.*\n)*/m.exec(output);
      if (flaky) console.log(flaky[0].trimEnd());
      resolve({ name, passed: code === 0, output });
    });
  });
}

const checks = {
  types: () => check('types', 'npx', ['tsc', '--noEmit']),
  lint: () =>
    check('lint', 'npx', [
      'eslint',
      '.',
      '--max-warnings',
      '0',
      '--cache',
      '--cache-location',
      'node_modules/.cache/eslint/',
    ]),
  graph: () => check('import cycles and promises', 'npx', ['oxlint', '--type-aware']),
  format: () =>
    check('format', 'npx', ['prettier', '--check', '--cache', '--log-level', 'warn', '.']),
  unit: () =>
    check('unit and component tests, native projects, the app on both phones', 'npx', [
      'jest',
      '--maxWorkers=4',
    ]),
  phones: () =>
    check('Android and iOS bundles', 'npx', [
      ...['expo', 'export', '--platform', 'android', '--platform', 'ios'],
      ...['--output-dir', 'node_modules/.cache/my-korimo/phones'],
    ]),
  // The browser and both builds must be ready before Playwright starts, so these steps run first
  // and one after the other.
  journeys: () => {
    const browser = provideBrowser();
    buildForBrowser();
    buildWorkshop();
    return check('journeys in the browser', 'npx', ['playwright', 'test'], {
      ...(browser && { CHROMIUM_PATH: browser }),
    });
  },
};

/**
 * Object.hasOwn keeps inherited names such as toString from passing as checks.
 */
const unknown = only.filter((name) => !Object.hasOwn(checks, name));
if (unknown.length) {
  console.error(
    `There is no check ${unknown.join(', ')}. Known: ${Object.keys(checks).join(', ')}.`,
  );
  process.exit(1);
}
installPackages();

const wanted = Object.keys(checks).filter((name) => !only.length || only.includes(name));
const results = [];
// The two bundlers and the browser want the machine for themselves; the rest runs side by side.
const sideBySide = wanted.filter((name) => !['phones', 'journeys'].includes(name));
results.push(...(await Promise.all(sideBySide.map((name) => checks[name]()))));
for (const name of ['phones', 'journeys'])
  if (wanted.includes(name)) results.push(await checks[name]());

const failed = results.filter(({ passed }) => !passed);
for (const { name, output } of failed) {
  // The end of the output is kept, at most 60 lines.
  const lines = output.trimEnd().split('\n');
  console.log(`\n── ${name} ──\n${lines.slice(-60).join('\n')}`);
}
console.log(
  failed.length
    ? `\nFailed: ${failed.map(({ name }) => name).join(', ')} (${seconds(started)})`
    : `\nEverything passed in ${seconds(started)}.`,
);
console.log(`${results.length - failed.length} passed, ${failed.length} failed`);
process.exitCode = failed.length ? 1 : 0;
