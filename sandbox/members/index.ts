import { DateTime } from 'luxon';

import { remember, rememberFor } from '../state';
import { commercialMembers } from './commercial';
import { tolvaMembers } from './tolva';
import type { Account, Member, Person } from './types';

export type { Account, Member, Person, Trait } from './types';

export const DEMO_PASSWORD = 'Sandbox#2468';

export const demoMembers: Member[] = [...commercialMembers, ...tolvaMembers];

/** Everyone who has an account now: registration adds to it, recovery and deletion change it. */
export const accounts = remember((): Account[] =>
  demoMembers.map((member) => ({
    ...structuredClone(member),
    password: DEMO_PASSWORD,
    status: 'active',
    flagOverrides: {},
  })),
);

export function findAccount(username: string): Account | undefined {
  return accounts().find((account) => account.username.toLowerCase() === username.toLowerCase());
}

/** The member and everyone else on their plan. */
export function household(member: Member): Person[] {
  return [member, ...member.dependents];
}

export const ageOf = ({ dateOfBirth }: Person) => Math.floor(-DateTime.fromISO(dateOfBirth).diffNow('years').years);

export const isAdult = (person: Person) => ageOf(person) >= 18;

type Contact = Pick<Member, 'address' | 'email' | 'phone'>;

const accountOf = (person: Person) => accounts().find(({ mbrUid }) => mbrUid === person.mbrUid);

/** What is on file for relatives without an account of their own. */
const relativeContactOf = rememberFor((_person: Person): Partial<Contact> => ({}));

/** Where someone can be reached. Relatives live with the account's owner unless they have said otherwise. */
export const contactOf = ({ account, person }: { account: Account; person: Person }): Contact =>
  accountOf(person) ?? { address: account.address, phone: account.phone, ...relativeContactOf(person) };

export function setContact(person: Person, contact: Contact): void {
  Object.assign(accountOf(person) ?? relativeContactOf(person), contact);
}

/** For whom cover has ended, it did two months ago. */
export const COVER_ENDED_DAYS_AGO = 60;

export const wasCovered = ({ traits }: Member, daysAgo: number) =>
  !traits.includes('inactive') || daysAgo > COVER_ENDED_DAYS_AGO;

export function fullName(person: Person): string {
  return `${person.firstName} ${person.lastName}`;
}
