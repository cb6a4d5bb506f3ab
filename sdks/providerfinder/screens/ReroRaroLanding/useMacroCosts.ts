/*
 * Reads the benefit details of the selected member and plan and keeps those that can be shown,
 * together with the index of the current one. The whole provider finder context is handed on with
 * them, so the view needs only this hook.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getSelectedPlan } from '../../state';

/** How far the member has come toward the limits of the selected plan. */
export function useMacroCosts() {
  const context = useProviderFinderContext('macroCosts');
  const { navigationHandler, providerFinderService, state } = context;
  const { selectedMemberUid } = state;
  // The details are requested for this member, so rendering without one is an error and not an
  // empty list.
  if (!selectedMemberUid) throw new Error('selectedMemberUid is required');

  const [readDetails] = useAsyncResource(providerFinderService.getBenefitDetails, {
    contractUid: getSelectedPlan(state)?.contractUid,
    mbrUid: selectedMemberUid,
  });
  const [currentIndex, setCurrentIndex] = useState(0);
  // An entry from an external vendor passes without amounts; others need both. A remaining of 0
  // still passes, since only undefined is turned away.
  const memberBenefitDetails = readDetails().filter(
    ({ externalVendor, limit, remaining }) => externalVendor || (limit !== undefined && remaining !== undefined),
  );
  // Looks at the filtered entries only, so a name starting with IND or FAM counts as a plan only
  // if its entry can be shown.
  const startsWith = (...beginnings: string[]) =>
    memberBenefitDetails.some(({ name }) => beginnings.some((beginning) => name.startsWith(beginning)));

  return {
    ...context,
    currentIndex,
    handleChevronLeftArrowPress: () => setCurrentIndex(currentIndex - 1),
    handleChevronRightArrowPress: () => setCurrentIndex(currentIndex + 1),
    memberBenefitDetails,
    onChatPress: () => navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true } }),
    planPresent: startsWith('IND', 'FAM'),
    spendingAccPresent: startsWith('SPENDING'),
  };
}
