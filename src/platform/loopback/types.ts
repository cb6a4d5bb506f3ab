export interface LoopbackListener {
  close(): void;
  /** Where this phone, and nothing else, can reach the app. */
  port: number;
}

/** Waits for one connection to the app from this phone itself, such as a web page that sends the member back. */
export type ListenOnLoopback = (onClient: () => void) => Promise<LoopbackListener>;
