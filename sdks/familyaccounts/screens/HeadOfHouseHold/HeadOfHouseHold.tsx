import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';
import { FamilyAccounts } from '@core/models';
import { InterstitialContext, InterstitialScreenKeys } from '@core/navigation';
import { consoleLog } from '@core/utils';
import { PageAlert, ScrollView, Text } from '@ui';

import { AddFamilyAccounts } from '../../components/AddFamilyAccounts/AddFamilyAccounts';
import { AddFamilyMemberDrawer } from '../../components/AddFamilyMember/AddFamilyMemberDrawer';
import { type InterstitialParamList, Screen } from '../../contract';
import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { type AddFamilyMemberOutcome, getOutcomeAlert } from '../../hooks/useAddFamilyMemberAlert';
import { useHouseholdStatus } from '../../hooks/useHouseholdStatus';
import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';
import { headOfHouseHoldStyles } from './headOfHouseHoldStyles';

/** Tells a head of household who is in the family, and lets them choose the account to start in. */
export function HeadOfHouseHold() {
  const { content, getService, theme } = useFamilyAccountsContext();
  const { onNextOrDismiss } = use(InterstitialContext);
  const navigation = useNavigation<NavigationProp<InterstitialParamList>>();
  const status = useHouseholdStatus();
  const [isAdding, setIsAdding] = useState(false);
  const [outcome, setOutcome] = useState<AddFamilyMemberOutcome>();
  const { description, title } = content.interstitial.headOfHousehold;
  useAnalyticsOnFocus({ tag: FAMILY_ACCOUNTS_ANALYTICS.STATES.HOUSEHOLD });

  // Seeing the news is acknowledging it, however the screen is left.
  const acknowledge = useEffectEvent(() => {
    const type = FamilyAccounts.AcknowledgementType.FAMILY_LINK_INTERSTITIAL;
    getService().updateAcknowledgement({ isAcknowledged: true, type }).catch(consoleLog.warn);
  });
  useEffect(() => acknowledge(), []);

  return (
    <>
      {outcome && <PageAlert {...getOutcomeAlert(outcome, content)} onDismiss={() => setOutcome(undefined)} />}
      <ScrollView testID="interstitialScreens.familyLink.headOfHousehold">
        <Text h1 role="heading">
          {title}
        </Text>
        <Text style={headOfHouseHoldStyles(theme).headOfHouseholdInfoText}>{description}</Text>
        <AddFamilyAccounts
          {...status}
          onAddPress={() => setIsAdding(true)}
          onCancel={() => onNextOrDismiss(InterstitialScreenKeys.FAMILY_ACCOUNTS_INTERSTITIAL)}
        />
      </ScrollView>
      <AddFamilyMemberDrawer
        onAddFamilyMember={setOutcome}
        onCancel={() => setIsAdding(false)}
        onContactUs={() => navigation.navigate(Screen.CONTACT_US)}
        visible={isAdding}
      />
    </>
  );
}
