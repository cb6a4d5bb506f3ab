import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

interface Permission {
  $: { 'android:name': string; 'tools:node'?: string };
}

test('the Android app asks for what its features need, and nothing else', async () => {
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
  const { stdout } = await promisify(execFile)('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    cwd: __dirname,
    env,
  });
  const permissions: Permission[] =
    JSON.parse(stdout)._internal.modResults.android.manifest.manifest['uses-permission'];
  const asked = permissions.flatMap(({ $ }) =>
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
