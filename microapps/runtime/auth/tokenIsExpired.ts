import { hasProp } from '@core/utils';
import { fromBase64, fromUtf8Bytes } from '@platform/crypto';

// A token must last until the call that carries it has arrived.
const MARGIN = 30_000;

/** Whether a new token is due. One that does not say when it ends is left for the back end to judge. */
export function tokenIsExpired(accessToken: string): boolean {
  try {
    const claims: unknown = JSON.parse(fromUtf8Bytes(fromBase64(accessToken.split('.')[1] ?? '')));
    return hasProp(claims, 'exp') && Number(claims.exp) * 1000 - MARGIN <= Date.now();
  } catch {
    return false;
  }
}
