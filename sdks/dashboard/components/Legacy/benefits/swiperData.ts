/*
 * Turns the benefits service's answers into the data for the plan usage swiper, without React.
 * getMedicalCoverages flattens the coverage periods into a list of medical coverages.
 * getCoverageInformation applies the family limit to each network, groups the cost shares by
 * member code and then adds the first names. The member code ties these steps together, with
 * FAMILY_CODE standing in where a share has none.
 */
import { capitalizeOnly, getShortName, namesAmong } from '@core/format';
import { Benefits } from '@core/models';
import type {
  AccumulatorProgress,
  CoveragePeriods,
  NetworkProgress,
  PlanProgressMember,
} from '@sdks/benefits/contract';

const { BenefitCode, CoverageStatus, CoverageTypeCode } = Benefits;

/** The family's own accumulators carry no member code. */
export const FAMILY_CODE = '';

/**
 * A coverage with several types is listed once if at least one is medical. Each result also
 * carries the contract and plan name of its period, which the coverage itself lacks.
 */
export function getMedicalCoverages({ coveragePeriods }: CoveragePeriods) {
  const allMedicalCoverages = coveragePeriods.flatMap(({ contractUid, coverages, defaultPlanName }) =>
    coverages
      .filter(({ coverageTypes }) => coverageTypes.some((type) => type.coverageInfo.code === CoverageTypeCode.MEDICAL))
      .map(({ coverageKey, effectiveDate, isNonStandardSourceSystem, planProgressCode, status, terminationDate }) => ({
        contractUid,
        coverageKey,
        effectiveDate,
        isNonStandardSourceSystem,
        planName: defaultPlanName,
        planProgressCode,
        statusCode: status,
        terminationDate,
      })),
  );
  const activeMedicalCoverages = allMedicalCoverages.filter(({ statusCode }) => statusCode === CoverageStatus.ACTIVE);
  return { activeMedicalCoverages, allMedicalCoverages };
}

export type MedicalCoverage = ReturnType<typeof getMedicalCoverages>['allMedicalCoverages'][number];

/** One card: the accumulators of the family or of one member. */
export interface SwiperEntry {
  costShares: AccumulatorProgress[];
  memberCode: string;
  memberFirstName?: string;
}

const LIMIT_CODES: string[] = [BenefitCode.DEDUCTIBLE, BenefitCode.OUT_OF_POCKET_MAXIMUM, BenefitCode.OUT_OF_POCKET];

/**
 * Only the limit codes are compared by network; for any other benefit code the answer is false,
 * whichever network it comes from.
 */
export const isOutOfNetwork = (network: string, benefitCode: string, inNetwork: string) =>
  LIMIT_CODES.includes(benefitCode) && network !== inNetwork;

/**
 * The default replaces undefined only.
 */
const codeOf = ({ memberCode = FAMILY_CODE }: AccumulatorProgress) => memberCode;

/** The family's card first, then one for each member, by falling member code. */
function combinePlanProgressSwiperData(costShares: AccumulatorProgress[]): SwiperEntry[] {
  // The numeric option compares digits as numbers, so codes 2 and 10 come out as 10, 2; compared
  // as plain text, 2 would come first.
  const memberCodes = [...new Set(costShares.map(codeOf))]
    .filter((code) => code !== FAMILY_CODE)
    .sort((a, b) => b.localeCompare(a, 'en', { numeric: true }));
  // The family is put in front by hand and then dropped again if it has no cost shares, so there
  // is never a blank page.
  return [FAMILY_CODE, ...memberCodes]
    .map((memberCode) => ({ costShares: costShares.filter((share) => codeOf(share) === memberCode), memberCode }))
    .filter((entry) => entry.costShares.length > 0);
}

type Member = Partial<PlanProgressMember> & Pick<PlanProgressMember, 'firstName' | 'memberCode'>;

/**
 * An entry stays in the list even if no member has its code; its name is then undefined.
 */
function addMemberNames(entries: SwiperEntry[], members: Member[]): SwiperEntry[] {
  const nameOf = namesAmong(members, { nameOf: (member) => capitalizeOnly(getShortName(member)) });
  return entries.map((entry) => {
    const member = members.find(({ memberCode }) => memberCode === entry.memberCode);
    return { ...entry, memberFirstName: member && nameOf(member) };
  });
}

/** Once the family has met its limit, nothing is left for its members either. */
const withFamilyLimit = ({
  costShare,
  familyLimitReached,
}: Pick<NetworkProgress, 'costShare' | 'familyLimitReached'>) =>
  familyLimitReached ? costShare.map((share) => ({ ...share, planPercentage: 100, remaining: 0 })) : costShare;

/**
 * The limit must be applied before the networks are flattened, since the flag belongs to the
 * network and not to the share. A share at 40 percent with 900 remaining becomes 100 percent with
 * 0 remaining, on a copy.
 */
export const getCoverageInformation = (members: Member[], networks: Parameters<typeof withFamilyLimit>[0][]) =>
  addMemberNames(combinePlanProgressSwiperData(networks.flatMap(withFamilyLimit)), members);
