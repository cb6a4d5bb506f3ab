import { Accuracy, getCurrentPositionAsync } from 'expo-location';

import type { GetCurrentPosition } from './types';

export const getCurrentPosition: GetCurrentPosition = (timeoutMs) =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Location request timed out')), timeoutMs);
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced })
      .then(({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }), reject)
      .finally(() => clearTimeout(timer));
  });
