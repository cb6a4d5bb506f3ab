import { Buffer } from 'node:buffer';

import type { System } from '../system';
import { answering } from './answers';

type Pins = Record<string, { publicKeyHashes: string[] }>;

/** The certificates of the hosts, by the hash of their public key. All have the same. */
export const SERVER_KEY = `${'S'.repeat(43)}=`;

const KEY_LENGTH = 32;

/** Refuses a table as iOS does, and then the hosts that the table doesn't know by their key. */
export class Pinning {
  private pins: Pins = {};

  constructor(private readonly system: System) {}

  readonly module = answering({
    disable: async () => void (this.pins = {}),
    initialize: async (pins: Pins) => {
      const hosts = Object.values(pins);
      const isUsable = ({ publicKeyHashes: hashes }: Pins[string]) =>
        new Set(hashes).size > 1 && hashes.every((hash) => Buffer.from(hash, 'base64').length === KEY_LENGTH);
      if (hosts.length === 0 || !hosts.every(isUsable)) throw new Error('The table of pins is refused');
      this.pins = pins;
    },
  });

  /** Rejects once the connection would have been made. */
  async check(host: string): Promise<void> {
    if (this.pins[host]?.publicKeyHashes.includes(SERVER_KEY) ?? true) return;
    this.system.emit('pinning-error', { serverHostname: host });
    throw new Error(`The certificate of ${host} is refused`);
  }
}
