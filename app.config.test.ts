import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

interface Permission {
  $: { 'android:name': string; 'tools:node'?: string };
}

interface Activity {
  'intent-filter'?: { data?: { $: Partial<Record<string, string>> }[] }[];
}

interface Manifest {
  application: { activity: Activity[] }[];
  'uses-permission': Permission[];
}

let manifest: Manifest;

beforeAll(async () => {
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
  const { stdout } = await promisify(execFile)('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    cwd: __dirname,
    env,
  });
  ({ manifest } = JSON.parse(stdout)._internal.modResults.android.manifest);
});

test('the Android app asks for what its features need, and nothing else', () => {
  const asked = manifest['uses-permission'].flatMap(({ $ }) =>
    $['tools:node'] === 'remove' ? [] : $['android:name'].split('.').at(-1),
  );
  expect(asked.sort((a = '', b = '') => a.localeCompare(b))).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'READ_NUTRITION',
    'READ_SLEEP',
    'READ_STEPS',
    'READ_WEIGHT',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test.each([
  ['https://www.tavrin.example/short/cl', true],
  ['https://links.tavrin.example/short/sm', true],
  ['https://www.tavrin.example/member/claims/submit', true],
  ['https://www.tavrin.example/', false],
  ['https://www.tavrin.example/global-care/claims', false],
  ['https://www.tavrin.example/member/public/api/tcp/webaccount/tavrinIncomingAppSso', false],
])('Android hands %s to the app: %s', (address, expected) => {
  const filters = manifest.application
    .flatMap(({ activity }) => activity)
    .flatMap((each) => each['intent-filter'] ?? []);
  const claims = filters.flatMap(({ data = [] }) => data).filter(({ $ }) => $['android:scheme'] === 'https');
  // Without a path a filter takes the whole host.
  const claimed = claims.map(({ $ }) => new RegExp(`^https://${$['android:host']}${$['android:path'] ?? '.*'}$`));
  expect(claimed.some((pattern) => pattern.test(address))).toBe(expected);
});
