/*
 * Finds a Chromium or Chrome on this machine and installs one where it is lacking. `findChromium`
 * only searches. `ensureChromium` searches, installs if need be and searches again, so that the
 * second search, not the outcome of the installation, decides whether it throws.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

import { run } from './run';

// A whole Chromium also draws its own window, so the journeys take a third more processor time in it.
const HEADLESS_SHELL = 'chromium-headless-shell';
const WHOLE = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

export function findChromium({ preferWhole = false } = {}): string | undefined {
  const names = preferWhole ? [...WHOLE, HEADLESS_SHELL] : [HEADLESS_SHELL, ...WHOLE];
  const directories: string[] = (process.env.PATH ?? '').split(path.delimiter);
  // Goes by name before directory: a headless shell in the last directory of `PATH` comes before a
  // `google-chrome` in the first, unless `preferWhole` is set.
  const onPath = names.flatMap((name) => directories.map((directory) => path.join(directory, name)));
  // A `CHROMIUM_PATH` at which there is no file is passed over, and the search goes on.
  return [process.env.CHROMIUM_PATH, ...onPath, ...MAC_APPS, chromium.executablePath()].find(
    (candidate) => candidate && existsSync(candidate),
  );
}

export const CHROMIUM_ARGS = [
  '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  '--disable-gpu',
];

const canUseApt = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

async function install(): Promise<void> {
  if (canUseApt()) {
    // Without a network, this is to fail soon.
    const apt = ['-o', 'Acquire::Retries=0', '-o', 'Acquire::http::Timeout=10', '-o', 'DPkg::Lock::Timeout=60'];
    await run('apt-get', [...apt, 'update'], { quiet: true });
    await run('apt-get', [...apt, 'install', '-y', HEADLESS_SHELL], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
      quiet: true,
    });
  } else {
    await run('playwright', ['install', 'chromium']);
  }
}

export async function ensureChromium(): Promise<void> {
  const found = findChromium();
  // For root with apt, a found `google-chrome` still leads to an installation, and stays in use if
  // that fails. Setting `CHROMIUM_PATH` prevents this.
  const couldBeFaster = canUseApt() && !process.env.CHROMIUM_PATH && path.basename(found ?? '') !== HEADLESS_SHELL;
  if (found && !couldBeFaster) return;
  console.log(found ? 'Installing the headless Chromium, which is faster.' : 'Installing Chromium.');
  await install().catch((error) => console.error(found ? `That failed, so ${found} has to do.` : error));
  if (!findChromium()) {
    throw new Error('The journeys need Chromium. Install it or Google Chrome, or set CHROMIUM_PATH to its executable.');
  }
}
