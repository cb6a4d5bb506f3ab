/*
 * Turns one flag into the matching Expo call: true prevents screen capture, false allows it again.
 */
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

import type { ScreenSecurity } from './types';

export const screenSecurity: ScreenSecurity = {
  setSecureFlag: (isSecure) => (isSecure ? preventScreenCaptureAsync() : allowScreenCaptureAsync()),
};
