import { settings } from '../settings';

/** What the browser pretends about the phone. Override any of it as JSON under `simulatedDevice` in local storage. */
interface SimulatedDevice {
  os: 'android' | 'ios';
  /** Read once, at start. */
  animations: boolean;
  biometrics: 'enrolled' | 'notEnrolled' | 'none';
  /** The system's text size; read once, at start. */
  fontScale: number;
  /** Apple Health or Health Connect. */
  hasHealthStore: boolean;
  hasPasscode: boolean;
  /** A strip comes up for the focused field, where a phone has its keyboard. Read once, at start. */
  keyboard: boolean;
  screenReader: boolean;
  vpn: boolean;
  /** The micro apps then act as the web page that they can also be. Read once, at start. */
  webPage: boolean;
  deniedPermissions: string[];
  recognizedText: string[];
}

export function simulatedDevice(): SimulatedDevice {
  const overrides: Partial<SimulatedDevice> = JSON.parse(localStorage.getItem('simulatedDevice') ?? '{}');
  return {
    os: settings.browserOs,
    animations: true,
    biometrics: 'enrolled',
    fontScale: 1,
    hasHealthStore: true,
    hasPasscode: true,
    keyboard: false,
    screenReader: false,
    vpn: false,
    webPage: false,
    deniedPermissions: [],
    recognizedText: ['COVID-19 Vaccination Record Card'],
    ...overrides,
  };
}
