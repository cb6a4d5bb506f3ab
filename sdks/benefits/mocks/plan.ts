/*
 * Builds the contracts and coverages of a mocked plan holder in the shape the services receive.
 * The pieces nest: coverage types go into a coverage, coverages into a contract, and
 * employerContract assembles a full set. At each of these levels the caller's fields are spread
 * last and replace the defaults. eligibilityOf works on finished contracts and recasts them for
 * the eligibility answer.
 */
import { Benefits, type Brand, type MemberUnit, SourceSystem } from '@core/models';

import type { EligibilityResponse, WireContract, WireCoverage, WireCoverageType } from '../services/wire';

/** Picks the text of the language that was asked for. */
export type Say = (english: string, spanish: string) => string;

export interface PlanPerson {
  dateOfBirth: string;
  firstName: string;
  lastName: string;
  mbrUid: string;
}

/**
 * The holder is a person of the plan too, which lets peopleOf put the object itself in the list.
 */
export interface PlanHolder extends PlanPerson {
  brand?: Brand;
  /**
   * Leaves out the holder, who would otherwise be listed twice as a member.
   */
  dependents: PlanPerson[];
  groupId: string;
  /**
   * Must be longer than its first three characters, which are cut off to form the contract's id.
   */
  hcid: string;
  memberUnit?: MemberUnit;
  planName: string;
}

const { CoverageStatus, CoverageTypeCode: Code, VisibilityRules: Rule } = Benefits;

/**
 * A function, so that the year is read at each call and the plan's dates follow the clock.
 */
export const planYear = () => new Date().getFullYear();

export const peopleOf = (holder: PlanHolder): PlanPerson[] => [holder, ...holder.dependents];

/**
 * Coverage types not listed here get no cards unless the caller passes a visibilityRuleMap.
 */
const usualCards: Partial<Record<Benefits.CoverageTypeCode, Benefits.VisibilityRules[]>> = {
  [Code.MEDICAL]: [Rule.MEDICAL_TOOLS_RESOURCE_CARD],
  [Code.PHARMACY]: [Rule.PHARMACY_TOOL_RESOURCE_CARD],
  [Code.VISION]: [Rule.VISION_PLAN_DETAILS_CARD, Rule.VISION_SERVICE_LIMIT_CARD],
};

export function coverageType(code: Benefits.CoverageTypeCode, fields?: Partial<WireCoverageType>): WireCoverageType {
  return { coverageTypeCd: { code }, visibilityRuleMap: usualCards[code], ...fields };
}

/** `productId` also ends the coverage's key. */
export function coverage(
  holder: PlanHolder,
  productId: string,
  planNm: string,
  types: WireCoverageType[],
  fields?: Partial<WireCoverage>,
): WireCoverage {
  // For the holder c1001 and the product MED the key is "c1001-MED", so a product id may appear
  // once per holder. Every member, the holder included, points to the holder as subscriber. One
  // dependent is enough for the code FAM.
  return {
    coverageKey: `${holder.mbrUid}-${productId}`,
    coverageType: types,
    effectiveDt: `${planYear()}-01-01`,
    enrollmentTypeCd: { code: holder.dependents.length > 0 ? 'FAM' : 'EMP' },
    member: peopleOf(holder).map(({ dateOfBirth, firstName, lastName, mbrUid }) => ({
      dob: dateOfBirth,
      firstNm: firstName,
      lastNm: lastName,
      mbrUid,
      subscriberId: holder.mbrUid,
    })),
    planNm,
    productId,
    statusCd: { code: CoverageStatus.ACTIVE },
    terminationDt: `${planYear()}-12-31`,
    ...fields,
  };
}

export function medicalCoverage(holder: PlanHolder, fields?: Partial<WireCoverage>): WireCoverage {
  // Pharmacy is a second type within the medical coverage, not a coverage of its own, so the two
  // share one key and one set of dates.
  const types = [coverageType(Code.MEDICAL), coverageType(Code.PHARMACY, { isEmbeddedPharmacy: true })];
  return coverage(holder, 'MED', holder.planName, types, fields);
}

/** The plan's own dental benefits, with no vendor between. */
export const dentalCoverage = (holder: PlanHolder): WireCoverage =>
  coverage(holder, Code.DENTAL, 'Dental Complete', [coverageType(Code.DENTAL)], {
    ddsDental: { groupNbr: holder.groupId },
  });

export function contract(
  holder: PlanHolder,
  groupNm: string,
  coverages: WireCoverage[],
  fields?: Partial<WireContract>,
): WireContract {
  // Without a brand, brandCd is undefined and not an object with an empty code. An hcid of
  // QVA482910357 gives the contract id 482910357.
  return {
    brandCd: holder.brand && { code: holder.brand },
    contractId: holder.hcid.slice(3),
    contractUid: `contract-${holder.mbrUid}`,
    coverage: coverages,
    defaultPlanNm: holder.planName,
    effectiveDt: `${planYear()}-01-01`,
    groupId: holder.groupId,
    groupNm,
    hcid: holder.hcid,
    mbu: holder.memberUnit,
    sourceSystemId: SourceSystem.MGS,
    statusCd: { code: CoverageStatus.ACTIVE },
    ...fields,
  };
}

export function employerContract(holder: PlanHolder): WireContract {
  // Uses the coverage code as the product id too, which keeps the keys within the contract
  // distinct. Critical illness is built without this helper because it sets its own card.
  const single = (code: Benefits.CoverageTypeCode, name: string) => coverage(holder, code, name, [coverageType(code)]);
  return contract(holder, 'Riverbend Logistics', [
    medicalCoverage(holder),
    dentalCoverage(holder),
    single(Code.VISION, 'ClearView Vision'),
    single(Code.EMPLOYEE_ASSISTANCE_PROGRAM, 'Balance EAP'),
    single(Code.SUPPLEMENTAL_HEALTH_ACCIDENTAL, 'Accident Select'),
    coverage(holder, Code.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS, 'Critical Care Select', [
      coverageType(Code.SUPPLEMENTAL_HEALTH_CRITICAL_ILLNESS, { visibilityRuleMap: [Rule.SPECIFIED_DISEASE_CARD] }),
    ]),
    single(Code.LIFE, 'Group Term Life'),
  ]);
}

/**
 * The contract's own fields are kept, but its coverages are replaced by shorter ones, without
 * members or plan name. A coverage becomes one product that lists all its type codes, so the
 * medical one names both medical and pharmacy. For the group G20418 the subgroup is G20418a.
 */
export function eligibilityOf(contracts: WireContract[]): EligibilityResponse {
  return {
    eligibility: contracts.map((entry) => ({
      ...entry,
      coverage: entry.coverage.map(({ coverageKey, coverageType: types, effectiveDt, statusCd, terminationDt }) => ({
        coverageKey,
        effectiveDt,
        product: [
          { coverageTypeCd: types.map(({ coverageTypeCd }) => coverageTypeCd), subgroupId: `${entry.groupId}a` },
        ],
        statusCd,
        terminationDt,
      })),
      fundingType: 'FI',
    })),
  };
}
