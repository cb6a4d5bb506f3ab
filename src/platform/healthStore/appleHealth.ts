/*
 * Answers for Apple's health store in terms of the shared list of data types. As single grants
 * cannot be read, both access calls give either the full list or nothing, depending on whether the
 * question has been settled.
 */
import {
  AuthorizationRequestStatus,
  getRequestStatusForAuthorization,
  isHealthDataAvailableAsync,
  requestAuthorization,
} from '@kingstinct/react-native-healthkit';
import { Linking } from 'react-native';

import { type HealthStore, healthDataTypes } from './types';

const ASKED = {
  toRead: [
    'HKQuantityTypeIdentifierDietaryEnergyConsumed',
    'HKCategoryTypeIdentifierSleepAnalysis',
    'HKQuantityTypeIdentifierStepCount',
    'HKQuantityTypeIdentifierBodyMass',
  ],
} as const;

// Apple never tells what the member allowed: a type that is withheld looks like one without data.
const allIf = (isAnswered: boolean) => (isAnswered ? healthDataTypes : []);

export const appleHealth: HealthStore = {
  isAvailable: isHealthDataAvailableAsync,
  // `unnecessary` means that the sheet would not come up again, so the full list is given even to
  // a member who refused every type.
  getAccess: async () =>
    allIf((await getRequestStatusForAuthorization(ASKED)) === AuthorizationRequestStatus.unnecessary),
  // The boolean tells that the request went through, not that anything was allowed.
  requestAccess: async () => allIf(await requestAuthorization(ASKED)),
  async openSettings() {
    await Linking.openURL('x-apple-health://');
  },
};
