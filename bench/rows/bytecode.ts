/*
 * Adds up the bytecode files of the Android build in millions of bytes. It throws if there are
 * none, rather than report 0.
 */
import { globSync, statSync } from 'node:fs';

import { ANDROID_BUILD } from '../builds';
import type { Figure } from '../figures';

export async function bytecode(): Promise<Figure[]> {
  const files = globSync(`${ANDROID_BUILD}/**/*.hbc`);
  if (files.length === 0) throw new Error('The Android build holds no bytecode.');
  return [
    { what: 'Android bytecode', value: files.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6, unit: 'MB' },
  ];
}
