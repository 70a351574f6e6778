import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const require = createRequire(import.meta.url);

/** Writes every icon to a file of its own, because the browser loads icons by their addresses. */
export function writeIconFiles(folder) {
  // Looked up only now: the first start imports this module before the packages are installed.
  const tsx = require('tsx/cjs/api');
  const icons = tsx.require('../../src/icons/index.ts', import.meta.url);
  const output = join(folder, 'icons');
  mkdirSync(output, { recursive: true });
  for (const [name, document] of Object.entries(icons)) {
    writeFileSync(join(output, `${name}.svg`), document);
  }
}
