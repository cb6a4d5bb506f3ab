import { Business, FamilyAccounts } from '@core/models';
import type { TolvaDependentRecord, TolvaFamilyAccountRecord } from '@sdks/auth/contract';

import { type Account, accounts, ageOf, contactOf, fullName, type Person } from '../../members';
import { rememberFor } from '../../state';
import { addressOf } from './records';

const { AccessStatus, MemberType } = FamilyAccounts;

/** Where a head of household's access to a family member's account stands. */
interface Link {
  hasChangedStatus?: boolean;
  person: Person;
  status: FamilyAccounts.AccessStatus;
}

/** Family members who have not been added yet, by the user name of their head of household. */
const unlinkedRelatives: Record<string, Person[]> = {
  'tanya.brooks': [
    {
      mbrUid: 't1004',
      hcid: 'TLV704418268',
      firstName: 'Amara',
      lastName: 'Brooks',
      dateOfBirth: '2020-06-15',
      gender: 'F',
      relationship: 'child',
    },
    {
      mbrUid: 't1005',
      hcid: 'TLV704418269',
      firstName: 'Marcus',
      lastName: 'Brooks',
      dateOfBirth: '1985-09-02',
      gender: 'M',
      relationship: 'spouse',
    },
  ],
};

export const linksOf = rememberFor((head: Account): Link[] => [
  ...head.dependents.map((person) => ({
    person,
    status: ageOf(person) < 18 ? AccessStatus.APPROVED : AccessStatus.PENDING,
  })),
  ...(unlinkedRelatives[head.username] ?? []).map((person) => ({ person, status: AccessStatus.UNLINKED })),
]);

export function setAccess(head: Account, link: Link, status: FamilyAccounts.AccessStatus): void {
  link.status = status;
  if (status === AccessStatus.APPROVED && !head.dependents.includes(link.person)) head.dependents.push(link.person);
}

/** Those whom a head of household can still add, with their details. */
export const addableRelatives = () =>
  accounts().flatMap((head) =>
    linksOf(head).flatMap(({ person, status }) => (status === AccessStatus.UNLINKED ? { head, person } : [])),
  );

/** The household in which the owner of this account is a dependant. */
export function invitationOf(account: Account): { head: Account; link: Link } | undefined {
  return accounts()
    .filter(({ business }) => business === Business.TOLVA)
    .flatMap((head) => linksOf(head).map((link) => ({ head, link })))
    .find(({ link }) => link.person.mbrUid === account.mbrUid);
}

function namesOf(person: Person) {
  const { firstName, lastName } = person;
  return { firstName, lastName, fullName: fullName(person), initials: firstName.charAt(0) + lastName.charAt(0) };
}

function dependentRecord(head: Account, { hasChangedStatus, person, status }: Link): TolvaDependentRecord {
  return {
    ...namesOf(person),
    type: MemberType.DEPENDENT,
    accessStatus: status,
    address: addressOf(contactOf({ account: head, person })),
    age: ageOf(person),
    hasChangedStatus,
    hcid: person.hcid,
    headOfHouseHoldName: fullName(head),
  };
}

/** The family as it is told to an account that shows `person`. */
export function familyOf(account: Account, person: Person): TolvaFamilyAccountRecord | undefined {
  const links = linksOf(account);
  const shown = links.find((link) => link.person.mbrUid === person.mbrUid);
  if (shown) return dependentRecord(account, shown);

  if (links.length > 0) {
    const dependents = links.map((link) => dependentRecord(account, link));
    return { ...namesOf(account), type: MemberType.HEAD_OF_HOUSEHOLD, dependents };
  }
  const invitation = invitationOf(account);
  return invitation && dependentRecord(invitation.head, invitation.link);
}
