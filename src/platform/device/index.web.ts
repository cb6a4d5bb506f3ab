import { version } from '../../../package.json';
import { simulatedDevice } from '../browser/simulatedDevice';
import { uuid } from '../crypto';
import { system } from '../system';
import type { Device } from './types';

export const device: Device = {
  appVersion: version,
  buildNumber: '1',
  bundleId: 'com.tavrin.health',
  osName: system.select({ android: 'Android', ios: 'iOS' }),
  osVersion: system.select({ android: '15', ios: '18.0' }),
  osBuildId: 'browser',
  apiLevel: system.select({ android: 35, ios: 0 }),
  manufacturer: 'Browser',
  model: 'Browser',
  isEmulator: false,
  async getUniqueId() {
    const id = localStorage.getItem('deviceId') ?? uuid();
    localStorage.setItem('deviceId', id);
    return id;
  },
  isPinOrFingerprintSet: async () => simulatedDevice().hasPasscode,
};
