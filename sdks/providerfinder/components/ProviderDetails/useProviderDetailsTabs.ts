/*
 * Decides which tabs the provider details have and keeps track of the selected one. Overview and
 * more details are always there, and the cost estimate joins them only if hasCostEstimate allows
 * it. Selecting a tab reports its tag and then changes the state.
 */
import { useState } from 'react';

import { ProviderFinder } from '@core/models';

import { useIsProcedureSearchEnabled } from '../../hooks/useIsProcedureSearchEnabled';
import type { ProviderDetailsParams } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getProviderDetailsType, ProviderDetailsType } from '../../utils/providerDetailsType';

export enum DetailsTab {
  OVERVIEW = 'OVERVIEW',
  MORE_DETAILS = 'MORE_DETAILS',
  COST_ESTIMATE = 'COST_ESTIMATE',
}

const { ACTIONS } = PROVIDER_FINDER_TAGS;
/**
 * Virtual providers and pharmacies are not among these, so a procedure code alone brings them no
 * cost tab.
 */
const PRICED = [ProviderDetailsType.DOCTOR, ProviderDetailsType.FACILITY];

/** Costs are only known of some providers, and for a procedure that was searched for. */
export function hasCostEstimate(
  { costEstimateInfo, provider, searchScenario }: ProviderDetailsParams,
  details: ProviderDetails,
  isProcedureSearchEnabled: boolean,
): boolean {
  // Read from the provider in the params, not from the loaded details, and checked first, so it
  // overrules even showPricingTab.
  if (provider.isRecordFromSPFI === true) return false;
  // Here the visibility rule decides alone. A missing rule counts as false, and the procedure code
  // is not looked at.
  if (isProcedureSearchEnabled && searchScenario === ProviderFinder.SearchScenario.PROCEDURE_V1) {
    return details.visibilityRules?.showPricingTab === true;
  }
  return Boolean(costEstimateInfo?.procedureCode) && PRICED.includes(getProviderDetailsType(details));
}

export function useProviderDetailsTabs(params: ProviderDetailsParams, details: ProviderDetails) {
  const { content, metrics } = useProviderFinderContext('providerDetails');
  const [currentTab, setCurrentTab] = useState(DetailsTab.OVERVIEW);
  // The hook is called in the argument list, before any condition, and so runs on each render.
  const showsCosts = hasCostEstimate(params, details, useIsProcedureSearchEnabled());

  const toTab = (tab: DetailsTab, label: string, testID: string, tag: string) => ({
    label,
    onTabSelect() {
      metrics.trackAction(tag);
      setCurrentTab(tab);
    },
    testID,
  });
  return {
    currentTab,
    tabs: [
      toTab(DetailsTab.OVERVIEW, content.overviewTab, 'overviewTab', ACTIONS.PROVIDER_DETAILS_OVERVIEW_TAB),
      toTab(
        DetailsTab.MORE_DETAILS,
        content.moreDetailsTab,
        'moreDetailsTab',
        ACTIONS.PROVIDER_DETAILS_MORE_DETAILS_TAB,
      ),
      ...(showsCosts
        ? [
            toTab(
              DetailsTab.COST_ESTIMATE,
              content.costEstimateTab,
              'costEstimateTab',
              ACTIONS.PROVIDER_DETAILS_COST_ESTIMATE_TAB,
            ),
          ]
        : []),
    ],
  };
}
