import { copyFileSync, mkdirSync } from 'node:fs';
import path from 'node:path';

import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainApplication,
  type ConfigPlugin,
} from 'expo/config-plugins';

import { insertInto } from './insertInto';

const SOURCE = 'GuardedWebViews.java';

/** Android lets only pages of these sites use the camera, the microphone and the location. */
export const withGuardedWebViews: ConfigPlugin<string[]> = (base, sites) => {
  const withSource = withDangerousMod(base, [
    'android',
    (mod) => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/java/com/tavrin/webview');
      mkdirSync(folder, { recursive: true });
      copyFileSync(path.join(__dirname, SOURCE), path.join(folder, SOURCE));
      return mod;
    },
  ]);
  const withPackage = withMainApplication(withSource, (mod) => {
    mod.modResults.contents = insertInto(mod.modResults.contents, {
      before: '          // Packages that cannot be autolinked yet',
      name: 'MainApplication',
      // After the library's own, since the last view of a name counts.
      text: '          add(com.tavrin.webview.GuardedWebViews())\n',
    });
    return mod;
  });
  return withAndroidManifest(withPackage, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.tavrin.webview.SITES', sites.join(','));
    return mod;
  });
};
