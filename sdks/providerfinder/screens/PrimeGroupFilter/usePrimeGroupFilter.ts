/*
 * Keeps a draft of the medical group filter as an index into the fetched groups. It starts from
 * the group in the search filters and is written back only on apply, so leaving by another way
 * changes nothing.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { ProviderFinder } from '@core/models';

import { FilterAffiliationType } from '../../constants';
import { useAffiliationFilters } from '../../hooks/useAffiliationFilters';
import { useSearchFilterToggle } from '../../hooks/useSearchFilterToggle';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { noPreference } from '../../utils/filterModel';

const { YourMedicalGroup } = FilterAffiliationType;

export function usePrimeGroupFilter() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PRIME_GROUP_FILTER>>();
  const { content, navigation, state, styles } = useProviderFinderContext('primeGroupFilter');
  const affiliationFilters = useAffiliationFilters(params, ProviderFinder.ProviderTypeCode.MEDICAL_GROUP);
  const { hasHealthSystem } = useValidatePlanEligibility();
  const { onAffiliationFilterUpdate } = useSearchFilterToggle();
  const chosen = state.otherSearchFilters?.[YourMedicalGroup]?.id;
  // Worked out once, on the first render; afterwards only the user moves it. With groups of ids 4,
  // 7 and 9 and 7 chosen, it starts at 1. A chosen id that is not among them gives -1, the same as
  // no choice.
  const [selectedIndex, setSelectedIndex] = useState(() => affiliationFilters.findIndex(({ id }) => id === chosen));

  return {
    affiliationFilters,
    content,
    /** The member's own system comes first. */
    getAffiliationPrefix: (index: number) => (index === 0 ? content.ownSystem : content.otherSystem),
    hasHealthSystem,
    onApplyButtonPress() {
      // An index of -1 reads undefined from the array, which is what turns "no preference" into
      // `noPreference` below instead of a group.
      const group = affiliationFilters[selectedIndex];
      onAffiliationFilterUpdate(
        YourMedicalGroup,
        group
          ? {
              id: group.id,
              isEligibleForHealthSystem: group.extendedProviderInfo?.isEligibleForHealthSystem,
              name: group.providerName,
            }
          : noPreference,
      );
      // Comes after the update, so the filter is already set when the previous screen is seen
      // again.
      navigation.goBack();
    },
    selectedIndex,
    setSelectedIndex,
    styles,
  };
}
