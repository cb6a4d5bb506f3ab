import {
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

export const healthConnect: HealthStore = {
  isAvailable: async () => (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE,
  async requestAccess() {
    await initialize();
    const asked = healthDataTypes.map((type) => ({ accessType: 'read' as const, recordType: RECORDS[type] }));
    const granted = new Set<string>((await requestPermission(asked)).map(({ recordType }) => recordType));
    return healthDataTypes.filter((type) => granted.has(RECORDS[type]));
  },
  openSettings: async () => openHealthConnectSettings(),
};
