import { Linking } from 'react-native';

import { outsideUrl } from '../settings';
import { system } from '../system';
import type { SystemLinks } from './types';

export const systemLinks: SystemLinks = {
  async open(url) {
    await Linking.openURL(outsideUrl(url));
  },
  canOpen: (url) => Linking.canOpenURL(url),
  openAppSettings: () => Linking.openSettings(),
  async openBiometricSettings() {
    await (system.isIOS
      ? Linking.openURL('App-Prefs:PASSCODE')
      : Linking.sendIntent('android.settings.BIOMETRIC_ENROLL'));
  },
  getInitialUrl: async () => (await Linking.getInitialURL()) ?? undefined,
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
