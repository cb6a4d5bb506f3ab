import { readDay } from '@core/format';
import { isOfEnumType } from '@core/models';
import * as FamilyAccounts from '@core/models/familyAccounts';

import { AuthFeatures, TolvaFamilyAccountFeatures, TolvaProfileFeatures } from '../../../contract';
import type { TolvaLoginRecord, TolvaProfileRecord } from '../tolvaWire';
import { isHeadOfHouseholdInfo } from './tolvaFamilyAccounts';

const RENEWAL_NOTICE_DAYS = 30;

const { FAMILY_ACCOUNTS_SWITCH_ACCOUNTS } = TolvaFamilyAccountFeatures;
const isProfileFeature = isOfEnumType(TolvaProfileFeatures);

function isRenewalDue(profile: TolvaProfileRecord | undefined): boolean {
  if (!profile?.renewalDate) return false;
  const renewal = readDay(profile.renewalDate);
  return renewal.isValid && renewal.diffNow('days').days <= RENEWAL_NOTICE_DAYS;
}

/** Whether the profile bears each of these flags out. */
function getProfileFeatureFlags(profile: TolvaProfileRecord): Record<TolvaProfileFeatures, boolean | undefined> {
  return {
    PHARMACY_ALERT: profile.hasPharmacyBenefits,
    MEDICAL_PROFILE_ALERT: profile.isMedicalProfileIncomplete,
    NO_PCP_ASSIGNED: !profile.primaryCareProvider?.name,
    HAS_ACTIONABLE_PRESCRIPTIONS: profile.hasRefillablePrescriptions,
    RENEWALS_EXPIRATION_BANNER: isRenewalDue(profile),
    TOBACCO_CONSUMER_DISCLAIMER: profile.tobaccoStatus === true,
    NON_TOBACCO_CONSUMER_DISCLAIMER: 'tobaccoStatus' in profile && profile.tobaccoStatus !== true,
  };
}

function canSwitchAccounts({ familyAccounts }: TolvaProfileRecord): boolean {
  const { APPROVED, PENDING } = FamilyAccounts.AccessStatus;
  const dependents = isHeadOfHouseholdInfo(familyAccounts) ? (familyAccounts.dependents ?? []) : [];
  return dependents.some(({ accessStatus }) => accessStatus === APPROVED || accessStatus === PENDING);
}

/** The back end sends the flags of the plan; those that depend on the member are only ever removed here. */
export function getTolvaFeatureFlags(login: TolvaLoginRecord, profile: TolvaProfileRecord | undefined): string[] {
  const flags = login.featureFlags ?? [];
  const fitsFamily = (flag: string) =>
    flag !== FAMILY_ACCOUNTS_SWITCH_ACCOUNTS || !profile || canSwitchAccounts(profile);

  if (profile && !flags.includes(AuthFeatures.WELCOME_DASHBOARD)) {
    const profileFlags = getProfileFeatureFlags(profile);
    return flags.filter((flag) => !isProfileFeature(flag) || profileFlags[flag]).filter(fitsFamily);
  }
  if (flags.includes(FAMILY_ACCOUNTS_SWITCH_ACCOUNTS)) return flags.filter(fitsFamily);
  return flags.filter((flag) => flag !== TolvaProfileFeatures.RENEWALS_EXPIRATION_BANNER || isRenewalDue(profile));
}
