import { recordCall } from '../recorder';
import type { Pinning, PinningOptions } from './types';

/** Refuses what iOS refuses. Android bears more. */
function refuseUnusable(options: PinningOptions): void {
  const hosts = Object.entries(options);
  if (hosts.length === 0) throw new Error('There is nothing to pin');
  for (const [host, { publicKeyHashes }] of hosts) {
    if (!/^[a-z\d-]+(\.[a-z\d-]+)+$/i.test(host)) throw new Error(`${host} is no domain`);
    if (new Set(publicKeyHashes).size < 2) throw new Error(`${host} has no backup pin`);
    if (publicKeyHashes.some((hash) => atob(hash).length !== 32))
      throw new Error(`${host} has a pin of a wrong length`);
  }
}

// A browser checks certificates itself and gives a page no say.
export const pinning: Pinning = {
  async initialize(options) {
    refuseUnusable(options);
    recordCall('pinning', 'initialize', options);
  },
  disable: async () => recordCall('pinning', 'disable'),
  onFailure: () => () => {},
};
