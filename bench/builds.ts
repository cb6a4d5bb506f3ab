import { buildForPhones, exportApp, STORE_SETTINGS } from '../scripts/build';

export const APP_BUILD = '.cache/bench/app';
export const BLANK_BUILD = '.cache/bench/blank';
export const ANDROID_BUILD = '.cache/bench/android';
export const PHONE_BUILD = '.cache/bench/phone';
export const BLANK_PHONE_BUILD = '.cache/bench/blank-phone';

const RELEASE_FOR_SANDBOX = { EXPO_PUBLIC_RELEASE: '1', EXPO_PUBLIC_SANDBOX_URL: 'same-origin' };

export const builds = {
  app: () => exportApp(['web'], APP_BUILD, RELEASE_FOR_SANDBOX, ['--source-maps']),
  blank: () => exportApp(['web'], BLANK_BUILD, { ...RELEASE_FOR_SANDBOX, BLANK_APP: '1' }),
  phone: () => buildForPhones(PHONE_BUILD, ['android']),
  blankPhone: () => buildForPhones(BLANK_PHONE_BUILD, ['android'], { BLANK_APP: '1' }),
  // Without a source map of its own, the bytecode would carry debug information that a store build leaves out.
  android: () => exportApp(['android'], ANDROID_BUILD, STORE_SETTINGS, ['--source-maps']),
};
