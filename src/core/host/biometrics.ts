/** Why biometric login is unavailable. */
export const BiometricError = {
  SensorNotAvailable: 'SensorNotAvailable',
  SensorNotEnrolled: 'SensorNotEnrolled',
  SensorNotSupported: 'SensorNotSupported',
} as const;
export type BiometricError = keyof typeof BiometricError;

/** `Biometrics` is the generic kind, for a phone that doesn't tell. */
export const BiometryType = { Biometrics: 'Biometrics', FaceID: 'FaceID', TouchID: 'TouchID' } as const;
export type BiometryType = keyof typeof BiometryType;
