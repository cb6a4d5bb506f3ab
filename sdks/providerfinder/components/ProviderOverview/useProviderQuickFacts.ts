/*
 * Picks the short facts of a provider's overview and drops those that don't suit its type.
 * Education, gender and race are for doctors only, and languages are left out for virtual care.
 */
import { ProviderFinder } from '@core/models';

import { ProviderInformationType } from '../../constants';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';
import { getAdaAccessibilities, getGenderRace, getSpecialtyName } from '../../utils/providerFacts';
import { useInformationLinks } from '../ProviderDetails/useInformationLinks';

export function useProviderQuickFacts({ providerDetails }: { providerDetails: ProviderDetails }) {
  const context = useProviderFinderContext('providerQuickFacts');
  const { content, metrics } = context;
  const openInformation = useInformationLinks();
  // These defaults cover undefined lists, so that the index and the join below work on a provider
  // without them.
  const { education = [], languages = [], performance, providerFlags, specialty } = providerDetails;
  const type = getProviderDetailsType(providerDetails);
  const isDoctor = type === ProviderDetailsType.DOCTOR;
  // Skips the first tier: of tiers A, B and C, only the names B and C are returned. Without tiers
  // the result is an empty list.
  const [, ...otherTiers] = performance.tiers ?? [];

  // Only the first education entry is used. The languages English and Spanish become "English,
  // Spanish".
  return {
    ...context,
    accessibilities: getAdaAccessibilities(providerDetails),
    education: isDoctor ? education[0] : undefined,
    genderRace: isDoctor ? getGenderRace(providerDetails, content) : '',
    isTeshalWANetworkProvider: providerFlags?.includes(ProviderFinder.ProviderFlag.WA_TESHAL_NTWK_PROVIDER) ?? false,
    languages: type === ProviderDetailsType.VIRTUAL ? '' : languages.join(', '),
    onSpecialtyPress() {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.PROVIDER_DETAILS_SPECIALTY_LINK);
      openInformation(ProviderInformationType.SPECIALTY);
    },
    specialty: specialty && getSpecialtyName(providerDetails),
    telehealthServices: providerDetails.telehealthServices?.map(({ name }) => name) ?? [],
    tiers: otherTiers.map(({ name }) => name),
  };
}
