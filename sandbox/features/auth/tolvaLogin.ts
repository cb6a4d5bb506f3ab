/*
 * Signs a member in and describes them to the app. Login runs from `identify` through
 * `openSession` to the login record, which `withSession` sends back together with the tokens. The
 * profile is built from a session too, and adds the household, the doctor and the renewal date.
 * Both records read the account's traits, while login and the attestation call rewrite them, so a
 * later answer can differ from an earlier one.
 */
import { z } from 'zod';

import type { PrimaryCareProvider } from '@core/models';
import type { TolvaLoginRecord, TolvaProfileRecord } from '@sdks/auth/contract';

import type { Call } from '../../backend/Call';
import { flagsOf } from '../../backend/flags';
import { openSession, type Session } from '../../backend/sessions';
import { currentYear, dayFromNow } from '../../clock';
import { ageOf, contactOf } from '../../members';
import { kinds } from '../providerFinder/directory/kinds';
import { primaryDoctorOf } from '../providerFinder/primaryCare';
import { familyOf } from './households';
import { identify } from './proof';
import { addressOf, coverageStatusOf, visitTypeOf } from './records';
import { withSession } from './session';

/**
 * The plan, group and state come from the account, the identifiers from the person. The two differ
 * when a dependant is signed in or viewed, and the type is then DEPENDENT. `medicaidId` keeps only
 * the digits of the card number, so AB12-34 would become 1234.
 */
export function tolvaLoginRecord({ account, person }: Session): TolvaLoginRecord {
  return {
    accountType: person.mbrUid === account.mbrUid ? 'MEMBER' : 'DEPENDENT',
    activeStatus: coverageStatusOf(account),
    analyticsUUID: `web-${person.mbrUid}`,
    caregiverReattest: account.traits.includes('reattestationDue'),
    commercialMemberEligibility: { commercialActive: account.traits.includes('movedToCommercial') },
    effectiveDate: `${currentYear()}-01-01`,
    featureFlags: flagsOf(account, person),
    groupId: account.groupId,
    isContactUpdate: account.traits.includes('contactUpdateDue'),
    marketingBrand: account.planName,
    // The wellness services know a new member only some days after the enrollment.
    mbrUid: account.traits.includes('firstVisit') ? undefined : person.mbrUid,
    mcid: person.mbrUid,
    medicaidId: person.hcid.replace(/\D/g, ''),
    planCode: account.planCode,
    restrictions: [],
    stateLob: account.state,
    visitType: visitTypeOf(account),
  };
}

function primaryCareProviderOf({ account, person }: Session, say: Call['say']): PrimaryCareProvider | undefined {
  const provider = primaryDoctorOf({ account }, person)?.provider;
  if (!provider) return undefined;
  // Only the first office is used, and the destructuring throws on an empty list, so a provider
  // needs at least one. Its town may be absent; city, state and zip code are then undefined.
  const [{ phone, street, town }] = provider.offices;
  return {
    address: { city: town?.city, state: town?.state, streetAddress1: street, zipCode: town?.zipCode },
    id: provider.id,
    name: provider.name,
    phoneNumber: phone,
    specialty: say(...kinds[provider.kind].names),
  };
}

export function tolvaProfile(session: Session, say: Call['say']): TolvaProfileRecord {
  const { account, person } = session;
  return {
    // Nobody has another address for mail.
    addresses: { home: addressOf(contactOf(session)) },
    dateOfBirth: person.dateOfBirth,
    familyAccounts: familyOf(account, person),
    firstName: person.firstName,
    hasPharmacyBenefits: true,
    hcid: person.hcid,
    lastName: person.lastName,
    primaryCareProvider: primaryCareProviderOf(session, say),
    renewalDate: dayFromNow(account.traits.includes('renewalDue') ? 18 : 220),
    under18: ageOf(person) < 18,
    // A dependant signs in with a name of their own, if at all.
    username: person.mbrUid === account.mbrUid ? account.username : undefined,
  };
}

export async function tolvaLogin(call: Call): Promise<Response> {
  const { account, refreshToken } = await identify(call);
  const session = openSession(account);
  // This has to come before the traits change below: a new caregiver's first record leaves
  // `caregiverReattest` false, and the next login finds `reattestationDue` and sends true.
  const record = tolvaLoginRecord(session);
  // A caregiver is asked again at the second login, so that nobody has to wait a year to see it.
  account.traits = account.traits.map((trait) => (trait === 'newCaregiver' ? 'reattestationDue' : trait));
  return withSession(session, { ...record, accessToken: session.token, refreshToken });
}

/**
 * Answering no marks the account as deleted. Either answer removes the trait, so the next login
 * record doesn't ask again.
 */
export function updateCaregiverAttestation(call: Call): void {
  const { account } = call;
  if (!call.parse(z.object({ attestedIsCaregiver: z.boolean() })).attestedIsCaregiver) account.status = 'deleted';
  account.traits = account.traits.filter((trait) => trait !== 'reattestationDue');
}
