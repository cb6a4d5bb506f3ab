/*
 * Answers questions about a household from the memberInfo of the signed-in member. The type guards
 * come first, dependentsOf builds on them, and the other lookups go through dependentsOf, so a
 * missing memberInfo or one that is itself a dependent gives an empty result instead of an error.
 * Nothing here changes its input.
 */
import { formatLabel, namesAmong } from '@core/format';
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

/**
 * Only a head of household carries a list of dependents, and that list may be absent. Callers get
 * an array in either case and need no check of their own.
 */
export function dependentsOf(memberInfo: MemberInfo): FamilyAccounts.DependentInfo[] {
  return isHeadOfHousehold(memberInfo) ? (memberInfo.dependents ?? []) : [];
}

export function dependentsWith(
  memberInfo: MemberInfo,
  status: FamilyAccounts.AccessStatus,
): FamilyAccounts.DependentInfo[] {
  return dependentsOf(memberInfo).filter(({ accessStatus }) => accessStatus === status);
}

/** Linked to the head of household, or invited. */
const isInFamily = ({ accessStatus }: FamilyAccounts.DependentInfo) =>
  accessStatus === AccessStatus.APPROVED || accessStatus === AccessStatus.PENDING;

/** What to call each of the household. The back end tells nobody's date of birth, but the age of dependants. */
export function householdNames(memberInfo: MemberInfo, content: FamilyAccountsContent) {
  // Compared with undefined below rather than tested for truth, so a baby of age 0 still gets an
  // age label.
  const ageOf = (info: MemberInfo) => (isDependent(info) ? info.age : undefined);
  // The member comes first, then the dependents. For a signed-in dependent the list holds that one
  // person, and without memberInfo it is empty.
  return namesAmong([...(memberInfo ? [memberInfo] : []), ...dependentsOf(memberInfo)], {
    detailOf: (info) => (ageOf(info) === undefined ? '' : formatLabel(content.age, { age: ageOf(info) })),
    nameOf: ({ name }) => name,
  });
}

/**
 * Dependents who declined or were removed do not count: a list with one DENIED entry gives false,
 * and one PENDING entry makes it true.
 */
export const hasDependents = (memberInfo: MemberInfo): boolean => dependentsOf(memberInfo).some(isInFamily);

/**
 * Gives null both when no id is chosen and when the id belongs to none of the dependents, such as
 * the head of household's own.
 */
export function getSelectedDependent(
  healthCareId: string | undefined,
  details: FamilyAccounts.FamilyAccountDetails | undefined,
): FamilyAccounts.DependentInfo | null {
  if (!healthCareId) return null;
  return dependentsOf(details?.memberInfo).find((dependent) => dependent.healthCareId === healthCareId) ?? null;
}

/**
 * Without a dismissed set every changed entry passes the first filter. Dismissal goes by
 * healthCareId, so it silences one dependent and leaves the alerts of the others.
 */
export function getDeclinedOrRemovedFamilyMembersAlerts(
  memberInfo: MemberInfo,
  content: FamilyAccountsContent,
  dismissed?: ReadonlySet<string>,
) {
  const texts = content.manageAccounts.addFamilyAccounts;
  // An approval is a change, too, but no loss.
  return dependentsOf(memberInfo)
    .filter(({ hasChangedStatus, healthCareId }) => hasChangedStatus && !dismissed?.has(healthCareId))
    .filter((dependent) => !isInFamily(dependent))
    .map((dependent) => {
      // DENIED gets the declined texts; whatever other status is left after the filters gets the
      // texts for removed access.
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
