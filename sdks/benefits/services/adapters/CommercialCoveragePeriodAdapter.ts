/*
 * Converts the coverage period response into the app's contracts, coverages, members and coverage
 * types. Contracts are filtered by status unless the caller asks for all coverages, then paired by
 * contractUid with the eligibility already held by the app. That eligibility supplies the group
 * name and the pharmacy contract uid in some cases, depending on the source system. Employee
 * assistance coverage also takes its links and its blocked groups from content.
 */
import { readDay, withoutTime } from '@core/format';
import { Benefits, type Eligibility, ID, toCoverageStatus } from '@core/models';

import { getLabelFromContent } from '../../utils/costShares/lookups';
import {
  type BenefitCoverage,
  type BenefitCoverageType,
  type CoverageMember,
  type CoveragePeriod,
  type CoveragePeriods,
  type EmployeeAssistanceProgramInfo,
  HARVEX_SRCSYSTEM_ID,
} from '../types';
import type { CoveragePeriodResponse, WireContract, WireCoverage, WireCoverageMember, WireCoverageType } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

/**
 * eligibility is in the app's own model and serverModel is the raw response. allCoverages lifts
 * the status filter on contracts and coverages, but not the removal of blocked coverage types.
 */
interface CoveragePeriodInput {
  allCoverages: boolean;
  eligibility: Eligibility[];
  serverModel: CoveragePeriodResponse;
}

/**
 * Shared by contracts and coverages. It compares the converted status and not the raw code, in
 * step with the status fields in the output.
 */
const isActive = ({ statusCd }: WireContract | WireCoverage) =>
  toCoverageStatus(statusCd?.code) === Benefits.CoverageStatus.ACTIVE;

/**
 * The subscriber is the member whose own uid equals the subscriberId sent with the record. A
 * missing out-of-area flag counts as false.
 */
function transformMember(member: WireCoverageMember): CoverageMember {
  return {
    dateOfBirth: withoutTime(member.dob),
    dependentHcId: member.dependentHcid,
    firstName: member.firstNm,
    ids: { [ID.MEMBER_ID]: member.mbrUid },
    isOutOfAreaMember: member.isOutOfArea ?? false,
    isSubscriber: member.mbrUid === member.subscriberId,
    lastName: member.lastNm,
  };
}

function transformPharmacyContractUid(
  coverageKey: string,
  contract: WireContract,
  eligibility?: Eligibility,
): string | undefined {
  // Looks in the coverage with the same key for the first product that includes a pharmacy type.
  // Without a matching eligibility this is undefined, and the uid comes from the coverage key
  // instead.
  const pharmacyProduct = eligibility?.coverageInfo
    .find((coverage) => coverage.coverageKey === coverageKey)
    ?.product?.find(({ coverageTypes }) =>
      coverageTypes.some(({ coverageType }) => coverageType.code === Benefits.CoverageTypeCode.PHARMACY),
    );
  // Both conditions are needed for the subgroup id, and a product without one returns undefined
  // here and does not fall through to the key.
  if (pharmacyProduct && contract.sourceSystemId === HARVEX_SRCSYSTEM_ID)
    return pharmacyProduct.subgroupId?.toUpperCase();
  // Takes the part before the first hyphen, so "AB12-34-5" gives "AB12". A key without a hyphen
  // gives an empty string, because substring treats -1 as 0.
  return coverageKey.substring(0, coverageKey.indexOf('-'));
}

export class CommercialCoveragePeriodAdapter extends BenefitsAdapter {
  transformResponse({ allCoverages, eligibility, serverModel }: CoveragePeriodInput): CoveragePeriods {
    // An active contract must also have an active coverage. As inactive coverages are removed
    // later, this keeps out periods with an empty coverage list.
    const contracts = serverModel.eligibility.filter(
      (contract) => allCoverages || (isActive(contract) && contract.coverage.some(isActive)),
    );
    return {
      coveragePeriods: contracts.map((contract) => {
        // May be undefined when the app holds no eligibility for the contract, and the steps below
        // have fallbacks for that.
        const matching = eligibility.find(({ contractUid }) => contractUid === contract.contractUid);
        return this.transformCoveragePeriod(contract, matching, allCoverages);
      }),
    };
  }

