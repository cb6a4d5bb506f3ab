import type { Coordinates } from '@core/host';
import { permissions } from '@platform/permissions';
import { getCurrentPosition } from '@platform/position';

const DEFAULT_TIMEOUT = 9000;

async function requestLocationPermission(): Promise<boolean> {
  return (await permissions.check('location')) === 'granted' || (await permissions.request('location')) === 'granted';
}

/** Anything but a number counts as no time limit given, so the function can be handed out as a callback. */
export async function getGeolocation(timeout?: unknown): Promise<Coordinates> {
  if (!(await requestLocationPermission())) throw new Error('Permission Not Granted!');
  return getCurrentPosition(typeof timeout === 'number' ? timeout : DEFAULT_TIMEOUT);
}
