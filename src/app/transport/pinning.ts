import type { Environment } from '@core/models';
import { getOrigin } from '@core/safety';
import { consoleLog, deepmerge } from '@core/utils';
import { randomBytes, toBase64 } from '@platform/crypto';
import { pinning, type PinningOptions } from '@platform/pinning';
import { settings } from '@platform/settings';

import { coldServiceConfig } from './config/environments';

/** Pins as remote configuration writes them: a URL to its list of "sha256/…" pins. */
type PinsByUrl = Record<string, string[]>;

const SHA256_IN_BASE64 = /^[A-Za-z\d+/]{43}=$/;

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
  // Remote configuration never pins its own host, or it could not correct a wrong pin.
  const ownOrigin = getOrigin(settings.remoteConfigUrl ?? '');
  remoteCerts = Object.fromEntries(
    Object.entries(options).filter(([host]) => getOrigin(`https://${host}`) !== ownOrigin),
  );
}

// iOS refuses a host without a backup pin; a random one satisfies it and matches no key.
function withBackupPins(pins: string[]): string[] {
  if (new Set(pins).size >= 2) return pins;
  return [...pins, toBase64(randomBytes(32)), toBase64(randomBytes(32))];
}

/** A phone refuses the whole table for one pin that it can't read, and for a host that has none. */
function toUsableOptions(certs: PinningOptions): PinningOptions {
  const options: PinningOptions = {};
  for (const [host, { publicKeyHashes }] of Object.entries(certs)) {
    const usable = publicKeyHashes.filter((pin) => SHA256_IN_BASE64.test(pin));
    if (usable.length < publicKeyHashes.length) consoleLog.warn('Left out malformed certificate pins of', host);
    if (usable.length > 0) options[host] = { publicKeyHashes: withBackupPins(usable) };
  }
  return options;
}

/** It refuses an empty table too. */
function pin(certs: PinningOptions): Promise<void> {
  const options = toUsableOptions(certs);
  return Object.keys(options).length > 0 ? pinning.initialize(options) : pinning.disable();
}

export async function setUpPinning(environment: Environment): Promise<void> {
  if (coldServiceConfig[environment].sslPinningDisabled) return pinning.disable();
  stopWatchingFailures?.();
  stopWatchingFailures = pinning.onFailure((host) => failedHosts.add(host));
  const builtIn = firebaseCertsToPinningOptions(settings.certificatePins);
  try {
    await pin(deepmerge(builtIn, remoteCerts));
  } catch (error) {
    // Such as a host name that the system rejects. No remote value may keep the members out.
    consoleLog.warn('The remote certificate pins were refused', error);
    await pin(builtIn);
  }
}
