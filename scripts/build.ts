import { globSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';

import { QUIET_EXPO, run } from './run';

export const WEB_BUILD = '.cache/web';
export const PHONE_BUILD = '.cache/phones';
export const PHONES = ['android', 'ios'] as const;
export const GALLERY_BUILD = '.cache/gallery';
export const REHEARSAL_BUILD = '.cache/rehearsal';

/** What an operator would set for the stores. */
export const STORE_SETTINGS = parseEnv(readFileSync('docs/store.env', 'utf8'));

const SHELL = '_expo/static/js/web/App-*.js';
const LOGIN_FONTS = 'assets/**/{Comfortaa_700Bold,Roboto_400Regular,Roboto_600SemiBold}.*.ttf';

/** Has a browser load the shell and the login screen's fonts beside the first script, not when that asks for them. */
function preloadStart(directory: string): void {
  const find = (pattern: string) => globSync(pattern, { cwd: directory });
  const links = [
    ...find(SHELL).map((file) => `<link rel="preload" as="script" href="/${file}">`),
    // A preloaded font would still have to be decoded. `platform/fonts` takes these over.
    `<script>__fontFaces={};for(const u of ${JSON.stringify(find(LOGIN_FONTS).map((file) => `/${file}`))})(__fontFaces[u]=new FontFace("_",\`url("\${u}")\`)).load().catch(()=>0)</script>`,
  ];
  const page = path.join(directory, 'index.html');
  // Last, so that the first script is asked for first.
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${links.join('')}</body>`));
}

export async function exportApp(
  platforms: string[],
  directory: string,
  env: NodeJS.Dict<string>,
  flags: string[] = [],
): Promise<string> {
  const workers = process.env.BUILD_WORKERS ? ['--max-workers', process.env.BUILD_WORKERS] : [];
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  const log = await run('expo', ['export', ...targets, '--output-dir', directory, ...workers, ...flags], {
    env: { ...QUIET_EXPO, ...env },
    quiet: true,
  });
  if (platforms.includes('web')) preloadStart(directory);
  return log;
}

/** The web app that the journeys drive: it talks to whichever sandbox serves it. */
export function buildForSandbox(): Promise<string> {
  return exportApp(['web'], WEB_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin' });
}

/** By which the sandbox marks the plan's codes. */
export const SANDBOX_CODES = 'https://codes.tavrin.example';

/**
 * What the stores get, but as readable scripts: expo's own compiler keeps none. Where a `location` tells of a sandbox,
 * they talk to that.
 */
export function buildForPhones(
  directory = PHONE_BUILD,
  systems: readonly string[] = PHONES,
  more: NodeJS.Dict<string> = {},
): Promise<string> {
  const env = {
    ...STORE_SETTINGS,
    // The sandbox knows the app and the plan's codes by their usual names.
    EXPO_PUBLIC_ANSWER_CODING_SYSTEM: SANDBOX_CODES,
    EXPO_PUBLIC_COMMERCIAL_CLIENT_ID: '',
    EXPO_PUBLIC_SANDBOX_URL: 'same-origin',
    EXPO_PUBLIC_TOLVA_CLIENT_ID: '',
    ...more,
  };
  return exportApp([...systems], directory, env, ['--no-bytecode', '--no-minify', '--source-maps']);
}

/** The scripts of one system's app. */
export function phoneBundle(system: string, directory = PHONE_BUILD): string {
  const [bundle] = globSync(`${directory}/_expo/static/js/${system}/*.js`);
  if (!bundle) throw new Error(`There is no build for ${system}.`);
  return path.resolve(bundle);
}

/** The same build with the kit's gallery in place of the app. */
export function buildGallery(): Promise<string> {
  return exportApp(['web'], GALLERY_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin', GALLERY: '1' });
}
