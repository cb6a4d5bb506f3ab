/*
 * Handles the three replies to an invitation: approve, decline and remind me later. Each press is
 * tracked, then runs through one shared action that supplies the loading and error state. The
 * interstitial moves on only when the reply has gone through.
 */
import { use } from 'react';

import { useAction } from '@core/hooks';
import { FamilyAccounts } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';
import { consoleLog } from '@core/utils';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';

const { AccessStatus, AcknowledgementType } = FamilyAccounts;
const { ACTIONS } = FAMILY_ACCOUNTS_ANALYTICS;

export interface DependentProps {
  memberInfo: FamilyAccounts.DependentInfo;
  showRemindMeLaterAlert: (headOfHouseholdName: string | undefined) => void;
}

export function useDependent({ memberInfo, showRemindMeLaterAlert }: DependentProps) {
  const { content, getIconNode, getService, metrics, setFamilyAccountDetails, theme } = useFamilyAccountsContext();
  const { onNextOrDismiss } = use(InterstitialContext);
  const { headOfHouseholdName } = memberInfo;

  const acknowledge = (type: FamilyAccounts.AcknowledgementType) =>
    getService().updateAcknowledgement({ isAcknowledged: true, type });

  const answer = useAction(async (send: () => Promise<void>) => {
    // A rejection here skips the next line, so the invitation stays open for another try.
    await send();
    onNextOrDismiss(InterstitialScreenKeys.FAMILY_ACCOUNTS_INTERSTITIAL);
  });
  // Builds a press handler rather than running anything, and the tag is tracked before the
  // request, whatever its result.
  const answerWith = (tag: string, send: () => Promise<void>) => () => {
    metrics.trackAction(tag);
    void answer.run(send);
  };

  async function decide(status: FamilyAccounts.AccessStatus) {
    await getService().updateFamilyAccount({ hcid: memberInfo.healthCareId, isHeadOfHousehold: false, status });
    // Updates the shared household without another read. With accessStatus changed from PENDING to
    // APPROVED, useIsFamilyInterstitialDue no longer counts the invitation as open.
    setFamilyAccountDetails({ memberInfo: { ...memberInfo, accessStatus: status } });
    // The answer is saved by now, so a lost acknowledgement must not ask for it again.
    await acknowledge(AcknowledgementType.FAMILY_LINK_INVITATION_ACCEPT_DECLINE).catch(consoleLog.warn);
  }

  async function putOff() {
    // Unlike in decide, the acknowledgement is the whole request here, so its failure must reach
    // the action: no reminder alert is shown and the screen stays.
    await acknowledge(AcknowledgementType.FAMILY_LINK_INVITATION_REMIND_LATER);
    showRemindMeLaterAlert(headOfHouseholdName);
  }

  return {
    content: content.interstitial.dependent,
    getIconNode,
    headOfHouseholdName,
    isLoading: answer.loading,
    onApprovePress: answerWith(ACTIONS.INVITATION_APPROVE_BUTTON, () => decide(AccessStatus.APPROVED)),
    onDeclinePress: answerWith(ACTIONS.INVITATION_DECLINE_BUTTON, () => decide(AccessStatus.DENIED)),
    onDismissErrorAlert: answer.dismissError,
    onRemindMeLaterPress: answerWith(ACTIONS.INVITATION_REMIND_ME_LATER_LINK, putOff),
    showErrorAlert: answer.error !== undefined,
    theme,
  };
}
