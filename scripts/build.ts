import { QUIET_EXPO, run } from './run';

export const WEB_BUILD = '.cache/web';
export const GALLERY_BUILD = '.cache/gallery';

export async function exportApp(
  platforms: string[],
  directory: string,
  env: Record<string, string>,
  flags: string[] = [],
): Promise<string> {
  const workers = process.env.BUILD_WORKERS ? ['--max-workers', process.env.BUILD_WORKERS] : [];
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  return run('expo', ['export', ...targets, '--output-dir', directory, ...workers, ...flags], {
    env: { ...QUIET_EXPO, ...env },
    quiet: true,
  });
}

/** The web app that the journeys drive: it talks to whichever sandbox serves it. */
export function buildForSandbox(): Promise<string> {
  return exportApp(['web'], WEB_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin' });
}

/** The same build with the kit's gallery in place of the app. */
export function buildGallery(): Promise<string> {
  return exportApp(['web'], GALLERY_BUILD, { EXPO_PUBLIC_SANDBOX_URL: 'same-origin', GALLERY: '1' });
}
