import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { checkNode, installPackages, root, run, stop } from './lib/project.mjs';

checkNode();
installPackages();

const LOOK_EVERY = 3000;

const host = new URL(
  process.env.KORIMO_LOCAL_HOST_URL || `http://localhost:${process.env.PORT || 3210}`,
);
const sdk = process.env.ANDROID_HOME ?? process.env.ANDROID_SDK_ROOT;
const tools = sdk && join(sdk, 'platform-tools');
const adb = tools && existsSync(tools) ? join(tools, 'adb') : 'adb';

/** "localhost" on a phone is the phone, until its port is led to this machine. */
function forwardPort() {
  const { stdout, error } = run(adb, ['devices']);
  if (error) stop('Android’s tool adb was not found: install Android Studio and set ANDROID_HOME.');
  for (const [, device] of stdout.matchAll(/^(\S+)\s+device\b/gm)) {
    run(adb, ['-s', device, 'reverse', `tcp:${host.port}`, `tcp:${host.port}`]);
  }
}

const isLocal = host.hostname === 'localhost';
if (isLocal) {
  forwardPort();
  // An emulator may start only during the build, and a phone forgets the port when it is unplugged.
  setInterval(forwardPort, LOOK_EVERY).unref();
  await fetch(host).catch(() =>
    console.warn(`Nothing answers at ${host.origin} yet: run "npm start" beside this command.`),
  );
}

spawn('npx', ['expo', 'run:android', ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, ...(process.env.PORT && { KORIMO_LOCAL_HOST_URL: host.origin }) },
}).on('exit', (code) => process.exit(code ?? 1));
