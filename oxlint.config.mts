/*
 * Sets the lint rules, and above all which folder may import from which. ALIASES gives every room
 * its import aliases, and room() turns a folder and its permitted rooms into an override that
 * forbids the aliases of all the others. Limits passed to it narrow a permitted room down to some
 * of its parts. The same override also stops relative paths into other folders and, outside
 * src/platform, direct use of native modules. Folder names are read from disk while the
 * configuration loads.
 */
import { readdirSync } from 'node:fs';

import { defineConfig, type OxlintOverride } from 'oxlint';

/** The aliases of the folders in README.md's table. */
const ALIASES = {
  sandbox: ['@sandbox/**'],
  testing: ['@testing/**'],
  app: ['@app/**'],
  context: ['@context/**'],
  features: ['@sdks/**'],
  wellnessKit: ['@components', '@components/**'],
  kit: ['@ui', '@ui/*'],
  microAppsHost: ['@microapps/host/**'],
  microApps: ['@apps/**'],
  microAppsShell: ['@microapps/shell', '@microapps/shell/**'],
  microAppsKit: ['@microapps/ui', '@microapps/ui/**'],
  microAppsRuntime: ['@microapps/runtime/**'],
  tenants: ['@tenants/**'],
  models: ['@models/**'],
  core: ['@core/**'],
  platform: ['@platform/**'],
};

/**
 * Derived from the table, so a misspelled room in a list below fails the type check.
 */
type Room = keyof typeof ALIASES;

const BELOW_CONTEXT: Room[] = ['kit', 'core', 'platform'];
const BELOW_MICRO_APPS: Room[] = ['microAppsRuntime', 'tenants', 'models', 'core', 'platform'];
/**
 * Worked out from the table, so a new room is at once open to src/app and microapps/host. The type
 * guard is needed because Object.keys returns plain strings.
 */
const BELOW_TESTING = Object.keys(ALIASES).filter((name): name is Room => name !== 'sandbox' && name !== 'testing');

/** Of the rooms with this alias, only these parts. */
const onlyParts = (alias: string, ...parts: string[]) => ({
  group: [`${alias}/*`, `${alias}/**`, ...parts.map((part) => `!${alias}/${part}`)],
  message: `From here, only some parts of ${alias} can be imported: oxlint.config.mts has them.`,
});

/**
 * These parts are open to every micro app folder, and a caller adds its own. A part names one
 * path, which is why "device" and "device/links" are both listed.
 */
const coreForMicroApps = (...more: string[]) =>
  onlyParts(
    '@core',
    ...['content', 'device', 'device/links', 'errors', 'files', 'files/mimeTypes'],
    ...['format', 'lifecycle', 'safety', 'utils', ...more],
  );

/** The features in a folder don't reach into each other by a path. */
function noSiblings(folder: string) {
  // Read from disk, so a new feature is covered without an edit here. The path starts at this file
  // and not at the working directory. If the folder is missing, the configuration fails to load.
  const entries = readdirSync(`${import.meta.dirname}/${folder}`, { withFileTypes: true });
  const names = entries.filter((entry) => entry.isDirectory()).map(({ name }) => name);
  // With a feature folder called cards, "../cards/list" is caught, but "./cards" and
  // "../cardsList" are not: the path must climb first, and the name must end there or at a slash.
  return { regex: `^(\\.\\./)+(${names.join('|')})(/|$)`, message: 'Of another feature, import only its contract.' };
}

/**
 * A relative path carries no alias and would slip past the table: "../../src/core/utils" is caught
 * here by its folder.
 */
const OTHER_FOLDERS = {
  group: [
    ...['sandbox', 'e2e', 'src/app', 'src/context', 'sdks', 'engagement-sdk', 'common-ui'],
    ...['microapps', 'apps/ui', 'packages', 'src/core', 'src/platform'],
  ].map((folder) => `**/${folder}/**`),
  message: 'Import other folders by their alias.',
};

const NATIVE_MODULES = {
  group: [
    ...['expo', 'expo-*', 'expo-*/**', '@expo-google-fonts/**', 'lottie-*', 'react-native-blob-util'],
    ...['react-native-keyboard-controller', 'react-native-maps', 'react-native-mmkv', 'react-native-nitro-modules'],
    ...['react-native-pdf-renderer', 'react-native-ssl-public-key-pinning', 'react-native-webview'],
    ...['@preeternal/**', '@react-native-community/**'],
  ],
  message: 'Native modules are wrapped in src/platform.',
};

/**
 * Only these names are closed. Others from the same module, such as useWindowDimensions, can still
 * be imported directly.
 */
const WRAPPED_NAMES = {
  'react-native': [
    ...['Alert', 'AppState', 'findNodeHandle', 'Linking', 'Modal', 'NativeModules'],
    ...['PermissionsAndroid', 'Platform', 'Pressable', 'Share'],
  ],
  'react-native-safe-area-context': ['useSafeAreaInsets'],
};

