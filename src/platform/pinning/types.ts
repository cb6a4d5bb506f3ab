import type { Unsubscribe } from '../emitter';

/** By host name: the base64 SHA-256 hashes of the public keys that the host may present. */
export type PinningOptions = Record<string, { publicKeyHashes: string[] }>;

export interface Pinning {
  /** Replaces the whole configuration. */
  initialize(options: PinningOptions): Promise<void>;
  disable(): Promise<void>;
  onFailure(listener: (hostname: string) => void): Unsubscribe;
}
