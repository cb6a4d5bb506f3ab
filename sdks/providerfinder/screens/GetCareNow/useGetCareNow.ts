import { useState } from 'react';

import { callPhoneNumber } from '@core/device';
import { ProviderFinder } from '@core/models';

import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useProviderFinderContext } from '../../ProviderFinderContext';

const { GetCareOptionId } = ProviderFinder;

/** From the quickest and cheapest on. */
const ORDER = [
  GetCareOptionId.TALK_TO_NURSE,
  GetCareOptionId.VIRTUAL_CARE,
  GetCareOptionId.RETAIL_HEALTH_CLINIC,
  GetCareOptionId.URGENT_CARE_CENTER,
  GetCareOptionId.EMERGENCY_ROOM,
];

export function useGetCareNow() {
  const { content, getIconNode, styles, testId } = useProviderFinderContext('getCareNow');
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const [showFootNote, setShowFootNote] = useState(false);

  return {
    content,
    getIconNode,
    onFootNoteToggle: () => setShowFootNote(!showFootNote),
    options: ORDER.map((careOption) => ({
      ...content.options[careOption],
      id: careOption,
      onPress() {
        if (careOption === GetCareOptionId.TALK_TO_NURSE) callPhoneNumber(content.nurseLine);
        else navigateToSearchResults(SearchResultsNavigationType.GET_CARE_NOW, { careOption });
      },
    })),
    showFootNote,
    styles,
    testId,
  };
}
