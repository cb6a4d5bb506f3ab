export interface Device {
  appVersion: string;
  buildNumber: string;
  bundleId: string;
  osName: string;
  osVersion: string;
  osBuildId: string;
  /** Android's; 0 on iOS. */
  apiLevel: number;
  manufacturer: string;
  model: string;
  isEmulator: boolean;
  /** The same for as long as the app stays installed. */
  getUniqueId(): Promise<string>;
  isPinOrFingerprintSet(): Promise<boolean>;
}
