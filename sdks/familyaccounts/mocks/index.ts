/*
 * Supplies canned answers for the family accounts endpoints, built around one invented household.
 * The switch is answered by a function, because its result depends on the request; the others are
 * fixed values.
 */
import { FamilyAccounts, PlanCode, TolvaStateCode } from '@core/models';
import { mocksOf } from '@core/service';
import type { TolvaDependentRecord, TolvaHeadOfHouseholdRecord, TolvaLoginResponse } from '@sdks/auth/contract';

import type { familyAccountsEndpoints } from '../services/endpoints';

const { AccessStatus, MemberType } = FamilyAccounts;

/**
 * Derives the name fields from the first name: 'Tanya' gives 'Tanya Brooks' and the initials 'TB'.
 */
function named(firstName: string) {
  return { firstName, fullName: `${firstName} Brooks`, initials: `${firstName.charAt(0)}B`, lastName: 'Brooks' };
}

/**
 * Shared by the household's list and the switch answer, so the dependant switched to is the one
 * listed.
 */
const child: TolvaDependentRecord = {
  ...named('Jaden'),
  accessStatus: AccessStatus.APPROVED,
  age: 9,
  hcid: 'TLV704418266',
};

export const household: TolvaHeadOfHouseholdRecord = {
  ...named('Tanya'),
  dependents: [
    child,
    { ...named('Dylan'), accessStatus: AccessStatus.PENDING, age: 21, hcid: 'TLV704418267' },
    { ...named('Amara'), accessStatus: AccessStatus.UNLINKED, age: 7, hcid: 'TLV704418268' },
  ],
  type: MemberType.HEAD_OF_HOUSEHOLD,
};

function switchAccount(body: string | undefined): TolvaLoginResponse {
  // Searches the raw body text for the head's member type. An absent body, or one without that
  // type, leads to the child's login.
  const toHead = body?.includes(MemberType.HEAD_OF_HOUSEHOLD);
  const record = toHead ? household : child;
  return {
    login: { mcid: toHead ? 't1001' : 't1002', planCode: PlanCode.TXMCD_STAR, stateLob: TolvaStateCode.TX },
    profile: {
      familyAccounts: record,
      firstName: record.firstName,
      lastName: record.lastName,
      username: 'tanya.brooks',
    },
  };
}

export const familyAccountsMocks = mocksOf<typeof familyAccountsEndpoints>({
  tolva: {
    ADD_FAMILY_ACCOUNT: {},
    GET_FAMILY_ACCOUNTS: household,
    SWITCH_FAMILY_ACCOUNT: switchAccount,
    UPDATE_ACKNOWLEDGEMENT: { isAcknowledged: true },
    UPDATE_FAMILY_ACCOUNT: { confirmationMessage: 'The access was updated.' },
  },
});
