/*
 * Changes nothing on the screen in a browser and only records the flag.
 */
import { recordCall } from '../recorder';
import type { ScreenSecurity } from './types';

export const screenSecurity: ScreenSecurity = {
  setSecureFlag: async (isSecure) => recordCall('screenSecurity', 'setSecureFlag', isSecure),
};
