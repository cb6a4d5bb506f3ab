/*
 * Runs two commands side by side, one printing the introspected Expo config as JSON and the other
 * unpacking one file of Expo's template to stdout, and reduces both outputs to plain values. If
 * either command fails, or the config isn't valid JSON, the promise rejects.
 */
import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';

import { followLinksOnce } from '../scripts/nativeProjects/followLinksOnce';

const run = promisify(execFile);
const ROOT = path.join(__dirname, '..');
const MAIN_ACTIVITY = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';

interface Activity {
  $: Partial<Record<string, string>>;
  'intent-filter'?: { data?: { $: Partial<Record<string, string>> }[] }[];
}

interface Manifest {
  application: {
    $: Partial<Record<string, string>>;
    activity: Activity[];
    'activity-alias': Pick<Activity, '$'>[];
    'meta-data': { $: Record<string, string> }[];
  }[];
  'uses-permission': { $: { 'android:name': string; 'tools:node'?: string } }[];
}

/** What `app.config.ts` and the libraries' plugins write into the native projects. */
export async function readNativeProjects() {
  // The template's path is relative, so `cwd` has to be the root. Spreading `process.env` keeps
  // `PATH`, by which `npx` and `tar` are found.
  const options = { cwd: ROOT, env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' } };
  const [{ stdout }, template] = await Promise.all([
    run('npx', ['expo', 'config', '--type', 'introspect', '--json'], options),
    run('tar', ['-xzOf', 'node_modules/expo/template.tgz', MAIN_ACTIVITY], options),
  ]);
  const { _internal, locales } = JSON.parse(stdout);
  const { android, ios } = _internal.modResults;
  const manifest: Manifest = android.manifest.manifest;
  // Elements come as arrays, so the application is the first item. Without one, the values drawn
  // from it fall back to empty, while the permissions are still read from the manifest.
  const [application] = manifest.application;
  return {
    application: application?.$ ?? {},
    /** The changes of the system's settings that don't start the activity anew. */
    borneChanges: application?.activity.flatMap(({ $ }) => $['android:configChanges']?.split('|') ?? []) ?? [],
    infoPlist: ios.infoPlist as Record<string, unknown>,
    mainActivity: followLinksOnce(template.stdout),
    manifest,
    metaData: application?.['meta-data'] ?? [],
    /** The full names of what Android may be asked for. */
    permissions: manifest['uses-permission'].flatMap(({ $ }) =>
      $['tools:node'] === 'remove' ? [] : [$['android:name']],
    ),
    spanishTexts: locales.es.ios as Record<string, string>,
  };
}
