/**
 * Turns the layering of `src` into lint errors, and adds limits for what the phones' engine,
 * Safari and the operator's code allow. The tables say which layer or package may import which,
 * and `zones` joins them with the folders found on disk into the settings of a single import rule.
 * It is called twice, for the app's files and then for tests, which may also use `src/testing`.
 * The folders are read while ESLint loads the config, so a new feature or package gets its zone
 * without an edit here.
 */
const { readdirSync } = require('node:fs');
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

// Import cycles, unhandled promises and incomplete switches need the whole graph or its types: see
// .oxlintrc.json.

/** For each layer of src, the layers below it that its files may import; `app` may import all. */
const uses = {
  features: ['kestrel', 'graphql', 'api', 'core', 'packages', 'platform'],
  kestrel: ['core', 'packages', 'platform'],
  graphql: ['api', 'core', 'packages', 'platform'],
  api: ['core', 'packages', 'platform'],
  core: ['packages', 'platform'],
  packages: ['platform'],
  platform: [],
};

/** Every package builds on the foundation; these build on more. */
const buildsOn = {
  business: ['framework', 'myPlan'],
  dashboard: ['business', 'framework', 'tray'],
  myPlan: ['framework', 'payment'],
  payment: ['framework'],
  tray: ['framework'],
};

/** Libraries with a native part that draw the interface, and are no capability of the phone. */
const drawing = [
  'expo-linear-gradient',
  'react-native-safe-area-context',
  'react-native-svg',
  '@react-native-community/slider',
];

/**
 * Names the direct subfolders of a path and skips plain files. The path is relative to the working
 * directory, so ESLint has to be started in the root of the project; a folder that can't be read
 * stops the config from loading.
 */
const folders = (path) =>
  readdirSync(path, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

/**
 * Each zone forbids its target to import from `from`, apart from `except`. `forAll` names folders
 * of `src` that are open to each layer in the table. So `api` reaches itself, core, packages,
 * platform and `forAll`, while an import of a feature is an error. The first group lets features
 * import one another; the second narrows that to their index files. There `from` is a glob, and
 * the rule then wants globs in `except` too, where the other zones give paths relative to `from`.
 */
const zones = (forAll) => [
  ...Object.entries(uses).map(([layer, allowed]) => ({
    target: `./src/${layer}`,
    from: './src',
    except: [...forAll, layer, ...allowed].map((name) => `./${name}`),
    message: `src/${layer} may use only: ${allowed.join(', ') || 'libraries'}.`,
  })),
  ...folders('./src/features').map((feature) => ({
    target: `./src/features/${feature}`,
    from: `./src/features/!(${feature})/**`,
    // The home shows plans, and must not load the forms of a purchase for that.
    except: ['**/src/features/*/index.ts', '**/src/features/purchase/plans/index.ts'],
    message: 'What a feature offers to others is what its index.ts exports.',
  })),
  ...folders('./src/packages').map((name) => {
    // A package without an entry in `buildsOn` may use the foundation alone; `payment` gets
    // foundation and framework. What those build on is not added: `dashboard` may not import
    // `myPlan`, although `business` does.
    const allowed = ['foundation', ...(buildsOn[name] ?? [])];
    // The package itself is excepted too, or its own files could not import one another. The set
    // drops the double that `foundation` would else get.
    return {
      target: `./src/packages/${name}`,
      from: './src/packages',
      except: [...new Set([name, ...allowed])].map((other) => `./${other}`),
      message: `Of the other packages, ${name} may use only: ${allowed.join(', ')}.`,
    };
  }),
  { target: './src', from: './operator', message: 'The app never imports the operator.' },
];

/**
 * Folders directly under `src` that belong to no layer and may be imported from each of them.
 */
const resources = ['icons', 'i18n', 'assets'];
/**
 * Serves both ways: as `ignores` it frees tests from the limits of the phones, and as `files` it
 * gives them their own zones.
 */
const tests = ['**/*.test.{js,ts,tsx}', '**/testing/**'];

/** Types and tests know it all the same. The compiler itself tells the rest: see tsconfig.json. */
const LACKED = "The phones' engine lacks this.";

/**
 * Matches regex literals that contain `(?<=` or `(?<!`; a named group such as `(?<year>` passes. A
 * pattern handed to `RegExp` as a string is not seen.
 */
const lookbehind = {
  selector: 'Literal[regex.pattern=/\\(\\?<[=!]/]',
  message: 'Safari reads no file that holds one before version 16.4.',
};

// Order matters: where two blocks match a file and set the same rule, the options of the later one
// replace the earlier ones and are not merged. That is why `lookbehind` stands in both lists of
// `no-restricted-syntax`, and why the zones for tests come last and repeat the resources. Among
// the import patterns, the `!` entries made from `drawing` have to follow the broad ones from
// which they take libraries out again.
module.exports = defineConfig([
  globalIgnores(['dist/', '.cache/', '.expo/', 'android/', 'ios/']),
  ...expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-restricted-paths': ['error', { zones: zones(resources) }],
      'no-console': 'error',
    },
  },
  {
    // The compiler knows all of this, and these rules would read every imported file again.
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  { files: ['src/graphql/generated/**'], rules: { '@typescript-eslint/array-type': 'off' } },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**', 'src/app/register.ts', ...tests],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Modal'],
              message: 'iOS presents one modal at a time: ModalView waits for its turn.',
            },
          ],
          patterns: [
            {
              group: [
                ...['expo', 'expo-*', 'react-native-*', '@react-native-*/*'],
                ...drawing.map((library) => `!${library}`),
              ],
              message: 'What the phone offers is reached through src/platform.',
            },
            {
              group: ['**/generated/schema'],
              allowImportNamePattern: '^(Maybe|Money|Quantity|TimePeriod)$|Input$',
              message: 'It has fields that no answer may hold. Take the type from the query.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: tests,
    rules: { 'no-restricted-syntax': ['error', lookbehind] },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}', ...tests],
    rules: {
      'no-restricted-globals': [
        'error',
        ...['document', 'window', 'localStorage', 'sessionStorage'].map((name) => ({
          name,
          message: 'Phones have none: this belongs in a .web file.',
        })),
        { name: 'FinalizationRegistry', message: LACKED },
      ],
      'no-restricted-syntax': [
        'error',
        lookbehind,
        {
          selector:
            "MemberExpression[object.name='Intl'][property.name!=/^(Collator|DateTimeFormat|NumberFormat)$/]",
          message: LACKED,
        },
        {
          selector:
            "CallExpression:matches([callee.name='translate'], [callee.property.name='translate']):not(:function *)",
          message: 'The text would keep the language in which this file was loaded.',
        },
      ],
    },
  },
  {
    files: ['operator/**/*.ts'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: ['@/*', '**/src/**'],
              allowTypeImports: true,
              message: 'The operator takes only types from the app.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['operator/**', 'scripts/**', 'tests/**', '*.{js,ts}', 'plugins/**'],
    languageOptions: { globals: globals.node },
    rules: { 'no-console': 'off' },
  },
  {
    files: [...tests, 'scripts/jest/**'],
    languageOptions: { globals: { ...globals.node, ...globals.jest } },
    rules: { 'import/no-restricted-paths': ['error', { zones: zones([...resources, 'testing']) }] },
  },
]);
