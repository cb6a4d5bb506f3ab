/*
 * Holds a draft of two dependent filters for a provider's affiliations, the type and the specialty
 * within it. Both start from the route params, and the options are built from the grouped
 * affiliations. Applying sends them back as params to the information screen; until then that
 * screen knows nothing of them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { ScrollViewHandle } from '@ui';

import { useFetchProviderAffiliations } from '../../components/ProviderAffiliations/useFetchProviderAffiliations';
import { ALL_AFFILIATIONS, ProviderInformationType } from '../../constants';
import { type ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export function useProviderAffiliationsFilter() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_AFFILIATIONS_FILTER>>();
  const { content, navigation, styles, testId } = useProviderFinderContext('providerAffiliationsFilter');
  const { groupedAffiliations } = useFetchProviderAffiliations(params.affiliationsRequest);
  const scrollViewRef = useRef<ScrollViewHandle>(null);
  // A missing param means no filter, and is shown as the "all" option.
  const [currentProviderTypeFilter, setCurrentProviderTypeFilter] = useState(
    params.affiliationsProviderTypeFilter ?? ALL_AFFILIATIONS,
  );
  const [currentSpecialityTypeFilter, setCurrentSpecialityTypeFilter] = useState(
    params.affiliationsSpecialityTypeFilter ?? ALL_AFFILIATIONS,
  );
  // False at first, so that only a choice made by the user scrolls the screen.
  const [shouldScrollToSpeciality, setShouldScrollToSpeciality] = useState(false);

  // A type that matches no group, as "all" does when no group bears that code, yields no
  // taxonomies. The specialty options are then empty too, without even an "all" entry, and the
  // screen leaves the second radio group out.
  const taxonomies =
    groupedAffiliations.find(({ providerTypeCode }) => providerTypeCode === currentProviderTypeFilter)?.taxonomies ??
    [];

  return {
    affiliationsFilterOptions: [
      { code: ALL_AFFILIATIONS, name: content.allTypes },
      ...groupedAffiliations.map(({ providerType, providerTypeCode }) => ({
        code: providerTypeCode,
        name: providerType,
      })),
    ],
    content,
    currentProviderTypeFilter,
    currentSpecialityTypeFilter,
    // All three updates are batched into one render, so the new type is not drawn with a specialty
    // of the old one.
    handleProviderTypeChange(code: string) {
      setCurrentProviderTypeFilter(code);
      // Each type has specialties of its own.
      setCurrentSpecialityTypeFilter(ALL_AFFILIATIONS);
      // The scroll has to wait for layout, since the position of the new group is not known here.
      setShouldScrollToSpeciality(true);
    },
    // Goes back to the information screen in the stack. `merge` keeps its other params, such as a
    // sort order, which these three would otherwise replace.
    onApplyPress: () =>
      navigation.popTo(
        Screen.PROVIDER_INFORMATION,
        {
          affiliationsProviderTypeFilter: currentProviderTypeFilter,
          affiliationsSpecialityTypeFilter: currentSpecialityTypeFilter,
          informationType: ProviderInformationType.AFFILIATIONS,
        },
        { merge: true },
      ),
    scrollViewRef,
    setCurrentSpecialityTypeFilter,
    setShouldScrollToSpeciality,
    shouldScrollToSpeciality,
    specialitiesFilterOptions:
      taxonomies.length > 0 ? [{ code: ALL_AFFILIATIONS, name: content.allSpecialties }, ...taxonomies] : [],
    styles,
    testId,
  };
}
