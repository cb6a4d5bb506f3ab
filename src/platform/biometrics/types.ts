export interface SensorStatus {
  available: boolean;
  error?: 'SensorNotSupported' | 'SensorNotEnrolled' | 'SensorNotAvailable';
  biometryType?: 'FaceID' | 'TouchID' | 'Biometrics';
}

export interface Biometrics {
  getSensorStatus(): Promise<SensorStatus>;
  /** False when the member cancels or is not recognized. Secrets belong behind the keychain's `biometricPrompt`. */
  authenticate(prompt: string, cancelLabel?: string): Promise<boolean>;
}
