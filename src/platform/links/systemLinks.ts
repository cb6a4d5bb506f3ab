import { Linking, Platform } from 'react-native';

import { outsideUrl } from '../settings';
import { system } from '../system';
import type { SystemLinks } from './types';

const FIRST_WITH_ENROLLMENT = 30;
const biometricSettings = Number(Platform.Version) < FIRST_WITH_ENROLLMENT ? 'SECURITY_SETTINGS' : 'BIOMETRIC_ENROLL';

export const systemLinks: SystemLinks = {
  async open(url) {
    await Linking.openURL(outsideUrl(url));
  },
  canOpen: (url) => Linking.canOpenURL(url),
  openAppSettings: () => Linking.openSettings(),
  async openBiometricSettings() {
    await (system.isIOS
      ? Linking.openURL('App-Prefs:PASSCODE')
      : Linking.sendIntent(`android.settings.${biometricSettings}`));
  },
  getInitialUrl: async () => (await Linking.getInitialURL()) ?? undefined,
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
