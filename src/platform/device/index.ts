import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

import { system } from '../system';
import type { Device } from './types';

export const device: Device = {
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  osName: system.select({ android: 'Android', ios: 'iOS' }),
  osVersion: ExpoDevice.osVersion ?? '',
  osBuildId: ExpoDevice.osBuildId ?? '',
  apiLevel: ExpoDevice.platformApiLevel ?? 0,
  manufacturer: ExpoDevice.manufacturer ?? '',
  model: ExpoDevice.modelName ?? '',
  isEmulator: !ExpoDevice.isDevice,
  getUniqueId: async () =>
    system.isAndroid ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? ''),
  isPinOrFingerprintSet: async () => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE,
};
