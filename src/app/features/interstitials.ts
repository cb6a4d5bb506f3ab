import { lerdInterstitial, organDonorRegistryInterstitial } from '../interstitials/hostInterstitials';
import { familyAccountsInterstitial } from './familyaccounts/familyAccountsInterstitial';
import { biometricInterstitial } from './profile/biometricLogin';
import type { Interstitial } from './types';

/** The full-screen steps after login. Those that are due show one after another, in this order. */
export const interstitials: Interstitial[] = [
  organDonorRegistryInterstitial,
  // One line for each feature.
  familyAccountsInterstitial,
  biometricInterstitial,
  lerdInterstitial,
];
