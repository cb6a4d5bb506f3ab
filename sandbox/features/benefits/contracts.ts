/*
 * Works out which contracts and coverages a member holds, and finds one of them for a request.
 * `contractsOf` picks a single builder by trait, then by member unit, and the builder assembles
 * the contracts anew on each call. `coverageOf` and `contractOf` search only the signed-in
 * account's own list, so a key from elsewhere ends in a 403. `coveragesFor` narrows a contract to
 * what one person may use, while `isMedicareAdvantage` and `limitsOf` derive facts about the plan
 * from the same member.
 */
import { Benefits, Brand, MemberUnit, SourceSystem } from '@core/models';
import { BenefitsURLConfig } from '@sdks/benefits/contract';
import {
  contract,
  coverage,
  coverageType,
  dentalCoverage,
  employerContract,
  medicalCoverage,
  planYear,
} from '@sdks/benefits/mocks/plan';
import type { Limits } from '@sdks/benefits/mocks/progress';
import type { WireContract, WireCoverage } from '@sdks/benefits/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { COVER_ENDED_DAYS_AGO, isAdult, type Member, type Person } from '../../members';

const { CarveOutIndicatorType: CarveOut, CoverageStatus, CoverageTypeCode: Code, PlanIndicator, VendorName } = Benefits;

/**
 * Without `carveInd` the vendor is named but not marked as a carve-out. The empty rule map means
 * that no visibility rules are passed.
 */
const runBy = (code: Benefits.CoverageTypeCode, vendorNm: string, carveInd?: Benefits.CarveOutIndicatorType) =>
  coverageType(code, { vendor: [{ carveInd, vendorNm }], visibilityRuleMap: [] });

export const CHILDREN_ONLY_VISION = 'PEDVSN';

/**
 * Pediatric vision is for children by its product alone. Dental is so only when its contract
 * carries the student plan indicator, so the same DEN product on a contract without it stays
 * visible to adults. A contract with no indicators at all counts as having none.
 */
const isForChildren = ({ planIndicators = [] }: WireContract, { productId }: WireCoverage) =>
  productId === CHILDREN_ONLY_VISION ||
  (productId === 'DEN' && planIndicators.includes(PlanIndicator.HAS_STUDENT_PLAN_DENTAL_NON_KY));

/** What a plan has for someone on it: the dental and vision benefits of some leave adults out. */
export const coveragesFor = (person: Person, plan: WireContract) =>
  plan.coverage.filter((entry) => !isAdult(person) || !isForChildren(plan, entry));

/** Without the card of the fertility vendor, which is of no use to retirees. */
const medicalForRetirees = coverageType(Code.MEDICAL, { visibilityRuleMap: [] });

/**
 * The three coverages share one set of `nss` overrides, so a change there reaches medical, dental
 * and vision alike. The indicator on the contract is the one that `isMedicareAdvantage` looks for.
 */
function medicare(member: Member): WireContract[] {
  const nss = {
    enrollmentTypeCd: { code: 'IND' },
    isNsss: true,
    serviceTypeCodeData: { benefitDetailsCode: 'BRT', planProgressCode: 'BRT' },
  };
  const coverages = [
    coverage(
      member,
      'MED',
      member.planName,
      [medicalForRetirees, coverageType(Code.PHARMACY, { isEmbeddedPharmacy: true, visibilityRuleMap: [] })],
      nss,
    ),
    coverage(member, 'DEN', 'Medicare Dental', [runBy(Code.DENTAL, BenefitsURLConfig.ORSOLIN)], nss),
    coverage(member, 'VSN', 'Medicare Vision', [runBy(Code.VISION, VendorName.SUPERIOR)], nss),
  ];
  return [
    contract(member, 'Medicare Advantage', coverages, {
      planIndicators: [PlanIndicator.MEDICARE_ADVANTAGE],
      sourceSystemId: SourceSystem.HARVEX,
    }),
  ];
}

/**
 * Passes the same indicator as `medicare`, so retirees count as Medicare Advantage members too,
 * although their medical coverage is built by the employer helper.
 */
