import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run, stop } from './project.mjs';

// The one without a window of its own opens a page several times as fast.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

const onPath = () =>
  names
    .flatMap((name) =>
      (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)),
    )
    .find(existsSync);

/** An installed Chromium; `CHROMIUM_PATH` names one that is not on the PATH. */
export function findBrowser() {
  const given = process.env.CHROMIUM_PATH;
  if (given && !existsSync(given)) stop(`CHROMIUM_PATH names ${given}, which does not exist.`);
  return given || onPath();
}

/** Finds Chromium or installs it: from the system's packages as root on Debian, else with Playwright. */
export function provideBrowser() {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq']);
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    const install = (name) => run('apt-get', ['install', '-y', '-qq', name], { env }).status === 0;
    if (!install('chromium-headless-shell')) install('chromium');
    const installed = findBrowser();
    if (installed) return installed;
  }
  run('npx', ['playwright', 'install', 'chromium'], {
    fail: 'No Chromium was found or could be installed. Install one, or name it in CHROMIUM_PATH.',
  });
  return undefined;
}
