import { formatLabel } from '@core/format';
import { FamilyAccounts } from '@core/models';

import type { FamilyAccountsContent } from '../content';

const { AccessStatus, MemberType } = FamilyAccounts;

type MemberInfo = FamilyAccounts.FamilyAccountDetails['memberInfo'] | undefined;

export function isHeadOfHousehold(memberInfo: MemberInfo): memberInfo is FamilyAccounts.HeadOfHouseholdInfo {
  return memberInfo?.type === MemberType.HEAD_OF_HOUSEHOLD;
}

export function isDependent(memberInfo: MemberInfo): memberInfo is FamilyAccounts.DependentInfo {
  return memberInfo?.type === MemberType.DEPENDENT;
}

export function dependentsOf(memberInfo: MemberInfo): FamilyAccounts.DependentInfo[] {
  return isHeadOfHousehold(memberInfo) ? (memberInfo.dependents ?? []) : [];
}

export function dependentsWith(
  memberInfo: MemberInfo,
  status: FamilyAccounts.AccessStatus,
): FamilyAccounts.DependentInfo[] {
  return dependentsOf(memberInfo).filter(({ accessStatus }) => accessStatus === status);
}

/** Whether a head of household has a dependant who is linked or has been invited. */
export function hasDependents(memberInfo: MemberInfo): boolean {
  return [AccessStatus.APPROVED, AccessStatus.PENDING].some((status) => dependentsWith(memberInfo, status).length > 0);
}

export function getSelectedDependent(
  healthCareId: string | undefined,
  details: FamilyAccounts.FamilyAccountDetails | undefined,
): FamilyAccounts.DependentInfo | null {
  if (!healthCareId) return null;
  return dependentsOf(details?.memberInfo).find((dependent) => dependent.healthCareId === healthCareId) ?? null;
}

export function getDeclinedOrRemovedFamilyMembersAlerts(
  memberInfo: MemberInfo,
  content: FamilyAccountsContent,
  dismissed?: ReadonlySet<string>,
) {
  const texts = content.manageAccounts.addFamilyAccounts;
  return dependentsOf(memberInfo)
    .filter(({ hasChangedStatus, healthCareId }) => hasChangedStatus && !dismissed?.has(healthCareId))
    .map((dependent) => {
      const [alertTitle, body] =
        dependent.accessStatus === AccessStatus.DENIED
          ? [texts.dependentDeclinedAlertTitle, texts.dependentDeclinedAlertBody]
          : [texts.dependentRemoveAccessAlertTitle, texts.dependentRemoveAccessAlertBody];
      return {
        ...dependent,
        alertBody: formatLabel(body, { dependentName: dependent.name }),
        alertTitle,
        testID: `familyAccountsAlerts.dependentDeclinedAlert.${dependent.healthCareId}`,
      };
    });
}
