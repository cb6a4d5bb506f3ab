import type { Unsubscribe } from '../emitter';

export interface SystemLinks {
  /** Hands the address to the system unchecked: features go through core's safety function. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  openAppSettings(): Promise<void>;
  /** The system page on which a fingerprint, face or passcode is set up. */
  openBiometricSettings(): Promise<void>;
  /** The link that launched the app. */
  getInitialUrl(): Promise<string | undefined>;
  onUrl(listener: (url: string) => void): Unsubscribe;
}
