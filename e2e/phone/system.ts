export type OperatingSystem = 'android' | 'ios';

/** What the played modules need of each other. */
export interface System {
  os: OperatingSystem;
  /** Sends an event to all scripts, as native modules do. */
  emit: (event: string, ...args: unknown[]) => void;
  report: (what: string, detail?: unknown) => void;
}
