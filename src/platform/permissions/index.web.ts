/*
 * Answers permission questions in a browser, where the simulated device can block any of them and
 * location otherwise follows the browser's real state. Notifications are undetermined until a
 * first request, which is noted in a store.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import { openStore } from '../storage';
import type { Permissions, PermissionStatus } from './types';

const asked = openStore('permissions');
const LOCATION_STATUS = { granted: 'granted', prompt: 'undetermined', denied: 'blocked' } as const;

/**
 * Asking for a position is what brings up the browser's prompt. Only a refusal gives 'blocked'; a
 * timeout or a missing fix still counts as granted.
 */
const requestLocation = () =>
  new Promise<PermissionStatus>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(error.code === error.PERMISSION_DENIED ? 'blocked' : 'granted'),
      { timeout: 1000, maximumAge: Infinity },
    ),
  );

// The browser asks for the camera itself when a preview starts, and its file chooser needs no permission.
export const permissions: Permissions = {
  async check(permission) {
    if (simulatedDevice().deniedPermissions.includes(permission)) return 'blocked';
    if (permission === 'location') {
      return LOCATION_STATUS[(await navigator.permissions.query({ name: 'geolocation' })).state];
    }
    return permission === 'notifications' && !asked.get(permission) ? 'undetermined' : 'granted';
  },
  async request(permission) {
    // Has to come before the check: it moves notifications from 'undetermined' to 'granted', which
    // leaves location as the only one that can reach requestLocation.
    asked.set(permission, 'true');
    const status = await permissions.check(permission);
    return status === 'undetermined' ? requestLocation() : status;
  },
};
