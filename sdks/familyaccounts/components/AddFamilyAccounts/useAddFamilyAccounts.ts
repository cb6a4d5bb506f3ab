import { FamilyAccounts, ID } from '@core/models';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import type { useHouseholdStatus } from '../../hooks/useHouseholdStatus';
import { useSwitchFamilyAccount } from '../../hooks/useSwitchFamilyAccount';
import { dependentsWith, householdNames } from '../../utils/household';

const { APPROVED, PENDING } = FamilyAccounts.AccessStatus;

export interface AddFamilyAccountsProps extends ReturnType<typeof useHouseholdStatus> {
  onAddPress: () => void;
  /** The member has chosen an account, and is in it. */
  onCancel: () => void;
}

export function useAddFamilyAccounts({ onCancel, setErrorType, setIsSwitching }: AddFamilyAccountsProps) {
  const { content, familyAccountDetails, hasSwitchedAccounts, memberContext, ownHealthCareId, theme } =
    useFamilyAccountsContext();
  const { handleFamilyMemberSwitch, onDismissErrorAlert } = useSwitchFamilyAccount();
  const head = familyAccountDetails?.memberInfo;

  const nameOf = householdNames(head, content);

  function toAccount(member: FamilyAccounts.FamilyAccountDetails['memberInfo'], hcid?: string) {
    const { initials, type } = member;
    const isCurrent =
      type === FamilyAccounts.MemberType.DEPENDENT
        ? hasSwitchedAccounts.dependent && hcid === memberContext.profile?.ids?.[ID.HCID]
        : !hasSwitchedAccounts.dependent;
    async function open() {
      if (isCurrent || (await handleFamilyMemberSwitch(type, setIsSwitching, setErrorType, hcid))) onCancel();
    }
    return {
      isCurrent,
      memberInitials: initials,
      memberName: nameOf(member),
      memberType: type,
      onFamilyMemberPress: () => void open(),
    };
  }

  const approved = dependentsWith(head, APPROVED).map((dependent) => toAccount(dependent, dependent.healthCareId));
  const pending = dependentsWith(head, PENDING).map((dependent) => ({
    isPendingMember: true,
    memberInitials: dependent.initials,
    memberName: nameOf(dependent),
    memberType: dependent.type,
  }));

  return {
    accounts: head && [toAccount(head, ownHealthCareId), ...approved, ...pending],
    canAdd: !hasSwitchedAccounts.dependent,
    onDismissError: () => onDismissErrorAlert(setErrorType),
    texts: content.manageAccounts.addFamilyAccounts,
    theme,
  };
}
