import { writeFile } from 'node:fs/promises';

import { test } from '@playwright/test';

import type { App } from './App';

/** Chooses a file in the picker that `open` leads to. It lies on disk: a browser is sent a large one only slowly. */
export async function pickFile(app: App, open: () => Promise<void>, { name, size }: { name: string; size: number }) {
  const file = test.info().outputPath(name);
  await writeFile(file, Buffer.alloc(size, '%PDF-1.4\n'));
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), open()]);
  await chooser.setFiles(file);
  await app.sees(name);
}
