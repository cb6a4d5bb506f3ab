import { FamilyAccounts, VisitType } from '@core/models';

import { useFamilyAccountsContext, useHasEverSwitched } from '../FamilyAccountsContext';
import { dependentsOf, isDependent } from '../utils/household';

/** A dependant sees an open invitation. A head of household sees the family at the first visit, and when it changed. */
export function useIsFamilyInterstitialDue(): boolean {
  const { familyAccountDetails, memberContext } = useFamilyAccountsContext();
  const memberInfo = familyAccountDetails?.memberInfo;
  if (useHasEverSwitched()) return false;
  if (isDependent(memberInfo)) return memberInfo.accessStatus === FamilyAccounts.AccessStatus.PENDING;

  const atLogin = dependentsOf(memberContext.profile?.familyAccountDetails?.memberInfo);
  const isFirstVisit = memberContext.visitType === VisitType.FIRST_LOGIN;
  return atLogin.some(({ hasChangedStatus }) => isFirstVisit || hasChangedStatus);
}
