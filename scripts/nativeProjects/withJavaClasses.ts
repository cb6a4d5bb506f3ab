/*
 * Copies the Java files of this folder into the generated Android project while Expo prepares it.
 */
import { copyFileSync, mkdirSync, readdirSync } from 'node:fs';
import path from 'node:path';

import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

/** The app's own classes for Android, which lie beside this file. */
export const withJavaClasses: ConfigPlugin = (base) =>
  withDangerousMod(base, [
    'android',
    (mod) => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/java/com/tavrin/android');
      mkdirSync(folder, { recursive: true });
      // Copies replace those of an earlier run, so a class has to be edited here, not in the
      // generated project.
      for (const name of readdirSync(__dirname).filter((file) => file.endsWith('.java')))
        copyFileSync(path.join(__dirname, name), path.join(folder, name));
      return mod;
    },
  ]);
