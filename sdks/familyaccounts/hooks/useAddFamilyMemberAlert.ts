/*
 * Turns the result of adding a family member into a page alert. getOutcomeAlert is a plain
 * function over the content, so a screen can also show the alert itself, as useHeadOfHouseHold
 * does. The hook queues the alert first and then links to the dashboard.
 */
import { AppUrl, type FamilyAccounts } from '@core/models';
import { usePageAlert } from '@ui';

import type { FamilyAccountsContent } from '../content';
import { useFamilyAccountsContext } from '../FamilyAccountsContext';

export interface AddFamilyMemberOutcome {
  actionType: FamilyAccounts.DependentActionStatus;
  apiStatus: 'error' | 'success';
  hasFamilyAccountsUpdated?: boolean;
}

export function getOutcomeAlert({ actionType, apiStatus }: AddFamilyMemberOutcome, content: FamilyAccountsContent) {
  const { addFamilyMemberBannerInfo, titles } = content.manageAccounts.addFamilyMember;
  // The body follows the action type alone, but the title needs both fields: 'unsettled' with
  // 'error' takes titles.unsettled, while 'unableToAdd' covers the other errors.
  const succeeded = actionType === 'approved' ? titles.approved : titles.pending;
  const failed = actionType === 'unsettled' ? titles.unsettled : titles.unableToAdd;
  return {
    body: addFamilyMemberBannerInfo[actionType],
    testID: `addFamilyMemberAlert.${actionType}`,
    title: apiStatus === 'success' ? succeeded : failed,
    type: apiStatus,
  };
}

/** Reports the outcome of adding a family member on the home screen. */
export function useAddFamilyMemberAlert() {
  const { content, navigationHandler } = useFamilyAccountsContext();
  const { addAlert } = usePageAlert();

  function onAddFamilyMember(outcome: AddFamilyMemberOutcome) {
    addAlert({ ...getOutcomeAlert(outcome, content), about: 'addFamilyMember' });
    navigationHandler.linkTo({ action: AppUrl.DASHBOARD });
  }

  return { onAddFamilyMember };
}
