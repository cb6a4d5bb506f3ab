/*
 * Gathers the state behind the head of household's screen: the list's progress, the add form's
 * visibility and the last outcome of adding someone. The list receives the status setters, so a
 * switch it starts comes back here as isSwitching and is passed on to the interstitial. Outcomes
 * are shown on this screen instead of leading to the dashboard.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { FamilyAccounts } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';
import { consoleLog } from '@core/utils';

import { type InterstitialParamList, Screen } from '../../contract';
import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { type AddFamilyMemberOutcome, getOutcomeAlert } from '../../hooks/useAddFamilyMemberAlert';
import { useHouseholdStatus } from '../../hooks/useHouseholdStatus';
import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';

export function useHeadOfHouseHold() {
  const { content, getService, theme } = useFamilyAccountsContext();
  const { onNextOrDismiss, setIsBusy } = use(InterstitialContext);
  const navigation = useNavigation<NavigationProp<InterstitialParamList>>();
  const status = useHouseholdStatus();
  const [isAdding, setIsAdding] = useState(false);
  const [outcome, setOutcome] = useState<AddFamilyMemberOutcome>();
  useAnalyticsOnFocus({ tag: FAMILY_ACCOUNTS_ANALYTICS.STATES.HOUSEHOLD });

  // Seeing the news is acknowledging it, however the screen is left.
  const acknowledge = useEffectEvent(() => {
    const type = FamilyAccounts.AcknowledgementType.FAMILY_LINK_INTERSTITIAL;
    getService().updateAcknowledgement({ isAcknowledged: true, type }).catch(consoleLog.warn);
  });
  // The effect event reads the current getService without being a dependency, so the empty list
  // holds and a new render does not acknowledge again.
  useEffect(() => acknowledge(), []);

  const { isSwitching } = status;
  // Only a switch makes the interstitial busy; a refresh does not. The cleanup releases it even if
  // the screen goes away during a switch.
  useEffect(() => {
    setIsBusy(isSwitching);
    return () => setIsBusy(false);
  }, [isSwitching, setIsBusy]);

  return {
    accounts: {
      ...status,
      onAddPress: () => setIsAdding(true),
      // Shares its key with the invitation and the contact page, so each of them ends the same
      // interstitial step.
      onCancel: () => onNextOrDismiss(InterstitialScreenKeys.FAMILY_ACCOUNTS_INTERSTITIAL),
    },
    content: content.interstitial.headOfHousehold,
    form: {
      onAddFamilyMember: setOutcome,
      onCancel: () => setIsAdding(false),
      onContactUs: () => navigation.navigate(Screen.CONTACT_US),
      visible: isAdding,
    },
    outcomeAlert: outcome && { ...getOutcomeAlert(outcome, content), onDismiss: () => setOutcome(undefined) },
    theme,
  };
}