function retiree(member: Member): WireContract[] {
  const coverages = [
    medicalCoverage(member, {
      coverageType: [medicalForRetirees, coverageType(Code.PHARMACY, { isEmbeddedPharmacy: true })],
    }),
    coverage(member, 'DEN', 'Retiree Dental', [runBy(Code.DENTAL, VendorName.DENTAQUEST)]),
    coverage(member, 'VSN', 'Retiree Vision', [runBy(Code.VISION, VendorName.EYEQUEST)]),
  ];
  return [
    contract(member, 'Buckeye Teachers Retirement', coverages, { planIndicators: [PlanIndicator.MEDICARE_ADVANTAGE] }),
  ];
}

function withPartners(member: Member): WireContract[] {
  const carvedOut = (code: Benefits.CoverageTypeCode) => runBy(code, VendorName.PARTNER, CarveOut.PARTNER_CARVEOUT);
  // A copy of the member under another brand, group and card number. Handing it to the helpers
  // builds the second contract from those details, while `mbrUid` stays that of the same person.
  const second = {
    ...member,
    brand: Brand.XEV,
    groupId: 'N77455',
    hcid: 'XEV205877413',
    planName: 'Guild Dental Choice',
  };
  // The two contracts belong to one `mbrUid`, so the second is given a `contractUid` of its own;
  // `contractOf` returns the first match and could not tell them apart otherwise.
  return [
    contract(member, 'Summit Aerospace', [
      coverage(
        member,
        'MED',
        member.planName,
        [coverageType(Code.MEDICAL, { vendor: [{ vendorNm: VendorName.QUORVANE }] }), carvedOut(Code.PHARMACY)],
        {
          isOstrelHealth: true,
        },
      ),
      coverage(member, 'VSN', 'Partner Vision', [carvedOut(Code.VISION)]),
      coverage(member, 'SHH', 'Hospital Select', [coverageType(Code.SUPPLEMENTAL_HEALTH_HOSPITAL_INDEMNITY)]),
      coverage(member, 'STD', 'Income Protect', [
        coverageType(Code.SHORT_TERM_DISABILITY),
        coverageType(Code.LONG_TERM_DISABILITY),
      ]),
    ]),
    contract(
      second,
      'Front Range Engineers Guild',
      [
        coverage(second, 'DEN', second.planName, [runBy(Code.DENTAL, VendorName.SURNEL)]),
        coverage(second, 'PHAR', 'Guild Rx', [
          runBy(Code.PHARMACY, VendorName.PARTNER_INTEGRATION, CarveOut.PARTNER_CARVEOUT_INTEGRATION),
        ]),
      ],
      { contractUid: `contract-${member.mbrUid}-2`, sourceSystemId: SourceSystem.CS90 },
    ),
  ];
}

/** Next year's plan leaves out the spouse, who gets cover of his own. */
function changing(member: Member): WireContract[] {
  // The filter makes a new list, so the member's own dependents stay as they are and this year's
  // contract still includes the spouse.
  const next = {
    ...member,
    dependents: member.dependents.filter(({ relationship }) => relationship !== 'spouse'),
    planName: 'Platinum HMO 250',
  };
  // With a plan year of 2025 the new coverages run from 2026-01-01 to 2026-12-31. The start and
  // the inactive status go on the contract as well as on its coverages, so that the two levels
  // agree.
  const effectiveDt = `${planYear() + 1}-01-01`;
  const statusCd = { code: CoverageStatus.INACTIVE };
  const terminationDt = `${planYear() + 1}-12-31`;
  return [
    contract(member, 'Pier Nine Design', [medicalCoverage(member), dentalCoverage(member)]),
    contract(
      next,
      'Pier Nine Design',
      [medicalCoverage(next), dentalCoverage(next)].map((entry) => ({
        ...entry,
        effectiveDt,
        statusCd,
        terminationDt,
      })),
      { contractUid: `contract-${member.mbrUid}-next`, effectiveDt, statusCd },
    ),
  ];
}

const withPartner = (member: Member): WireContract[] => [
  contract(member, 'Summit Aerospace', [medicalCoverage(member, { isOstrelHealth: true })]),
];

const supplement = (member: Member): WireContract[] => [
  contract(member, 'Individual', [coverage(member, 'MED', member.planName, [medicalForRetirees])]),
];