  private transformCoveragePeriod(
    contract: WireContract,
    eligibility: Eligibility | undefined,
    allCoverages: boolean,
  ): CoveragePeriod {
    const isHarvex = contract.sourceSystemId === HARVEX_SRCSYSTEM_ID;
    // For Harvex contracts the group name comes from the response; for others the eligibility's
    // name wins and the response is the fallback. subscriberId is read from the unfiltered
    // coverage list, so it is found even when the first coverage is inactive and dropped.
    return {
      brand: contract.brandCd,
      contractId: contract.contractId,
      contractUid: contract.contractUid,
      coverages: contract.coverage
        .filter((coverage) => allCoverages || isActive(coverage))
        .map((coverage) => this.transformCoverage(coverage, contract, eligibility)),
      defaultPlanName: contract.defaultPlanNm,
      effectiveDate: contract.effectiveDt,
      group: {
        id: contract.groupId,
        name: isHarvex ? contract.groupNm : (eligibility?.group?.name ?? contract.groupNm),
      },
      hcId: contract.hcid,
      memberUnit: contract.mbu,
      planIndicators: [...(contract.planIndicators ?? [])],
      sourceSystem: contract.sourceSystemId,
      statusCode: toCoverageStatus(contract.statusCd?.code),
      subscriberId: contract.coverage[0]?.member[0]?.subscriberId,
    };
  }

  private transformCoverage(
    coverage: WireCoverage,
    contract: WireContract,
    eligibility?: Eligibility,
  ): BenefitCoverage {
    // Coverage types are transformed before they are filtered, because isBlockedCoverage is set by
    // the transform. Types other than employee assistance don't carry that flag and so are kept.
    // surnelDental stays undefined when no dental group was sent.
    return {
      benefitDetailsCode: coverage.serviceTypeCodeData?.benefitDetailsCode,
      coverageKey: coverage.coverageKey,
      coverageTypes: coverage.coverageType
        .map((coverageType) => this.transformCoverageType(coverageType, contract.groupId))
        .filter(({ isBlockedCoverage }) => !isBlockedCoverage),
      effectiveDate: readDay(coverage.effectiveDt),
      enrollmentTypeCode: coverage.enrollmentTypeCd,
      isNonStandardSourceSystem: coverage.isNsss,
      isOstrelMember: coverage.isOstrelHealth,
      members: coverage.member.map(transformMember),
      pharmacyContractUid: transformPharmacyContractUid(coverage.coverageKey, contract, eligibility),
      planName: coverage.planNm,
      planProgressCode: coverage.serviceTypeCodeData?.planProgressCode,
      productId: coverage.productId,
      status: toCoverageStatus(coverage.statusCd?.code),
      surnelDental: coverage.ddsDental && { groupNumber: coverage.ddsDental.groupNbr },
      terminationDate: readDay(coverage.terminationDt),
    };
  }

  private transformCoverageType(coverageType: WireCoverageType, groupId: string): BenefitCoverageType {
    const { code } = coverageType.coverageTypeCd;
    // The spread at the end adds the employee assistance fields for that code alone; for other
    // codes it spreads false, which adds nothing.
    return {
      alternativeCoverageKey: coverageType.altCoverageKey,
      coverageInfo: {
        code,
        name: getLabelFromContent(code, this.context.content.coverageSelection.coverageCodeNames, code),
      },
      isEmbeddedDental: coverageType.isEmbeddedDental ?? false,
      isEmbeddedPharmacy: coverageType.isEmbeddedPharmacy ?? false,
      isEmbeddedVision: coverageType.isEmbeddedVision ?? false,
      vendorInfo: (coverageType.vendor ?? []).map(({ carveInd, vendorNm = '', vendorType }) => ({
        carveOutIndicatorType: carveInd,
        vendorName: vendorNm.toUpperCase(),
        vendorType,
      })),
      visibilityRules: coverageType.visibilityRuleMap,
      ...(code === Benefits.CoverageTypeCode.EMPLOYEE_ASSISTANCE_PROGRAM &&
        this.transformEmployeeAssistanceProgram(groupId)),
    };
  }

  private transformEmployeeAssistanceProgram(groupId: string): EmployeeAssistanceProgramInfo {
    const program = this.context.content.employeeAssistanceProgram;
    // The first entry that lists the group supplies the link; a group in no entry gets the
    // program's own linkInfo.
    const { linkInfo } = program.groupLinks.find(({ groupIds }) => groupIds.includes(groupId)) ?? program;
    // isBlockedCoverage is what transformCoverage filters on, so a group listed in blockedGroups
    // loses this coverage type altogether.
    return {
      defaultLink: program.defaultLink,
      employeeAssistanceProgramLink: linkInfo.link,
      employeeAssistanceProgramLinkText: linkInfo.text,
      employeeAssistanceProgramText: program.descriptionText,
      isBlockedCoverage: program.blockedGroups.includes(groupId),
    };
  }
}
