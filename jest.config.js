const [babelJest, babelOptions] = require('jest-expo/android/jest-preset').transform['\\.[jt]sx?$'];

function transformWith(presetOptions) {
  const presets = babelOptions.presets.map((preset) => [preset, presetOptions]);
  const babel = [babelJest, { ...babelOptions, plugins: [require.resolve('./testing/dynamicImport')], presets }];
  return { '\\.[jt]sx?$': babel, '\\.mjs$': babel };
}

const { paths } = require('./tsconfig.json').compilerOptions;

// Published as ES modules or as untranspiled source.
const untranspiled = [
  'react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|nitro|lucide|@preeternal',
  '@noble|@scure|query-string|decode-uri-component|filter-obj|split-on-first',
  'mdast|micromark|unist|decode-named|character-entities|devlop',
  'htmlparser2|dom(handler|utils|elementtype|-serializer)|entities|supercluster|kdbush',
].join('|');

const common = {
  transformIgnorePatterns: [
    `/node_modules/(?!${untranspiled})`,
    '/react-native-reanimated/plugin/',
    '/@react-native/babel-preset/',
  ],
  moduleNameMapper: Object.fromEntries(
    Object.entries(paths).map(([alias, [target]]) => [
      `^${alias.replace('*', '(.*)')}$`,
      target.replace('./', '<rootDir>/').replace('*', '$1'),
    ]),
  ),
  modulePathIgnorePatterns: ['<rootDir>/(\\.cache|dist|android|ios)/'],
};

module.exports = {
  // The first test of a file also evaluates the modules of the app, which takes long on a busy machine.
  testTimeout: 240_000,
  // A worker that has loaded the whole app needs more than the default half second to shut down.
  workerGracefulExitTimeout: 3000,
  projects: [
    {
      ...common,
      displayName: 'logic',
      transform: transformWith({}),
      testEnvironment: 'node',
      testMatch: ['<rootDir>/**/*.test.ts'],
      setupFilesAfterEnv: [
        '<rootDir>/testing/setup/engine.ts',
        '<rootDir>/testing/setup/timers.ts',
        '<rootDir>/testing/setup/node.ts',
        '<rootDir>/testing/setup/platform.ts',
      ],
    },
    {
      ...common,
      displayName: 'ui',
      preset: 'jest-expo/android',
      // A test of one screen then evaluates only what it uses, which halves its time.
      transform: transformWith({ lazyImports: true }),
      testEnvironment: '<rootDir>/testing/uiEnvironment.js',
      testMatch: ['<rootDir>/**/*.test.tsx'],
      resolver: 'react-native-reanimated/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: [
        '<rootDir>/testing/setup/engine.ts',
        '<rootDir>/testing/setup/timers.ts',
        '<rootDir>/testing/setup/ui.ts',
        '<rootDir>/testing/setup/platform.ts',
      ],
    },
  ],
};
