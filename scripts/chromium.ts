import { existsSync } from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

import { run } from './run';

// The headless shell comes first: it runs the journeys in half the time.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

export function findChromium(): string | undefined {
  const directories: string[] = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => directories.map((directory) => path.join(directory, name)));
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

async function install(): Promise<void> {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', 'chromium-headless-shell'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
      quiet: true,
    });
  } else {
    await run('playwright', ['install', 'chromium']);
  }
}

export async function ensureChromium(): Promise<void> {
  if (findChromium()) return;
  console.log('Installing Chromium.');
  await install().catch(console.error);
  if (!findChromium()) {
    throw new Error('The journeys need Chromium. Install it or Google Chrome, or set CHROMIUM_PATH to its executable.');
  }
}
