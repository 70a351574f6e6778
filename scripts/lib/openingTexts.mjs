import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const require = createRequire(import.meta.url);

/** Writes a language's tables, merged, as a module that runs without the app; gives its address. */
function writeCatalogue(folder, name) {
  // Looked up only now: the first start imports this module before the packages are installed.
  const tsx = require('tsx/cjs/api');
  const texts = JSON.stringify(tsx.require(`../../src/i18n/${name}.ts`, import.meta.url).default);
  const source = `export default JSON.parse(${JSON.stringify(texts)});`;
  const hash = createHash('md5').update(source).digest('hex');
  const address = `/_expo/static/js/web/opening-${name}-${hash}.js`;
  writeFileSync(join(folder, address), source);
  return address;
}

/** Lets the page read the texts in its user's language while the app's code is still on its way. */
export function writeOpeningTexts(folder) {
  const [czech, english] = ['czech', 'english'].map((name) => writeCatalogue(folder, name));
  const read = (language, address) => `{${language}:import('${address}').catch(()=>{})}`;
  const script = `<script>openingTexts=/^(cs|sk)\\b/.test(navigator.language)?${read('cs', czech)}:${read('en', english)}</script>`;
  const page = join(folder, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${script}</head>`));
}
