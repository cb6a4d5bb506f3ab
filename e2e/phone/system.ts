export type OperatingSystem = 'android' | 'ios';

/** What tells a member's phone from others of its system. */
export interface Device {
  /** As the API level. */
  androidVersion: number;
  /** The changes of the system's settings that the activity bears without being started anew. */
  borneChanges: string[];
  /** The link that Android gives the started app. */
  launchUrl: string | null;
  /** The photo that the member picks, in bytes. The picker makes a smaller copy, but Android tells the size of the first. */
  photo?: { copy: number; original: number };
}

/** What the played modules need of each other. */
export interface System {
  /** Has the screen reader say something. */
  announce: (message: string) => void;
  device: Device;
  os: OperatingSystem;
  /** Sends an event to all scripts, as native modules do. */
  emit: (event: string, ...args: unknown[]) => void;
  report: (what: string, detail?: unknown) => void;
}
