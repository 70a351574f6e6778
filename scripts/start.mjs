import { spawn } from 'node:child_process';

import { checkNode, installPackages, root } from './lib/project.mjs';
import { buildForBrowser } from './lib/webBuild.mjs';

checkNode();
installPackages();
buildForBrowser();

const operator = spawn(process.execPath, ['--import', 'tsx', 'operator/main.ts'], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => operator.kill(signal));
operator.on('exit', (code) => process.exit(code ?? 0));
