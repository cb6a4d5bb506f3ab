import { useState } from 'react';

import { MenuItemId } from '@context/shared/menu';
import { FamilyAccounts, ID } from '@core/models';
import { TolvaFamilyAccountFeatures } from '@sdks/auth/contract';
import {
  AddFamilyMemberDrawer,
  dependentsWith,
  hasDependents,
  isHeadOfHousehold,
  NestedAddFamilyDrawer,
  useAddFamilyMemberAlert,
  useFamilyAccountsContext,
} from '@sdks/familyaccounts';

import { useTavrinContext } from '../../state';

export type FamilyAvatar = Pick<FamilyAccounts.HeadOfHouseholdInfo, 'firstName' | 'initials'>;

/** The family entries of the More menu, and the drawers that they open. An entry without an action is not offered. */
export function useFamilyMenu() {
  const { enabledFeatures } = useTavrinContext().businessContext;
  const { familyAccountDetails, hasSwitchedAccounts, memberContext } = useFamilyAccountsContext();
  const { onAddFamilyMember } = useAddFamilyMemberAlert();
  const [open, setOpen] = useState<'accounts' | 'form'>();
  const close = () => setOpen(undefined);

  const household = familyAccountDetails?.memberInfo;
  // The flag is dropped from a profile without dependants, where its absence says nothing about the plan.
  const planAllowsSwitching =
    enabledFeatures.has(TolvaFamilyAccountFeatures.FAMILY_ACCOUNTS_SWITCH_ACCOUNTS) ||
    !hasDependents(memberContext.profile?.familyAccountDetails?.memberInfo);
  const canSwitch = hasDependents(household) && planAllowsSwitching;
  const canAdd = isHeadOfHousehold(household) && !hasSwitchedAccounts.dependent;

  const linked = dependentsWith(household, FamilyAccounts.AccessStatus.APPROVED);
  // A dependant's account shows nobody else.
  const avatars: FamilyAvatar[] = hasSwitchedAccounts.dependent
    ? linked.filter(({ healthCareId }) => healthCareId === memberContext.profile?.ids?.[ID.HCID])
    : [...(household ? [household] : []), ...linked];

  return {
    avatars,
    actions: {
      [MenuItemId.ADD_FAMILY_MEMBER]: canAdd ? () => setOpen('form') : undefined,
      [MenuItemId.SWITCH_FAMILY_ACCOUNTS]: canSwitch ? () => setOpen('accounts') : undefined,
    },
    drawers: isHeadOfHousehold(household) && (
      <>
        <NestedAddFamilyDrawer isAddFamilyDrawerVisible={open === 'accounts'} onRequestClose={close} />
        <AddFamilyMemberDrawer onAddFamilyMember={onAddFamilyMember} onCancel={close} visible={open === 'form'} />
      </>
    ),
  };
}
