import type { DateTime } from 'luxon';

import { type Benefits, type Brand, type ID, type MemberUnit, SourceSystem } from '@core/models';

export const HARVEX_SRCSYSTEM_ID = SourceSystem.HARVEX;

/** Enrollment codes of group coverages that cover one person. */
export enum EnrollmentGroup {
  EMPLOYEE_ONLY = 'EMP',
  RETIREE_ONLY = 'RET',
}

/** Enrollment codes of individual coverages that cover one person. */
export enum EnrollmentType {
  INDIVIDUAL = 'IND',
  SUBSCRIBER_ONLY = 'SUB',
}

/** Whose benefits the cards show. An empty `userId` is the whole family. */
export interface SelectedUser {
  dateOfBirth: string;
  firstName: string;
  isFamily?: boolean;
  lastName: string;
  userId: string;
}

export interface CoverageMember {
  /** ISO date. */
  dateOfBirth: string;
  dependentHcId?: string;
  firstName: string;
  /** `MEMBER_ID` is the `mbrUid`. */
  ids: Partial<Record<ID, string>>;
  isOutOfAreaMember: boolean;
  isSubscriber: boolean;
  lastName: string;
}

export interface CoverageVendor {
  carveOutIndicatorType?: Benefits.CarveOutIndicatorType;
  /** Upper case, as in `Benefits.VendorName`. */
  vendorName: string;
  vendorType?: string;
}

export interface EmployeeAssistanceProgramInfo {
  defaultLink?: {
    analyticsText: string;
    employeeAssistanceProgramId: string;
    link: string;
    text: string;
    usePost: string;
  };
  employeeAssistanceProgramLink?: string;
  employeeAssistanceProgramLinkText?: string;
  employeeAssistanceProgramText?: string;
  isBlockedCoverage?: boolean;
}

export interface BenefitCoverageType extends EmployeeAssistanceProgramInfo {
  alternativeCoverageKey?: string;
  coverageInfo: { code: Benefits.CoverageTypeCode; name: string };
  isEmbeddedDental: boolean;
  isEmbeddedPharmacy: boolean;
  isEmbeddedVision: boolean;
  vendorInfo: CoverageVendor[];
  visibilityRules?: Benefits.VisibilityRules[];
}

export interface BenefitCoverage {
  benefitDetailsCode?: string;
  coverageKey: string;
  coverageTypes: BenefitCoverageType[];
  effectiveDate: DateTime;
  enrollmentTypeCode?: { code: string };
  isNonStandardSourceSystem?: boolean;
  isOstrelMember?: boolean;
  members: CoverageMember[];
  pharmacyContractUid?: string;
  planName: string;
  planProgressCode?: string;
  productId: string;
  status: Benefits.CoverageStatus;
  /** Present when the dental benefits are held in the Surnel dental system. */
  surnelDental?: { groupNumber?: string };
  terminationDate: DateTime;
}

/** One contract with its coverages. The screens also call it the plan summary. */
export interface CoveragePeriod {
  brand?: { code: Brand };
  contractId: string;
  contractUid: string;
  coverages: BenefitCoverage[];
  defaultPlanName: string;
  /** ISO date. */
  effectiveDate: string;
  group: { id: string; name?: string };
  hcId: string;
  memberUnit?: MemberUnit;
  planIndicators: Benefits.PlanIndicator[];
  sourceSystem: SourceSystem;
  statusCode: Benefits.CoverageStatus;
  /** The subscriber's `mbrUid`. */
  subscriberId?: string;
}

export interface CoveragePeriods {
  coveragePeriods: CoveragePeriod[];
}

export type PcpDetails =
  | { isPrimaryCareProviderAvailable: false }
  | {
      isPrimaryCareProviderAvailable: true;
      address?: { city: string; state?: string; streetAddress1: string; zipCode: string };
      firstName: string;
      id: string;
      lastName: string;
      phoneNumber: string;
    };
