/*
 * Drives the header above the search results: it opens and closes the refine drawer, records the
 * matching analytics, and tells the view whether treatments can link to care search. Filters
 * applied in the drawer pass straight through to the caller.
 */
import { useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures } from '../../contract';
import type { SummaryFilter } from './filters';

const { ACTIONS, STATES } = BENEFITS_TAGS;

export function useBenefitsNlpSummaryHeader(onFiltersUpdate: (groups: SummaryFilter[]) => void) {
  const { content, features, getIconNode, metrics, navigationHandler, styles } = useBenefitsContextOnly();
  const [showRefineBenefits, setShowRefineBenefits] = useState(false);
  useAnalyticsOnFocus({ tag: STATES.SEARCH_RESULTS });

  function onFilterBenefitsPress() {
    metrics.trackAction(ACTIONS.BENEFITS_SEARCH_RESULTS_FILTER_LINK);
    metrics.trackState(STATES.FILTER_BY_MODAL);
    setShowRefineBenefits(true);
  }

  function onRefineBenefitsDrawerClose() {
    metrics.trackAction(ACTIONS.BENEFITS_SEARCH_FILTER_BY_CLOSE);
    setShowRefineBenefits(false);
  }

  // Closes the drawer directly instead of through onRefineBenefitsDrawerClose, so applying filters
  // does not record the close action.
  function handleFiltersUpdate(groups: SummaryFilter[]) {
    onFiltersUpdate(groups);
    setShowRefineBenefits(false);
  }

  // The treatment link needs both the feature switched on and a host that can open the care
  // search.
  return {
    content: content.benefitNlpSearch,
    getIconNode,
    handleFiltersUpdate,
    isReroRaroTreatmentsEnabled:
      features.isEnabled(BenefitsFeatures.BENEFIT_NATURAL_SEARCH_FIND_CARE_LINK) &&
      navigationHandler.canLinkTo(AppUrl.FIND_CARE_SEARCH),
    onFilterBenefitsPress,
    onRefineBenefitsDrawerClose,
    showRefineBenefits,
    styles,
  };
}
