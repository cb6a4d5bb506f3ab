import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { matchesSearch } from '@core/format';

import { FilterAffiliationType } from '../../constants';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useFilterGroups } from '../SearchFilters/useMoreSearchFilters';

const { Group, Hospital, YourMedicalGroup } = FilterAffiliationType;

export function useViewAllSearchFilters() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.VIEW_ALL_FILTERS>>();
  const { content, getIconNode, navigation, state } = useProviderFinderContext('viewAllSearchFilters');
  const { groups, openGroup } = useFilterGroups();
  const { hasHealthSystem } = useValidatePlanEligibility();
  const [searchInput, setSearchInput] = useState('');
  const isFound = (title: string) => matchesSearch(title, searchInput);
  const medicalGroup = hasHealthSystem ? content.yourHealthSystem : content.yourMedicalGroup;
  const noPreferenceSearchForPrimeGroupProviders = state.otherSearchFilters?.[YourMedicalGroup]?.id === '';

  return {
    content,
    filtersToShow: groups.filter(({ title }) => isFound(title)),
    getIconNode,
    medicalGroup,
    onAffiliationPress: (filterType: FilterAffiliationType) =>
      navigation.navigate(Screen.AFFILIATION_FILTER, { ...params, filterType }),
    onPrimeGroupFilterPress: () => navigation.navigate(Screen.PRIME_GROUP_FILTER, params),
    openGroup,
    searchInput,
    setSearchInput,
    showGroupAffiliations: isFound(content[Group]),
    showHospitalAffiliations: isFound(content[Hospital]),
    showMedicalGroup: (params.isPrimeGroupSearch || noPreferenceSearchForPrimeGroupProviders) && isFound(medicalGroup),
  };
}
