import { DateTime } from 'luxon';

import { FamilyAccounts } from '@core/models';
import { fakeLogger } from '@testing/service';

import type { TolvaProfileRecord } from '../tolvaWire';
import { TolvaLoginAdapter } from './TolvaLoginAdapter';

const adapter = new TolvaLoginAdapter({ logger: fakeLogger() });

const [RENEWAL, SWITCH, WELCOME] = [
  'RENEWALS_EXPIRATION_BANNER',
  'FAMILY_ACCOUNTS_SWITCH_ACCOUNTS',
  'WELCOME_DASHBOARD',
];
const TOBACCO = ['TOBACCO_CONSUMER_DISCLAIMER', 'NON_TOBACCO_CONSUMER_DISCLAIMER'];
const renewsIn = (days: number) => ({ renewalDate: DateTime.now().plus({ days }).toISO() });

const names = { firstName: 'Jo', fullName: 'Jo Brooks', initials: 'JB', lastName: 'Brooks' };
const household = (accessStatus: FamilyAccounts.AccessStatus): TolvaProfileRecord => ({
  familyAccounts: {
    ...names,
    type: FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD,
    dependents: [{ ...names, accessStatus, address: { state: 'TX' }, hcid: 'h2', headOfHouseHoldName: 'Tanya' }],
  },
});
const { PENDING, REVOKED } = FamilyAccounts.AccessStatus;

test.each<[string[], TolvaProfileRecord | undefined, string[]]>([
  [
    ['CLAIMS', 'PHARMACY_ALERT', 'NO_PCP_ASSIGNED'],
    { hasPharmacyBenefits: true, primaryCareProvider: { name: 'Dr. Osei' } },
    ['CLAIMS', 'PHARMACY_ALERT'],
  ],
  [[], { hasPharmacyBenefits: true }, []],
  [[RENEWAL], renewsIn(31.5), []],
  [[RENEWAL], renewsIn(29), [RENEWAL]],
  [[RENEWAL], renewsIn(-3), [RENEWAL]],
  [[RENEWAL], { renewalDate: 'soon' }, []],
  [[RENEWAL], undefined, []],
  [TOBACCO, { tobaccoStatus: null }, ['NON_TOBACCO_CONSUMER_DISCLAIMER']],
  [TOBACCO, {}, []],
  [[SWITCH], household(PENDING), [SWITCH]],
  [[SWITCH], household(REVOKED), []],
  [[WELCOME, 'PHARMACY_ALERT', RENEWAL], {}, [WELCOME, 'PHARMACY_ALERT']],
  [[WELCOME, SWITCH, RENEWAL], {}, [WELCOME, RENEWAL]],
])('of the flags %j, the profile %j keeps %j', (featureFlags, profile, kept) => {
  expect(adapter.transformResponse({ login: { featureFlags }, profile }).featureFlags).toEqual(kept);
});

test('a profile without addresses still gives a member and their household', () => {
  const { profile } = adapter.transformResponse({ login: { mcid: 't1' }, profile: household(PENDING) });
  const address = { city: '', stateName: 'TX', streetAddress1: '', zipCode: '' };
  expect(profile).toMatchObject({
    primaryId: 't1',
    familyAccountDetails: {
      memberInfo: { name: 'Jo Brooks', dependents: [{ address, headOfHouseholdName: 'Tanya', healthCareId: 'h2' }] },
    },
  });
});

test('a member ID that comes as a number is a text for whoever reads it', () => {
  const { profile } = adapter.transformResponse({ login: {}, profile: { hcid: 704_418_265 } });
  expect(profile?.ids?.HCID).toBe('704418265');
});

test('a plan is renewed on the day that the back end names, whatever the phone’s time zone', () => {
  const renewalDate = '2027-01-31T00:00:00+14:00';
  const { profile } = adapter.transformResponse({ login: {}, profile: { renewalDate } });
  expect(profile?.renewalDate?.toISODate()).toBe('2027-01-31');
});

test('the device’s fingerprint travels as `pingCookie`', () => {
  expect(adapter.transformRequest({ skipAuth: true, state: 's', fingerprint: 'f' })).toEqual({
    skipAuth: true,
    state: 's',
    pingCookie: 'f',
  });
});
