/*
 * Chooses the interstitial's screen by the member's role in the shared household. A head of
 * household gets the family list, and any other member gets the invitation together with the
 * reminder callback.
 */
import { StyleSheet, View } from 'react-native';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { isHeadOfHousehold } from '../../utils/household';
import { Dependent } from '../Dependent/Dependent';
import type { DependentProps } from '../Dependent/useDependent';
import { HeadOfHouseHold } from '../HeadOfHouseHold/HeadOfHouseHold';

export type FamilyAccountsInterstitialProps = Pick<DependentProps, 'showRemindMeLaterAlert'>;

export function FamilyAccountsInterstitial(props: FamilyAccountsInterstitialProps) {
  const memberInfo = useFamilyAccountsContext().familyAccountDetails?.memberInfo;
  // Without a household there is no role to choose by, so nothing is drawn.
  if (!memberInfo) return null;

  return (
    <View style={styles.container} testID="interstitialScreens.familyLink.container">
      {isHeadOfHousehold(memberInfo) ? <HeadOfHouseHold /> : <Dependent {...props} memberInfo={memberInfo} />}
    </View>
  );
}

const styles = StyleSheet.create({ container: { flex: 1 } });
