import { permissions, type PermissionStatus } from '@platform/permissions';

import { consoleLog } from '../utils/consoleLog';

export enum PermissionCategories {
  CAMERA = 'camera',
  FILES = 'files',
  LOCATION = 'location',
  NOTIFICATION = 'notifications',
}

/** Asks the member where the system requires it. A prompt that fails counts as a refusal. */
export async function requestAccessPermission(category: PermissionCategories): Promise<boolean> {
  try {
    return (await permissions.request(category)) === 'granted';
  } catch (error) {
    consoleLog.warn(`Could not ask for the ${category} permission`, error);
    return false;
  }
}

/** The status, without asking. Only "granted" allows access. */
export function checkPermission(category: PermissionCategories): Promise<PermissionStatus> {
  return permissions.check(category);
}
