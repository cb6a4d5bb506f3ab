import { useState } from 'react';

import { ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { useSearchParams } from '../../hooks/useSearchParams';
import { SearchResultsNavigationType, useSearchResultsNavigation } from '../../hooks/useSearchResultsNavigation';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PromotedProcedure } from '../../services/types';
import { memberCriteriaOf } from '../../utils/searchRequests';

const { ActionEventTaken, ActionEventType } = ProviderFinder;

const SHOWN_AT_FIRST = 3;

export interface ProcedureSection {
  /** All of them, with those that wait for "Show More". */
  count: number;
  data: PromotedProcedure[];
  description: string;
  eventType: ProviderFinder.ActionEventType;
  showViewMore: boolean;
  title: string;
}

export function useTunderlProcedures() {
  const { content, providerFinderService, state, styles, testId } = useProviderFinderContext('tundrelProcedures');
  const memberCriteria = memberCriteriaOf(useSearchParams());
  const { navigateToSearchResults } = useSearchResultsNavigation();
  const [viewMore, setViewMore] = useState(false);
  const [readProcedures] = useAsyncResource(providerFinderService.getPromotedProcedures, { memberCriteria });
  const { nonSuggestedProcedures = [], personalizedIndicator, suggestedProcedures = [] } = readProcedures();

  const toSection = (
    procedures: PromotedProcedure[],
    eventType: ProviderFinder.ActionEventType,
    texts: { description: string; title: string },
  ): ProcedureSection => ({
    ...texts,
    count: procedures.length,
    data: procedures.slice(0, viewMore ? undefined : SHOWN_AT_FIRST),
    eventType,
    showViewMore: procedures.length > SHOWN_AT_FIRST,
  });

  const sections = [
    toSection(suggestedProcedures, ActionEventType.SUGGESTED_PROCEDURES, content.suggested),
    toSection(nonSuggestedProcedures, ActionEventType.FREQUENT_SEARCH_PROCEDURES, content.frequent),
  ];

  return {
    content,
    filteredSections: sections.filter(({ count }) => count > 0),
    onProcedurePress(procedure: PromotedProcedure, eventType: ProviderFinder.ActionEventType) {
      const { modelId, name, rankPercentile } = procedure;
      const event = { actionId: modelId ?? name, eventType, mbrUid: state.selectedMemberUid, rankPercentile };
      providerFinderService
        .trackAction({ ...event, actionTaken: ActionEventTaken.CLICKED, personalizedIndicator })
        .catch(consoleLog.warn);
      navigateToSearchResults(SearchResultsNavigationType.PROCEDURE_LOOKUP, { procedure });
    },
    onViewMorePress: () => setViewMore(!viewMore),
    personalizedIndicator,
    styles,
    testId,
    viewMore,
  };
}
