import { AndroidConfig, withAndroidManifest, withMainApplication, type ConfigPlugin } from 'expo/config-plugins';

import { insertInto } from './insertInto';

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

/** Android lets only pages of these sites use the camera, the microphone and the location. */
export const withGuardedWebViews: ConfigPlugin<string[]> = (base, sites) => {
  const withPackage = withMainApplication(base, (mod) => {
    mod.modResults.contents = insertInto(mod.modResults.contents, {
      before: '          // Packages that cannot be autolinked yet',
      name: 'MainApplication',
      // After the library's own, since the last view of a name counts.
      text: '          add(com.tavrin.android.GuardedWebViews())\n',
    });
    return mod;
  });
  return withAndroidManifest(withPackage, (mod) => {
    const application = getMainApplicationOrThrow(mod.modResults);
    addMetaDataItemToMainApplication(application, 'com.tavrin.android.VISIT_SITES', sites.join(','));
    return mod;
  });
};
