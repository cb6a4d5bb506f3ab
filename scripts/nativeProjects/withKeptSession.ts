import { AndroidConfig, withAndroidManifest, withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

import { followLinksOnce } from './followLinksOnce';

/** Each of these would start the activity anew, which ends the session and drops whatever has been typed. */
const CHANGES_TO_BEAR = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'grammaticalGender',
  'layoutDirection',
  'locale',
  'mcc',
  'mnc',
  'navigation',
  'touchscreen',
];

const withActivitySettings: ConfigPlugin = (base) =>
  withAndroidManifest(base, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const borne = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...borne, ...CHANGES_TO_BEAR])].join('|');
    // Up to Android 10 another app could otherwise put a login page of its own into our task, over ours.
    activity['android:taskAffinity'] = '';
    return mod;
  });

/** Android starts an activity anew when a setting changes, and an app that it has ended. Neither may mislead the member. */
export const withKeptSession: ConfigPlugin = (base) =>
  withMainActivity(withActivitySettings(base), (mod) => {
    mod.modResults.contents = followLinksOnce(mod.modResults.contents);
    return mod;
  });
