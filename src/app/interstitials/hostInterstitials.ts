import { CoreFeatures } from '@core/features';
import { InterstitialScreenKeys } from '@core/navigation';

import type { Interstitial } from '../features/types';
import { useTavrinContext } from '../state';
import { LerdInterstitial } from './Lerd/LerdInterstitial';
import { OrganDonorRegistryInterstitial } from './OrganDonorRegistry/OrganDonorRegistryInterstitial';

const useIsEnabled = (feature: CoreFeatures) => useTavrinContext().businessContext.enabledFeatures.has(feature);

/** The back end sends the flag at the first login after registration, where the state requires the question. */
export const organDonorRegistryInterstitial: Interstitial = {
  key: InterstitialScreenKeys.ORGAN_DONOR_REGISTRY_INTERSTITIAL,
  useIsDue: () => useIsEnabled(CoreFeatures.ORGAN_DONOR_REGISTRY),
  getComponent: () => OrganDonorRegistryInterstitial,
};

/** The back end sends the flag while the profile lacks the member's language, ethnicity, race and disability. */
export const lerdInterstitial: Interstitial = {
  key: InterstitialScreenKeys.LERD_INTERSTITIAL,
  useIsDue: () => useIsEnabled(CoreFeatures.LERD_POPUP),
  getComponent: () => LerdInterstitial,
};
