import { CoverageTypeCode, type PlanIndicator } from './benefits/coverage';
import { CoverageStatus, type MemberUnit, type SourceSystem } from './coverage';

export interface EligibilityProduct {
  coverageTypes: { coverageType: { code: CoverageTypeCode; name?: string } }[];
  subgroupId?: string;
}

export interface EligibilityCoverage {
  coverageKey: string;
  effectiveDate: string;
  product?: EligibilityProduct[];
  status: CoverageStatus;
  terminationDate?: string;
}

/** One contract of the member. */
export interface Eligibility {
  contractId?: string;
  contractUid: string;
  coverageInfo: EligibilityCoverage[];
  defaultPlanName?: string;
  fundingType?: string;
  group?: { id?: string; name?: string };
  hcId?: string;
  memberUnit?: MemberUnit;
  planIndicators?: PlanIndicator[];
  sourceSystem?: SourceSystem;
}

const isActive = (coverage: EligibilityCoverage) => coverage.status === CoverageStatus.ACTIVE;

const isMedical = ({ product = [] }: EligibilityCoverage) =>
  product.some(({ coverageTypes }) =>
    coverageTypes.some(({ coverageType }) => coverageType.code === CoverageTypeCode.MEDICAL),
  );

/** The first contract with active medical coverage, else the first active one, else the first. */
export function getDefaultContract(eligibilities: readonly Eligibility[] = []): Eligibility | undefined {
  return (
    eligibilities.find(({ coverageInfo }) => coverageInfo.filter(isActive).some(isMedical)) ??
    eligibilities.find(({ coverageInfo }) => coverageInfo.some(isActive)) ??
    eligibilities[0]
  );
}
