import type { Environment } from '@core/models';
import { getOrigin } from '@core/safety';
import { deepmerge } from '@core/utils';
import { randomBytes, toBase64 } from '@platform/crypto';
import { pinning, type PinningOptions } from '@platform/pinning';
import { settings } from '@platform/settings';

import { coldServiceConfig } from './config/environments';

/** Pins as remote configuration writes them: a URL to its list of "sha256/…" pins. */
type PinsByUrl = Record<string, string[]>;

let remoteCerts: PinningOptions = {};
let stopWatchingFailures: (() => void) | undefined;
const failedHosts = new Set<string>();

/** A refused certificate looks like any dropped connection; this tells them apart in the log. */
export function hasPinningFailed(url: string): boolean {
  return Array.from(failedHosts).some((host) => getOrigin(url) === `https://${host}`);
}

export function firebaseCertsToPinningOptions(remotePins: PinsByUrl): PinningOptions {
  return Object.fromEntries(
    Object.entries(remotePins).map(([url, pins]) => [
      url.replace(/^https:\/\//, '').replace(/\/$/, ''),
      { publicKeyHashes: pins.map((pin) => pin.replace('sha256/', '')) },
    ]),
  );
}

export function setRemoteCerts(options: PinningOptions): void {
  remoteCerts = options;
}

// iOS refuses a host without a backup pin; a random one satisfies it and matches no key.
function withBackupPins(pins: string[]): string[] {
  if (new Set(pins).size >= 2) return pins;
  return [...pins, toBase64(randomBytes(32)), toBase64(randomBytes(32))];
}

export async function setUpPinning(environment: Environment): Promise<void> {
  if (coldServiceConfig[environment].sslPinningDisabled) return pinning.disable();
  stopWatchingFailures?.();
  stopWatchingFailures = pinning.onFailure((host) => failedHosts.add(host));
  const certs = firebaseCertsToPinningOptions(settings.certificatePins);
  const hosts = Object.entries<PinningOptions[string]>(deepmerge(certs, remoteCerts));
  return pinning.initialize(
    Object.fromEntries(hosts.map(([host, pins]) => [host, { publicKeyHashes: withBackupPins(pins.publicKeyHashes) }])),
  );
}
