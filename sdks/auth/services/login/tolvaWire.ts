import type {
  Address,
  FamilyAccounts,
  PlanCode,
  PrimaryCareProvider,
  Restriction,
  TolvaStateCode,
  VisitType,
} from '@core/models';

export interface TolvaLoginRecord {
  accountType?: string;
  activeStatus?: string;
  analyticsUUID?: string;
  caregiverReattest?: boolean;
  commercialMemberEligibility?: { commercialActive: boolean };
  effectiveDate?: string;
  featureFlags?: string[];
  groupId?: string;
  isContactUpdate?: boolean;
  marketingBrand?: string;
  mbrUid?: string;
  mcid?: string;
  medicaidId?: string;
  pingCookie?: string;
  planCode?: PlanCode;
  restrictions?: Restriction[];
  stateLob?: TolvaStateCode;
  threatAssessment?: { suggestedAction?: string };
  visitType?: VisitType;
  accessToken?: string;
  refreshToken?: string;
}

interface TolvaFamilyMemberRecord {
  firstName: string;
  lastName: string;
  fullName: string;
  initials: string;
}

export interface TolvaDependentRecord extends TolvaFamilyMemberRecord {
  type?: FamilyAccounts.MemberType.DEPENDENT;
  accessStatus?: FamilyAccounts.AccessStatus;
  address?: Address;
  age?: number;
  hasChangedStatus?: boolean;
  hcid: string;
  headOfHouseHoldName?: string;
}

export interface TolvaHeadOfHouseholdRecord extends TolvaFamilyMemberRecord {
  type: FamilyAccounts.MemberType.HEAD_OF_HOUSEHOLD;
  dependents?: TolvaDependentRecord[];
}

export type TolvaFamilyAccountRecord = TolvaHeadOfHouseholdRecord | TolvaDependentRecord;

export interface TolvaProfileRecord {
  addresses?: { home?: Address; mailing?: Address; alternate?: Address; pharmacy?: Address };
  dateOfBirth?: string;
  familyAccounts?: TolvaFamilyAccountRecord;
  firstName?: string;
  hasPharmacyBenefits?: boolean;
  hasRefillablePrescriptions?: boolean;
  hcid?: number | string;
  isMedicalProfileIncomplete?: boolean;
  lastName?: string;
  primaryCareProvider?: PrimaryCareProvider;
  renewalDate?: string;
  tobaccoStatus?: boolean | null;
  under18?: boolean;
  username?: string;
}

export interface TolvaLoginResponse {
  login: TolvaLoginRecord;
  profile?: TolvaProfileRecord;
}