/** A folder, the rooms that it may import, and what it may not take from these. */
function room(folder: string, imports: Room[], ...limits: object[]): OxlintOverride {
  const closed = Object.entries(ALIASES).filter(([name]) => !imports.some((open) => open === name));
  // For src/core, which is granted two of the sixteen rooms, this closes the aliases of the other
  // fourteen.
  const fromTable = {
    group: closed.flatMap(([, aliases]) => aliases),
    message: 'Imports point down the table of folders in README.md.',
  };
  // The one folder that does the wrapping has to reach the native modules and the wrapped names
  // itself.
  const isPlatform = folder === 'src/platform';
  // Each group is checked separately, so a limit can only narrow a room that is open. The parts it
  // lets through stay forbidden if the table closes their room.
  const patterns = [fromTable, OTHER_FOLDERS, ...limits, ...(isPlatform ? [] : [NATIVE_MODULES])];
  const paths = Object.entries(isPlatform ? {} : WRAPPED_NAMES).map(([name, importNames]) => ({
    importNames,
    message: 'Take it from src/platform.',
    name,
  }));
  // All limits of a folder go into this one setting of the rule, because a later override for the
  // same files would replace it, not add to it.
  return { files: [`${folder}/**`], rules: { 'no-restricted-imports': ['error', { paths, patterns }] } };
}

/** `testing/phoneEngine.ts` has the same names. */
const MISSING_ON_PHONES = {
  Array: ['fromAsync'],
  Intl: ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
};

/**
 * The order of the overrides matters: the one for tests comes after the rooms, so that it can
 * switch their import limits off again. In the list of missing properties, toSorted has no object
 * and is therefore forbidden on any value, while fromAsync is forbidden only on Array.
 */
export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'oxc'],
  categories: { correctness: 'error' },
  options: { reportUnusedDisableDirectives: 'error' },
  rules: {
    'import/no-cycle': 'error',
    'import/no-duplicates': 'error',
    eqeqeq: ['error', 'always', { null: 'ignore' }],
    'no-console': 'error',
    'prefer-const': 'error',
    'no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true }],
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/ban-ts-comment': 'error',
    'typescript/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
    'typescript/no-floating-promises': 'error',
    'typescript/no-non-null-assertion': 'error',
    'typescript/unbound-method': 'off',
    'no-restricted-properties': [
      'error',
      ...[
        { property: 'toSorted' },
        ...Object.entries(MISSING_ON_PHONES).flatMap(([object, names]) =>
          names.map((property) => ({ object, property })),
        ),
      ].map((missing) => ({ ...missing, message: "The phone's engine lacks it." })),
    ],
  },
  overrides: [
    room('src/platform', []),
    room('src/core', ['core', 'platform']),
    room('shared/common-ui', BELOW_CONTEXT),
    room('components', BELOW_CONTEXT),
    room('sdks', ['features', ...BELOW_CONTEXT], onlyParts('@sdks', '*/contract'), noSiblings('sdks')),
    room(
      'engagement-sdk',
      ['features', 'wellnessKit', ...BELOW_CONTEXT],
      onlyParts('@sdks', '*/contract', 'engagement/**'),
    ),
    room('packages/models', []),
    room('packages/frontend/tenants', ['models', 'platform']),
    room('microapps/runtime', BELOW_MICRO_APPS, coreForMicroApps()),
    room(
      'microapps/ui',
      ['microAppsKit', ...BELOW_MICRO_APPS],
      coreForMicroApps('hooks/usePressGuard', 'navigation', 'navigation/useHoldBack', 'navigation/useIsOnTop'),
    ),
    room(
      'microapps/shell',
      ['microAppsShell', 'microAppsKit', ...BELOW_MICRO_APPS],
      coreForMicroApps('navigation', 'navigation/EndScreen'),
    ),
    room(
      'apps/ui',
      ['microAppsShell', 'microAppsKit', ...BELOW_MICRO_APPS],
      coreForMicroApps('navigation', 'navigation/inPlaceOf'),
      noSiblings('apps/ui'),
    ),
    room('microapps/host', BELOW_TESTING),
    room('src/context', ['context', 'features', ...BELOW_CONTEXT], onlyParts('@sdks', '*/contract', '*/content')),
    room('src/app', BELOW_TESTING),
    {
      files: ['**/*.test.ts', '**/*.test.tsx'],
      rules: { 'no-restricted-imports': 'off', 'typescript/no-non-null-assertion': 'off' },
    },
    { files: ['scripts/**', 'sandbox/**', 'bench/**'], rules: { 'no-console': 'off' } },
    { files: ['e2e/**'], rules: { 'react/rules-of-hooks': 'off', 'no-empty-pattern': 'off' } },
  ],
});
