import type { DateTime } from 'luxon';

import type { Brand, Business } from './business';
import type { MemberUnit, Restriction, SourceSystem } from './coverage';
import type { FamilyAccountDetails } from './familyAccounts';
import type { Address, AddressType, EmailType, ID, PhoneType } from './person';
import type { State } from './states';
import type { PlanCode, TolvaStateCode } from './tolvaPlans';

export enum VisitType {
  FIRST_LOGIN = 'FIRST_LOGIN',
  RENEWING = 'RENEWING',
  RETURNING = 'RETURNING',
}

export enum UserRole {
  CAREGIVER = 'CAREGIVER',
  DESIGNEE = 'DESIGNEE',
  MEMBER = 'MEMBER',
}

export enum CaregiverType {
  GUARDIAN = 'guardian',
  MEMBER = 'member',
  NONE = 'none',
  PARENT = 'parent',
}

export enum CaregiverEntitlement {
  ENTITLED = 'entitled',
  NOT_ENTITLED = 'not-entitled',
}

export interface PrimaryCareProvider {
  address?: Address;
  id?: string;
  name?: string;
  phoneNumber?: string;
  specialty?: string;
}

export interface MemberProfile {
  addresses?: Partial<Record<AddressType, Address>>;
  /** ISO date. */
  dateOfBirth?: string;
  emailAddress?: Partial<Record<EmailType, string>>;
  familyAccountDetails?: FamilyAccountDetails;
  firstName?: string;
  ids?: Partial<Record<ID, string>>;
  lastName?: string;
  phoneNumbers?: Partial<Record<PhoneType, string>>;
  primaryCareProvider?: PrimaryCareProvider;
  /** The `mbrUid` of every member-scoped request. */
  primaryId?: string;
  renewalDate?: DateTime;
  under18?: boolean;
  usesTobacco?: boolean;
}

export interface MemberBrand {
  brandCodes: string[];
  primaryBrand: Brand;
}

export interface CoBrandLogo {
  /** The logo's accessible label. */
  clientName: string;
  image: string;
}

export interface Emulation {
  representativeId?: string;
}

/** One account. While logged out it holds no more than the line of business, state and plan. */
export interface MemberContext {
  business: Business;
  coverageStatus?: string;
  featureFlags?: string[];
  /** The remember-this-device token that login returns. */
  fingerprint?: string;
  groupId?: string;
  /** The member also has active coverage in the other line of business. */
  hasAlternateBusinessAccount?: boolean;
  isContactUpdateRequired?: boolean;
  profile?: MemberProfile;
  requires2FA?: boolean;
  requiresCaregiverReattestation?: boolean;
  restrictions?: Restriction[];
  state?: State | TolvaStateCode;
  twofactorToken?: string;
  username?: string;
  visitType?: VisitType;
  /** The analytics user id. */
  webGuid?: string;

  // Commercial accounts
  brand?: MemberBrand;
  brandLogo?: CoBrandLogo;
  carveoutEligible?: boolean;
  employerGroupId?: string;
  /** Present while a representative acts for the member. */
  emulation?: Emulation;
  encryptedUsername?: string;
  fundingType?: string;
  memberBusinessUnit?: MemberUnit;
  planType?: string;
  poweredByLogo?: CoBrandLogo;
  snapPreferred?: boolean;
  sourceSystem?: SourceSystem;
  subGroupId?: string;
  vpcEligible?: boolean;

  // Tolva accounts
  accountType?: string;
  contract?: { effectiveDate?: string };
  marketingBrand?: string;
  planCode?: PlanCode;
}

/** What selects the business context and branding of an account before it has signed in. */
export type BusinessContextConfig = Pick<MemberContext, 'business' | 'memberBusinessUnit' | 'planCode' | 'state'>;

export const getBusinessContextConfig = ({
  business,
  memberBusinessUnit,
  planCode,
  state,
}: MemberContext): BusinessContextConfig => ({ business, memberBusinessUnit, planCode, state });

export function getMbrUid(memberContext: MemberContext | undefined): string {
  const mbrUid = memberContext?.profile?.primaryId;
  if (!mbrUid) throw new Error('service requires logged in user');
  return mbrUid;
}
