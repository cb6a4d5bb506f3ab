import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';

interface Activity {
  'intent-filter'?: { data?: { $: Partial<Record<string, string>> }[] }[];
}

interface Manifest {
  application: { activity: Activity[] }[];
  'uses-permission': { $: { 'android:name': string; 'tools:node'?: string } }[];
}

/** What `app.config.ts` and the libraries' plugins write into the native projects. */
export async function readNativeProjects() {
  const { stdout } = await promisify(execFile)('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    cwd: path.join(__dirname, '..'),
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
  });
  const { _internal, locales } = JSON.parse(stdout);
  const { android, ios } = _internal.modResults;
  const manifest: Manifest = android.manifest.manifest;
  return {
    infoPlist: ios.infoPlist as Record<string, unknown>,
    manifest,
    /** The full names of what Android may be asked for. */
    permissions: manifest['uses-permission'].flatMap(({ $ }) =>
      $['tools:node'] === 'remove' ? [] : [$['android:name']],
    ),
    spanishTexts: locales.es.ios as Record<string, string>,
  };
}
