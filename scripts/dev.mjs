/*
 * Starts the operator and Expo's web server side by side, once Node.js, the packages and the icon
 * files are in order. Both get the same operator port, one to listen on and the other to find it.
 */
import { spawn } from 'node:child_process';

import { writeIconFiles } from './lib/iconFiles.mjs';
import { checkNode, installPackages, root } from './lib/project.mjs';
import { dist } from './lib/webBuild.mjs';

checkNode();
installPackages();
writeIconFiles(dist);

const operatorPort = process.env.OPERATOR_PORT ?? '3210';
const start = (command, args, env) =>
  spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...env },
  });

const running = [
  start(process.execPath, ['--import', 'tsx', 'operator/main.ts'], { PORT: operatorPort }),
  start('npx', ['expo', 'start', '--web', '--offline'], { OPERATOR_PORT: operatorPort }),
];
for (const child of running) {
  // Neither is of use alone, so the end of one kills the other. The first exit code other than 0
  // is kept; a child ended by a signal has null, which counts as 0.
  child.on('exit', (code) => {
    running.forEach((other) => other.kill());
    process.exitCode ||= code ?? 0;
  });
}
