import { DateTime } from 'luxon';
import { z } from 'zod';

import type { Business } from '@core/models';

import { accounts, type Account, type Person } from '../../members';
import { newcomers, type Newcomer } from '../../members/newcomers';

/** The fields by which either line's registration and recovery name a person. */
export const identityBody = z.object({
  alternateId: z.string().optional(),
  dateOfBirth: z.string().optional(),
  dob: z.string().optional(),
  emailId: z.string().optional(),
  employeeId: z.string().optional(),
  firstName: z.string(),
  hcid: z.string().optional(),
  lastName: z.string(),
  rid: z.string().optional(),
});

export const isSameText = (a: string | undefined, b: string | undefined) =>
  Boolean(a) && a?.trim().toLowerCase() === b?.trim().toLowerCase();

/** Everyone's employee, student and state ID is the digits of their member ID. */
export function isPerson(person: Person & { email?: string }, body: z.infer<typeof identityBody>): boolean {
  const born = body.dob ?? DateTime.fromFormat(body.dateOfBirth ?? '', 'MM/dd/yyyy').toISODate();
  const hasIdentifier =
    isSameText(body.hcid, person.hcid) ||
    isSameText(body.emailId, person.email) ||
    [body.alternateId, body.employeeId, body.rid].includes(person.hcid.replace(/\D/g, ''));
  return (
    hasIdentifier &&
    born === person.dateOfBirth &&
    isSameText(body.firstName, person.firstName) &&
    isSameText(body.lastName, person.lastName)
  );
}

export function accountsOn(business: Business): Account[] {
  return accounts().filter((account) => account.business === business && account.status !== 'deleted');
}

/** People who are on a plan and have no account. A dependant shares the plan and the contacts of its subscriber. */
export function unregisteredPeople(business: Business): Newcomer[] {
  const taken = new Set(accountsOn(business).map(({ mbrUid }) => mbrUid));
  const onPlans = accounts().flatMap((account) => [
    account,
    ...account.dependents.map((person) => ({ ...account, ...person, dependents: [] })),
  ]);
  return [...newcomers, ...onPlans].filter(
    ({ business: line, mbrUid }) => line === business && !taken.has(mbrUid) && taken.add(mbrUid),
  );
}
