import { showDialog } from '../browser/dialog';
import { simulatedDevice } from '../browser/simulatedDevice';
import { system } from '../system';
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  async getSensorStatus() {
    const sensor = simulatedDevice().biometrics;
    if (sensor === 'none') return { available: false, error: 'SensorNotSupported' };
    const biometryType = system.isIOS ? 'FaceID' : 'Biometrics';
    if (sensor === 'notEnrolled') return { available: false, biometryType, error: 'SensorNotEnrolled' };
    return { available: true, biometryType };
  },
  async authenticate(prompt, cancelLabel = 'Cancel') {
    const message = 'A phone would check your fingerprint or face here.';
    return (await showDialog({ title: prompt, message, buttons: [cancelLabel, 'Authenticate'] })) === 1;
  },
};
