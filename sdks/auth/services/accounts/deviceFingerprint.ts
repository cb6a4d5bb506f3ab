import type { SecureStorage } from '@core/host';
import { consoleLog } from '@core/utils';

const keyOf = (username: string) => `device_fingerprint_${username.toUpperCase()}`;

/** The token by which the back end remembers this device. A login goes on without one. */
export async function getDeviceFingerprint(
  username: string,
  secureStorage: SecureStorage,
): Promise<string | undefined> {
  const fingerprint = await secureStorage.getSecureData(keyOf(username)).catch(() => undefined);
  return typeof fingerprint === 'string' ? fingerprint : undefined;
}

export function setDeviceFingerprint(username: string, fingerprint: string, secureStorage: SecureStorage): void {
  secureStorage
    .setSecureData(keyOf(username), fingerprint)
    .catch((error: unknown) => consoleLog.warn('Could not store the device fingerprint', error));
}
