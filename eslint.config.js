const { readdirSync } = require('node:fs');
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

const layers = ['app', 'features', 'kestrel', 'graphql', 'api', 'core', 'packages', 'platform'];

/** For each layer of src, the layers below it that its files may import. */
const uses = {
  features: ['kestrel', 'graphql', 'api', 'core', 'packages', 'platform'],
  kestrel: ['core', 'packages', 'platform'],
  graphql: ['api', 'core', 'packages', 'platform'],
  api: ['core', 'packages', 'platform'],
  core: ['packages', 'platform'],
  packages: ['platform'],
  platform: [],
};

const folders = (path) =>
  readdirSync(path, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

const zones = [
  ...Object.entries(uses).map(([layer, allowed]) => ({
    target: `./src/${layer}`,
    from: './src',
    except: [...['icons', 'i18n', 'assets', layer], ...allowed].map((name) => `./${name}`),
    message: `src/${layer} may use only: ${allowed.join(', ') || 'libraries'}.`,
  })),
  ...folders('./src/features').map((feature) => ({
    target: `./src/features/${feature}`,
    from: `./src/features/!(${feature})/**`,
    except: ['**/src/features/*/index.ts'],
    message: 'What a feature offers to others is what its index.ts exports.',
  })),
  { target: './src', from: './operator', message: 'The app never imports the operator.' },
];

if (layers.some((layer) => layer !== 'app' && !uses[layer]))
  throw new Error('A layer has no rule.');

module.exports = defineConfig([
  globalIgnores(['dist/', '.cache/', '.expo/', 'android/', 'ios/', 'src/graphql/generated/']),
  ...expo,
  {
    settings: { 'import/resolver': { typescript: { project: './tsconfig.json' } } },
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': ['error', { zones }],
      'no-console': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/app/**', 'src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: ['expo-*', '!expo-linear-gradient', '@react-native-async-storage/*'],
              message: 'What the phone offers is reached through src/platform.',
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
    files: ['**/*.test.{ts,tsx}', 'scripts/jest/**'],
    languageOptions: { globals: { ...globals.node, ...globals.jest } },
  },
]);
