/*
 * Builds the browser app, or the workshop if that is the first argument, and then runs the
 * operator process on the result.
 */
import { spawn } from 'node:child_process';

import { checkNode, installPackages, root } from './lib/project.mjs';
import { buildForBrowser, buildWorkshop, dist, workshop } from './lib/webBuild.mjs';

checkNode();
installPackages();

const isWorkshop = process.argv[2] === 'workshop';
if (isWorkshop) buildWorkshop();
else buildForBrowser();

const build = isWorkshop ? workshop : dist;
const operator = spawn(process.execPath, ['--import', 'tsx', 'operator/main.ts', build], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => operator.kill(signal));
// A child that was ended by a signal has a null code, which counts as 0.
operator.on('exit', (code) => process.exit(code ?? 0));
