import * as LocalAuthentication from 'expo-local-authentication';
import { canUseBiometricAuthentication } from 'expo-secure-store';

import { system } from '../system';
import type { Biometrics, SensorStatus } from './types';

export type { SensorStatus };

export const biometrics: Biometrics = {
  async getSensorStatus() {
    const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
    if (kinds.length === 0) return { available: false, error: 'SensorNotSupported' };

    const hasFace = kinds.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION);
    const biometryType = system.isAndroid ? 'Biometrics' : hasFace ? 'FaceID' : 'TouchID';
    if (canUseBiometricAuthentication()) return { available: true, biometryType };

    // iOS reports no hardware while the member refuses the app its sensor.
    const isUsable = await LocalAuthentication.hasHardwareAsync();
    return { available: false, biometryType, error: isUsable ? 'SensorNotEnrolled' : 'SensorNotAvailable' };
  },
  async authenticate(promptMessage, cancelLabel) {
    return (await LocalAuthentication.authenticateAsync({ promptMessage, cancelLabel })).success;
  },
};
