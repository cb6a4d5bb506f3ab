import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { QUIET_EXPO, run } from './run';

export const WEB_BUILD = '.cache/web';
export const GALLERY_BUILD = '.cache/gallery';

const WEB_SCRIPTS = '_expo/static/js/web';

/** Has a browser fetch and compile the shell beside the first script, instead of when that asks for it. */
function preloadShell(directory: string): void {
  const shell = readdirSync(path.join(directory, WEB_SCRIPTS)).find((name) => /^App-\w+\.js$/.test(name));
  if (!shell) return;
  const page = path.join(directory, 'index.html');
  const link = `<link rel="preload" as="script" href="/${WEB_SCRIPTS}/${shell}">`;
  // Last, so that the first script is asked for first.
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${link}</body>`));
}

export async function exportApp(
  platforms: string[],
  directory: string,
  env: Record<string, string>,
  flags: string[] = [],
): Promise<string> {
  const workers = process.env.BUILD_WORKERS ? ['--max-workers', process.env.BUILD_WORKERS] : [];
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  const log = await run('expo', ['export', ...targets, '--output-dir', directory, ...workers, ...flags], {
    env: { ...QUIET_EXPO, ...env },
    quiet: true,
  });
  if (platforms.includes('web')) preloadShell(directory);
  return log;
}

/** The web app that the journeys drive: it talks to whichever sandbox serves it. */
export function buildForSandbox(): Promise<string> {
  return exportApp(['web'], WEB_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin' });
}

/** The same build with the kit's gallery in place of the app. */
export function buildGallery(): Promise<string> {
  return exportApp(['web'], GALLERY_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin', GALLERY: '1' });
}
