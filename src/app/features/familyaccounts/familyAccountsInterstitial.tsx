/*
 * Supplies the family accounts step that is shown after login: a key, a hook that tells whether it
 * is due, and its component. The remind-me-later alert is spread into the navigator as props.
 */
import { InterstitialScreenKeys } from '@core/navigation';
import { FamilyAccountsInterstitialNavigator, useIsFamilyInterstitialDue } from '@sdks/familyaccounts';

import { useRemindMeLaterAlert } from '../../session/alerts/useRemindMeLaterAlert';
import type { Interstitial } from '../types';

function FamilyAccountsInterstitial() {
  return <FamilyAccountsInterstitialNavigator {...useRemindMeLaterAlert()} />;
}

export const familyAccountsInterstitial: Interstitial = {
  key: InterstitialScreenKeys.FAMILY_ACCOUNTS_INTERSTITIAL,
  // A hook, so it must run during a render, under the rules of hooks.
  useIsDue: () => useIsFamilyInterstitialDue(),
  getComponent: () => FamilyAccountsInterstitial,
};
