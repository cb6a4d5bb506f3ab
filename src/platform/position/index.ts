import { Accuracy, enableNetworkProviderAsync, getCurrentPositionAsync } from 'expo-location';

import type { GetCurrentPosition } from './types';

export const getCurrentPosition: GetCurrentPosition = async (timeoutMs) => {
  // Android asks the member to turn the location on. They may take longer than the position may.
  await enableNetworkProviderAsync();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Location request timed out')), timeoutMs);
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced })
      .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }), reject)
      .finally(() => clearTimeout(timer));
  });
};
