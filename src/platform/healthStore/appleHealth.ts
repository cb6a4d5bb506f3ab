import { isHealthDataAvailableAsync, requestAuthorization } from '@kingstinct/react-native-healthkit';
import { Linking } from 'react-native';

import { type HealthStore, healthDataTypes } from './types';

export const appleHealth: HealthStore = {
  isAvailable: isHealthDataAvailableAsync,
  async requestAccess() {
    const isAnswered = await requestAuthorization({
      toRead: [
        'HKQuantityTypeIdentifierDietaryEnergyConsumed',
        'HKCategoryTypeIdentifierSleepAnalysis',
        'HKQuantityTypeIdentifierStepCount',
        'HKQuantityTypeIdentifierBodyMass',
      ],
    });
    // Apple never tells what the member allowed: a type that is withheld looks like one without data.
    return isAnswered ? healthDataTypes : [];
  },
  async openSettings() {
    await Linking.openURL('x-apple-health://');
  },
};
