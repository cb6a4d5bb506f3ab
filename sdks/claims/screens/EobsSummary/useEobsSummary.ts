/*
 * Supplies the statements screen with its list, tab state, texts and tracking tags, all depending
 * on the route name. The route picks the card type to request; the loaded statements are then
 * narrowed to the current tab and last passed through `useRefinedList` for filter, sorting and
 * search. Tabs exist only on the medical screen with the monthly feature on.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { useRefinedList } from '@core/hooks';
import { Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { createSorters, getDateFilters } from '../../components/List/refinement';
import { CLAIMS_TAGS, ClaimsFeatures, type ClaimsParamList, type Eob, Screen } from '../../contract';
import { type EobListScreen, eobScreenToEobCardTypeMap, getEobSummaryRequest } from '../EobLanding/eobCards';

const { ACTIONS } = CLAIMS_TAGS;

export enum EobTabsType {
  MONTHLY = 'MONTHLY_EOB',
  TRANSACTIONAL = 'TRANSACTIONAL',
}

export const getEobDate = ({ date }: Eob) => date;
/**
 * Line breaks keep the numbers apart in the search text: claims 12 and 34 don't read as 1234.
 */
const getClaimNumbers = ({ claims }: Eob) => claims.map(({ id }) => id).join('\n');

/**
 * Rejects the opposite level instead of requiring the matching one. A statement without a level
 * counts as transactional, so it passes on that tab and fails on the monthly one; a level that is
 * neither of the two would pass on both.
 */
function belongsToTab({ levelType = Claims.LevelType.TRANSACTIONAL }: Eob, tabType: EobTabsType) {
  return levelType !== (tabType === EobTabsType.MONTHLY ? Claims.LevelType.TRANSACTIONAL : Claims.LevelType.MONTHLY);
}

export function useEobsSummary() {
  const { claimsService, content, features, styles } = useClaimsContextOnly();
  const { name } = useRoute<RouteProp<ClaimsParamList, EobListScreen>>();
  const [readSummary] = useAsyncResource(
    claimsService.getEobSummary,
    getEobSummaryRequest(eobScreenToEobCardTypeMap[name]),
  );
  const [tabType, setTabType] = useState(EobTabsType.TRANSACTIONAL);
  const { eobs } = readSummary();

  const isMedical = name === Screen.EOB_MEDICAL;
  const hasTabs = isMedical && features.isEnabled(ClaimsFeatures.EOB_MEDICAL_MONTHLY);
  const isMonthly = tabType === EobTabsType.MONTHLY;
  // Without tabs the loaded array goes through unfiltered, so monthly statements aren't hidden
  // where no tab could reveal them.
  const eobsOfTab = useMemo(
    () => (hasTabs ? eobs.filter((eob) => belongsToTab(eob, tabType)) : eobs),
    [eobs, hasTabs, tabType],
  );
  // Memoised so that the filter and sorters keep their identity until the content or features
  // change, not on every render.
  const groups = useMemo(
    () => ({
      filters: [getDateFilters({ content, features }, getEobDate, Claims.ClaimsFilterByDateOption.LAST_24_MONTHS)],
      sorters: createSorters(content.eobsRefine, getEobDate),
    }),
    [content, features],
  );

  return {
    content: content.eobsSummaryScreen,
    hasTabs,
    isMedical,
    isMonthly,
    list: useRefinedList(eobsOfTab, { ...groups, getSearchText: getClaimNumbers }),
    onPressTab: setTabType,
    styles: styles.eobsSummary,
    tags: {
      close: ACTIONS.EOB_FILTER_CLOSE_ICON[name],
      open: isMonthly ? ACTIONS.EOB_CENTER_MONTHLY_EOB_FILTER_LINK : ACTIONS.EOB_FILTER_LINK[name],
      search: ACTIONS.EOB_SEARCH_ICON[name],
    },
  };
}