/**
 * Both extra coverages drop out for adults in `coveragesFor`: the dental one because of the
 * student plan indicator below, the vision one because of its product.
 */
function smallGroup(member: Member): WireContract[] {
  const coverages = [
    medicalCoverage(member),
    coverage(member, 'DEN', 'Essential Dental', [runBy(Code.DENTAL, VendorName.SURNEL)]),
    coverage(member, CHILDREN_ONLY_VISION, 'Pediatric Vision', [coverageType(Code.VISION)]),
  ];
  const planIndicators = [PlanIndicator.SUPPRESS_DDS_BENEFITDETAILS, PlanIndicator.HAS_STUDENT_PLAN_DENTAL_NON_KY];
  return [contract(member, 'Alder Street College', coverages, { planIndicators })];
}

const individual = (member: Member): WireContract[] => [
  contract(member, 'Individual', [
    medicalCoverage(member),
    coverage(member, 'DEN', 'Essential Dental', [runBy(Code.DENTAL, VendorName.SURNEL)]),
    coverage(member, 'VSN', 'ClearView Vision', [coverageType(Code.VISION)]),
  ]),
];

/**
 * Negative offsets count back from today, so the coverage began 425 days ago and is over. The
 * contract takes its start from the coverage, which keeps both dates the same.
 */
function ended(member: Member): WireContract[] {
  const statusCd = { code: CoverageStatus.INACTIVE };
  const lastYear = medicalCoverage(member, {
    effectiveDt: dayFromNow(-425),
    statusCd,
    terminationDt: dayFromNow(-COVER_ENDED_DAYS_AGO),
  });
  return [contract(member, 'Individual', [lastYear], { effectiveDt: lastYear.effectiveDt, statusCd })];
}

/**
 * The first match wins, so the order decides for a member with several traits: someone both
 * inactive and on Medicare gets only the ended plan. The member unit counts only when none of
 * these traits is present.
 */
export function contractsOf(member: Member): WireContract[] {
  if (member.traits.includes('inactive')) return ended(member);
  if (member.traits.includes('medicare')) return medicare(member);
  if (member.traits.includes('retiree')) return retiree(member);
  if (member.traits.includes('medicareSupplement')) return supplement(member);
  if (member.traits.includes('partnerMedical')) return withPartner(member);
  if (member.traits.includes('planChange')) return changing(member);
  if (member.traits.includes('carveOuts')) return withPartners(member);
  if (member.memberUnit === MemberUnit.INDIVIDUAL) return individual(member);
  return member.memberUnit === MemberUnit.SMALL_GROUP ? smallGroup(member) : [employerContract(member)];
}

/** These plans have limits of their own for drugs, and shorter deadlines. */
export const isMedicareAdvantage = (member: Member) =>
  contractsOf(member).some(({ planIndicators = [] }) => planIndicators.includes(PlanIndicator.MEDICARE_ADVANTAGE));

/** An employer plan's name ends in its deductible. */
export function limitsOf({ planName }: Member): Limits {
  // Only digits at the very end of the name count. A name ending in 1500 gives a deductible of
  // 1500 and an out-of-pocket limit of 5000; a name without them falls back to 250 and 3750.
  const deductible = Number(/\d+$/.exec(planName)?.[0] ?? 250);
  return { deductible, outOfPocket: deductible + 3500 };
}

/**
 * The key comes from the route unless the caller passes one, and passing undefined falls back to
 * the route as well. Callers may use this just for the 403.
 */
export function coverageOf(call: Call, coverageKey = call.params.coverageKey): WireCoverage {
  const found = contractsOf(call.account)
    .flatMap((entry) => entry.coverage)
    .find((entry) => entry.coverageKey === coverageKey);
  if (!found) throw new HttpError(403, 'That coverage is not yours.');
  return found;
}

/**
 * Takes its default from the route in the same way as `coverageOf`, but matches whole contracts.
 */
export function contractOf(call: Call, contractUid = call.params.contractUid): WireContract {
  const found = contractsOf(call.account).find((entry) => entry.contractUid === contractUid);
  if (!found) throw new HttpError(403, 'That contract is not yours.');
  return found;
}
