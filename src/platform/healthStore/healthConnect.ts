/*
 * Reads and requests Health Connect's grants, translating between the app's data types and the
 * library's record names through one table. The client is initialized before each call that
 * touches permissions.
 */
import {
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  openHealthConnectSettings,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';

import { type HealthDataType, type HealthStore, healthDataTypes } from './types';

const RECORDS = {
  nutrition: 'Nutrition',
  sleep: 'SleepSession',
  steps: 'Steps',
  weight: 'Weight',
} as const satisfies Record<HealthDataType, string>;

const isAvailable = async () => (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE;

/**
 * Goes through the app's own list, so the result keeps that order, holds no duplicates and drops
 * foreign records: grants for `Steps` and `Height` give `['steps']`.
 */
function toTypes(granted: { recordType: string }[]): HealthDataType[] {
  const readable = new Set(granted.map(({ recordType }) => recordType));
  return healthDataTypes.filter((type) => readable.has(RECORDS[type]));
}

export const healthConnect: HealthStore = {
  isAvailable,
  async getAccess() {
    // Where the SDK is not ready for use, the answer is an empty list and the client is never
    // touched.
    if (!(await isAvailable())) return [];
    await initialize();
    return toTypes(await getGrantedPermissions());
  },
  async requestAccess() {
    await initialize();
    const asked = healthDataTypes.map((type) => ({ accessType: 'read' as const, recordType: RECORDS[type] }));
    return toTypes(await requestPermission(asked));
  },
  openSettings: async () => openHealthConnectSettings(),
};
