import { DateTime } from 'luxon';

import { FamilyAccounts } from '@core/models';
import type { TolvaFamilyAccountRecord, TolvaLoginRecord, TolvaProfileRecord } from '@sdks/auth/contract';

import type { Call } from '../../backend/Call';
import { flagsOf } from '../../backend/flags';
import { openSession, type Session } from '../../backend/sessions';
import { currentYear, dayFromNow } from '../../clock';
import { fullName, type Account, type Person } from '../../members';
import { identify } from './proof';
import { addressOf, coverageStatusOf, visitTypeOf } from './records';
import { withSession } from './session';

const ageOf = ({ dateOfBirth }: Person) => Math.floor(-DateTime.fromISO(dateOfBirth).diffNow('years').years);

function namesOf(person: Person) {
  const { firstName, lastName } = person;
  return { firstName, lastName, fullName: fullName(person), initials: firstName.charAt(0) + lastName.charAt(0) };
}

function dependentOf(head: Account, person: Person) {
  const { APPROVED, PENDING } = FamilyAccounts.AccessStatus;
  return {
    ...namesOf(person),
    type: FamilyAccounts.MemberType.DEPENDENT as const,
    accessStatus: ageOf(person) < 18 ? APPROVED : PENDING,
    address: addressOf(head),
    age: ageOf(person),
    hcid: person.hcid,
    headOfHouseHoldName: fullName(head),
  };
}

function familyOf({ account, person }: Session): TolvaFamilyAccountRecord | undefined {
  if (person.mbrUid !== account.mbrUid) return dependentOf(account, person);
  if (account.dependents.length === 0) return undefined;
  const dependents = account.dependents.map((dependent) => dependentOf(account, dependent));
  return { ...namesOf(account), type: FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD, dependents };
}

export function tolvaLoginRecord({ account, person }: Session): TolvaLoginRecord {
  return {
    accountType: person.mbrUid === account.mbrUid ? 'MEMBER' : 'DEPENDENT',
    activeStatus: coverageStatusOf(account),
    analyticsUUID: `web-${person.mbrUid}`,
    commercialMemberEligibility: { commercialActive: account.traits.includes('movedToCommercial') },
    effectiveDate: `${currentYear()}-01-01`,
    featureFlags: flagsOf(account),
    groupId: account.groupId,
    isContactUpdate: account.traits.includes('contactUpdateDue'),
    marketingBrand: account.planName,
    mbrUid: person.mbrUid,
    mcid: person.mbrUid,
    medicaidId: person.hcid.replace(/\D/g, ''),
    planCode: account.planCode,
    restrictions: [],
    stateLob: account.state,
    visitType: visitTypeOf(account),
  };
}

export function tolvaProfile(session: Session): TolvaProfileRecord {
  const { account, person } = session;
  return {
    addresses: { home: addressOf(account), mailing: addressOf(account) },
    dateOfBirth: person.dateOfBirth,
    familyAccounts: familyOf(session),
    firstName: person.firstName,
    hasPharmacyBenefits: true,
    hcid: person.hcid,
    lastName: person.lastName,
    primaryCareProvider: account.traits.includes('firstVisit') ? undefined : { name: 'Dr. Helen Osei' },
    renewalDate: dayFromNow(account.traits.includes('renewalDue') ? 18 : 220),
    under18: ageOf(person) < 18,
    username: account.username,
  };
}

export async function tolvaLogin(call: Call): Promise<Response> {
  const { account, refreshToken } = await identify(call);
  const session = openSession(account);
  return withSession(session, { ...tolvaLoginRecord(session), accessToken: session.token, refreshToken });
}
