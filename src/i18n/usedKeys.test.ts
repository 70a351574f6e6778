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

/** Words of the code that are built like keys of texts and name something else. */
const otherNames = new Set([
  'active_not_for_ba_eu',
  'KR_OFFERS_CONSENT',
  'KR_TARVO_ROAMING',
  'KR_TARVO_ROAMING_LOW_DATA',
  'KR_TARVO_ROAMING_NO_DATA',
  'MY_PROFILE',
  'NO_CARD',
  'account_association',
  'activate_sim_modal_success',
  'cancel_subscription_modal',
  'cancel_subscription_modal_success',
  'component_name',
  'ic_close',
  'balance_failed',
  'balance_loaded_successfully',
  'business_overview_licences_empty_state',
  'dashboard_failed',
  'dashboard_loaded_successfully',
  'discover_fixed_component',
  'edit_pen',
  'form_end',
  'form_input',
  'form_start',
  'network_only',
  'no_balance_history',
  'onboarding_end_view',
  'onboarding_start_view',
  'payment_header',
  'qma_terms_and_conditions_close_button',
  'payment_item',
  'qma12_main',
  'register_skip_2fa',
  'second_banner',
  'shared_code',
  'transaction_complete',
  'travel_abroad',
  'user_info',
]);

const sources = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
  (file) =>
    /\.tsx?$/.test(file) &&
    !/\.test\.|testKeys\.ts$/.test(file) &&
    !/^(i18n|icons|graphql.generated|core.theme.images|packages.foundation.images|packages.telemetry)\b/.test(
      file,
    ),
);

/** The texts of a file that are built like a key and begin or go on like one of the catalogue's. */
function keysOf(file: string) {
  const keys: string[] = [];
  const look = (node: ts.Node) => {
    if (ts.isJsxAttribute(node) && /[tT]est(ID|Key)$/.test(node.name.getText())) return;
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
const texts = named.filter(({ key }) => !otherNames.has(key));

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
