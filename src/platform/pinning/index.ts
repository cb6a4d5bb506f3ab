import {
  addSslPinningErrorListener,
  disableSslPinning,
  initializeSslPinning,
  isSslPinningAvailable,
} from 'react-native-ssl-public-key-pinning';

import type { Pinning } from './types';

export type { PinningOptions } from './types';

export const pinning: Pinning = {
  // Rejects in a build without the module, rather than going on unpinned in silence.
  initialize: async (options) => initializeSslPinning(options),
  async disable() {
    if (isSslPinningAvailable()) await disableSslPinning();
  },
  onFailure(listener) {
    if (!isSslPinningAvailable()) return () => {};
    const subscription = addSslPinningErrorListener(({ serverHostname }) => listener(serverHostname));
    return () => subscription.remove();
  },
};
