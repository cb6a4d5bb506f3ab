/*
 * Wraps the browser's callbacks for a single position in a promise, which rejects with the
 * browser's own message.
 */
import type { GetCurrentPosition } from './types';

export const getCurrentPosition: GetCurrentPosition = (timeout) =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ message }) => reject(new Error(message)),
      { timeout },
    ),
  );
