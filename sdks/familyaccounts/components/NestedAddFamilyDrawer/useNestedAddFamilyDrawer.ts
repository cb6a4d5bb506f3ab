import { useEffect, useEffectEvent } from 'react';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { useAddFamilyMemberAlert } from '../../hooks/useAddFamilyMemberAlert';
import { useHouseholdStatus } from '../../hooks/useHouseholdStatus';
import { hasDependents } from '../../utils/household';

export function useNestedAddFamilyDrawer(isVisible: boolean) {
  const { content, familyAccountDetails, hasSwitchedAccounts } = useFamilyAccountsContext();
  const status = useHouseholdStatus();
  const texts = content.manageAccounts.nestedAddFamilyDrawer;

  const onOpen = useEffectEvent(() => {
    status.setErrorType(undefined);
    // A dependant's session may be told of that dependant only, which would take away the way back.
    if (!hasSwitchedAccounts.dependent) status.fetchFamilyAccounts();
  });
  useEffect(() => {
    if (isVisible) onOpen();
  }, [isVisible]);

  return {
    content: texts,
    onAddFamilyMember: useAddFamilyMemberAlert().onAddFamilyMember,
    status,
    title: hasDependents(familyAccountDetails?.memberInfo)
      ? texts.switchFamilyAccountsTitle
      : texts.addFamilyAccountsTitle,
  };
}
