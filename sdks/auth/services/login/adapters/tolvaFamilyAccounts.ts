import type { Address } from '@core/models';
import * as FamilyAccounts from '@core/models/familyAccounts';

import type { TolvaDependentRecord, TolvaFamilyAccountRecord, TolvaHeadOfHouseholdRecord } from '../tolvaWire';

export function isHeadOfHouseholdInfo(
  record: TolvaFamilyAccountRecord | undefined,
): record is TolvaHeadOfHouseholdRecord {
  return record?.type === FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD;
}

export function transformFamilyAccountDetails(
  record: TolvaFamilyAccountRecord | undefined,
): FamilyAccounts.FamilyAccountDetails | undefined {
  if (!record) return undefined;
  return { memberInfo: isHeadOfHouseholdInfo(record) ? buildHeadOfHouseholdInfo(record) : buildDependentInfo(record) };
}

function buildHeadOfHouseholdInfo(record: TolvaHeadOfHouseholdRecord): FamilyAccounts.HeadOfHouseholdInfo {
  return {
    type: FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD,
    dependents: record.dependents?.map(buildDependentInfo),
    firstName: record.firstName,
    initials: record.initials,
    lastName: record.lastName,
    name: record.fullName,
  };
}

function buildDependentInfo(record: TolvaDependentRecord): FamilyAccounts.DependentInfo {
  return {
    type: FamilyAccounts.MemberType.DEPENDENT,
    accessStatus: record.accessStatus,
    address: record.address && transformAddress(record.address),
    age: record.age,
    firstName: record.firstName,
    hasChangedStatus: record.hasChangedStatus,
    headOfHouseholdName: record.headOfHouseHoldName,
    healthCareId: record.hcid,
    initials: record.initials,
    lastName: record.lastName,
    name: record.fullName,
  };
}

function transformAddress(address: Address): FamilyAccounts.FamilyMemberAddress {
  return {
    city: address.city ?? '',
    stateName: address.state ?? '',
    streetAddress1: address.streetAddress1 ?? '',
    streetAddress2: address.streetAddress2,
    zipCode: address.zipCode ?? '',
  };
}
