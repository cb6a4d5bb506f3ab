import { PageAlert, ScrollView, Text } from '@ui';

import { AddFamilyAccounts } from '../../components/AddFamilyAccounts/AddFamilyAccounts';
import { AddFamilyMemberDrawer } from '../../components/AddFamilyMember/AddFamilyMemberDrawer';
import { headOfHouseHoldStyles } from './headOfHouseHoldStyles';
import { useHeadOfHouseHold } from './useHeadOfHouseHold';

/** Tells a head of household who is in the family, and lets them choose the account to start in. */
export function HeadOfHouseHold() {
  const { accounts, content, form, outcomeAlert, theme } = useHeadOfHouseHold();

  return (
    <>
      <ScrollView
        pinned={outcomeAlert && <PageAlert {...outcomeAlert} />}
        testID="interstitialScreens.familyLink.headOfHousehold"
      >
        <Text h1 role="heading">
          {content.title}
        </Text>
        <Text style={headOfHouseHoldStyles(theme).headOfHouseholdInfoText}>{content.description}</Text>
        <AddFamilyAccounts {...accounts} />
      </ScrollView>
      <AddFamilyMemberDrawer {...form} />
    </>
  );
}
