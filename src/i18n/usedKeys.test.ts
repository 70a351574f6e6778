import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import ts from 'typescript';

import { CS_TRANSLATIONS } from './cs';
import { EN_TRANSLATIONS } from './en';
import { packageCatalogues } from './packagesOnly';

const src = join(__dirname, '..');
const czech: Record<string, unknown> = { ...CS_TRANSLATIONS, ...packageCatalogues.cs };
const english: Record<string, unknown> = { ...EN_TRANSLATIONS, ...packageCatalogues.en };

const area = (key: string) => key.split('_', 1)[0];
const rest = (key: string) => key.slice(key.indexOf('_'));
const known = Object.keys({ ...english, ...czech });
const areas = new Set(known.map(area));
const rests = new Set(known.map((key) => rest(key).toLowerCase()));

/** Events that are reported. */
const events = ['form_end', 'form_start', 'transaction_complete'];

const sources = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
  (file) =>
    /\.tsx?$/.test(file) &&
    !/\.test\.|test(Id|Key)s\.ts$/i.test(file) &&
    !/^(i18n|icons|graphql.generated|core.theme.images|packages.foundation.images|packages.telemetry)\b/.test(
      file,
    ),
);

/** What the code calls its own fields, members and variables. A word among these is no key. */
const names = new Set<string>();

const isId = (name: ts.Node) => /(^id|I[Dd]|_ID|[tT]estKey)$/.test(name.getText());

const givesId = (node: ts.Node) =>
  ts.isJsxAttribute(node)
    ? isId(node.name)
    : (ts.isBindingElement(node) ||
        ts.isPropertyAssignment(node) ||
        ts.isVariableDeclaration(node)) &&
      node.initializer?.kind === ts.SyntaxKind.StringLiteral &&
      isId(node.name);

/** The texts of a file that are built like a key and begin or go on like one of the catalogue's. */
function keysOf(file: string) {
  const keys: string[] = [];
  const look = (node: ts.Node) => {
    if (ts.isIdentifier(node)) names.add(node.text.toLowerCase());
    if (givesId(node)) return;
    if (ts.isStringLiteral(node) && /^[a-zA-Z][a-zA-Z0-9]*(_[a-zA-Z0-9]+)+$/.test(node.text)) {
      if (areas.has(area(node.text)) || rests.has(rest(node.text))) keys.push(node.text);
    }
    ts.forEachChild(node, look);
  };
  const kind = file.endsWith('x') ? ts.ScriptKind.TSX : ts.ScriptKind.TS;
  const content = readFileSync(join(src, file), 'utf8');
  look(ts.createSourceFile(file, content, ts.ScriptTarget.Latest, true, kind));
  return keys;
}

const named = sources.flatMap((file) => keysOf(file).map((key) => ({ key, file })));
const texts = named.filter(
  ({ key }) => key in english || !(names.has(key.toLowerCase()) || events.includes(key)),
);

// The compiler checks what goes straight to a text component or `translate`; these find all other keys.
it('has an English text for every key that the code names', () => {
  expect(texts.filter(({ key }) => !(key in english))).toEqual([]);
});

const endings = ['', '.web', '.ios', '.android', '/index'].flatMap((end) => [
  `${end}.ts`,
  `${end}.tsx`,
]);

/** The files that the app can load, on any platform. */
function filesOfApp() {
  const files = new Set(['app/register.ts', 'app/register.web.ts'].map((file) => join(file)));
  for (const file of files) {
    const code = readFileSync(join(src, file), 'utf8').replace(
      /^(im|ex)port type [{*][^;]+;/gm,
      '',
    );
    for (const { fileName } of ts.preProcessFile(code).importedFiles) {
      if (!/^(\.|@\/)/.test(fileName)) continue;
      const path = fileName.startsWith('.') ? join(dirname(file), fileName) : fileName.slice(2);
      for (const found of endings.map((ending) => join(path + ending))) {
        if (existsSync(join(src, found))) files.add(found);
      }
    }
  }
  return files;
}

const ofApp = filesOfApp();

/** Two packages that no screen shows have some texts in English only. */
const isEnglishOnly = (file: string) =>
  /^packages.(dashboard|homepage)\b/.test(file) && !ofApp.has(file);

it('has a Czech text for every key that the code names', () => {
  const missing = texts.filter(
    ({ key, file }) => !(key in czech) && !key.startsWith('analytics_') && !isEnglishOnly(file),
  );
  expect(missing).toEqual([]);
});

it('keeps no text for the packages alone that the app names', () => {
  const keptBack = { ...packageCatalogues.cs, ...packageCatalogues.en };
  const keys = named.filter(({ file }) => ofApp.has(file)).map(({ key }) => key);
  expect(keys).toContain('bottom_bar_home');
  expect(keys.filter((key) => key in keptBack)).toEqual([]);
});

/** The Czech sentences name the kind of SIM card where the English ones say "it". */
const saidInCzechOnly = [
  'sim_service_unblock_content_2',
  'sim_service_unblock_success_description',
];

/** Names and numbers of the values; `{{name}}` and `%{name}` are two forms of the same. */
const placeholders = (text: unknown) =>
  [...new Set(JSON.stringify(text).match(/%\d\$s|(?<=\{)\w+(?=\})/g))].sort();

it('fills the same values into a text in both languages', () => {
  const differing = Object.keys(czech).filter(
    (key) =>
      key in english &&
      !saidInCzechOnly.includes(key) &&
      String(placeholders(czech[key])) !== String(placeholders(english[key])),
  );
  expect(differing).toEqual([]);
});
