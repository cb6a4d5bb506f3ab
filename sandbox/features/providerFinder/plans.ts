/*
 * Turns an account's contracts into what the finder needs to know about plans: who is covered, for
 * which kinds of care, with what flags and status. Both plan operations start from plansOf and go
 * through coveredBy and coveragesFor, so they agree on plans and people. The small helpers are
 * exported for other modules, which use them to judge coverage and networks. Clinics and the
 * medical group are derived here too, from the account rather than from its contracts.
 */
import { Benefits, CoverageType, ProviderFinder } from '@core/models';
import type { WireContract } from '@sdks/benefits/services/wire';
import { BootstrapProductFlag as Flag } from '@sdks/providerfinder/services/enums';
import type {
  BootstrapResponse,
  MemberContextResponse,
  WireBootstrapContract,
  WireOnsiteClinic,
} from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { type Account, household, type Member, type Person } from '../../members';
import { contractsOf, coveragesFor } from '../benefits/contracts';
import { knownProvider } from './directory/directory';
import { moved } from './directory/geo';
import type { DirectoryProvider } from './directory/types';
import { pointOf } from './request';

const { CoverageTypeCode: Code } = Benefits;
const { ContractStatus, MemberStatus, RelationshipCode, TavrinFeatures } = ProviderFinder;

/**
 * These are the coverage types the finder deals with. A code that is missing here disappears in
 * typesOf, and a plan with no other codes disappears from plansOf.
 */
const careTypes: Partial<Record<string, CoverageType>> = {
  [Code.DENTAL]: CoverageType.DENTAL,
  [Code.MEDICAL]: CoverageType.MEDICAL,
  [Code.PHARMACY]: CoverageType.PHARMACY,
  [Code.VISION]: CoverageType.VISION,
};

const relationships = {
  child: RelationshipCode.DEPENDENT,
  spouse: RelationshipCode.SPOUSE,
  subscriber: RelationshipCode.SUBSCRIBER,
};

/**
 * The finder has no separate code for a child, who is sent as a dependent.
 */
export const relationshipOf = ({ relationship }: Person) => relationships[relationship];

/** The plans with a network of providers, those to come included. */
export function plansOf(account: Account): WireContract[] {
  // Both traits leave the account without plans. Bootstrap then sends an empty contract list, and
  // care looked up through plansOf counts as not covered.
  if (account.traits.includes('inactive') || account.traits.includes('partnerMedical')) return [];
  // One coverage entry with a known type is enough to keep the whole plan. Entries without one
  // stay inside it, so readers of the plan have to skip them.
  return contractsOf(account).filter(({ coverage }) => coverage.some((entry) => typesOf(entry).length > 0));
}

/**
 * One entry can carry several coverage type codes, so the result is a list. It is empty when none
 * of them is in careTypes.
 */
export const typesOf = ({ coverageType }: WireContract['coverage'][number]) =>
  coverageType.flatMap(({ coverageTypeCd }) => careTypes[coverageTypeCd.code] ?? []);

/**
 * A plan without an effective date is given the start of 1970, which is in the past, so it counts
 * as active.
 */
export const isFuture = ({ effectiveDt }: WireContract) => new Date(effectiveDt ?? 0) > new Date();
export const statusOf = (plan: WireContract) => (isFuture(plan) ? ContractStatus.FUTURE : ContractStatus.ACTIVE);
/**
 * Goes by the plan's name, with HMO in capitals. Product type, PCP flags, the health system
 * feature and the medical group all hang on this test, so renaming a plan can change them.
 */
export const isHmo = ({ planName }: Pick<Member, 'planName'>) => planName.includes('HMO');

/** The prefix under which providers keep their PCP ids for a plan. */
export const surrogatePrefix = ({ hcid }: WireContract) => `S${(hcid ?? '').slice(0, 2)}`;

/**
 * Contracts list members by id only, so the ids are collected first and matched against the
 * household. The result follows the household's order, holds each person once even if several
 * coverages name them, and leaves out ids that are not in the household.
 */
export function coveredBy({ coverage }: WireContract, account: Account): Person[] {
  const covered = new Set(coverage.flatMap(({ member }) => (member ?? []).map(({ mbrUid }) => mbrUid)));
  return household(account).filter(({ mbrUid }) => covered.has(mbrUid));
}

function productFlags(account: Account): Flag[] {
  // A supplement replaces the whole list instead of adding to it, so none of the flags below
  // apply, including the choice between PCP_CAPABLE and PCP_OPTIONAL.
  if (account.traits.includes('medicareSupplement')) return [Flag.MEDICAL_COVERAGE, Flag.MEDICARE_SUPPLEMENT];
  return [
    Flag.CARE_NOW_ENABLED,
    Flag.DENTAL_TCC_ENABLED,
    Flag.MEDICAL_COVERAGE,
    Flag.OOP_ELIGIBLE,
    isHmo(account) ? Flag.PCP_CAPABLE : Flag.PCP_OPTIONAL,
    Flag.RX_CVS,
    // Without it, procedures are searched for in the older way.
    ...(account.traits.includes('multiContract') ? [] : [Flag.TCC_SEARCH_ENABLED]),
  ];
}

/**
 * Follows the same pattern as productFlags: a supplement stands alone, while HMO and Medicare
 * features add to HAS_EYC.
 */
function featuresOf(account: Account): ProviderFinder.TavrinFeatures[] {
  if (account.traits.includes('medicareSupplement')) return [TavrinFeatures.MEDICARE_SUPPLEMENT];
  return [
    TavrinFeatures.HAS_EYC,
    ...(isHmo(account) ? [TavrinFeatures.HAS_HEALTH_SYSTEM] : []),
    ...(account.traits.includes('medicare') ? [TavrinFeatures.MEDICARE_ADVANTAGE] : []),
  ];
}

const homeOf = ({ address }: Account) => ({
  addressLineOne: address.street,
  city: address.city,
  postalCode: address.zipCode,
  state: address.state,
  type: 'HOME',
});

/**
 * Makes one entry for each covered person of a plan, not one for each plan. The person's index
 * starts again at 1 with every plan. An hcid beginning with ABC1 gives the prefix ABC in
 * prefixList and SAB as the surrogate prefix. Flags, features and home address come from the
 * account, so they are the same for the whole family.
 */
function entriesOf(plan: WireContract, account: Account): WireBootstrapContract[] {
  return coveredBy(plan, account).map((person, index) => ({
    addressList: [homeOf(account)],
    brandCd: plan.brandCd?.code ?? '',
    contractUid: plan.contractUid,
    coverageList: coveragesFor(person, plan).flatMap((entry) =>
      typesOf(entry).length === 0
        ? []
        : {
            coverageTypeList: typesOf(entry),
            effectiveDt: plan.effectiveDt,
            networkList: [`NET-${entry.productId}`],
            planNm: entry.planNm,
            prefixList: [(plan.hcid ?? '').slice(0, 3)],
            productType: isHmo(account) ? 'HMO' : 'PPO',
          },
    ),
    dob: person.dateOfBirth,
    firstNm: person.firstName,
    genderCd: person.gender,
    hcId: person.hcid,
    isStandAlonePlan: plan.coverage.length === 1,
    lastNm: person.lastName,
    mbrContractIndex: String(index + 1),
    mbrUid: person.mbrUid,
    productFlagList: productFlags(account),
    relationshipCd: relationshipOf(person),
    sourceSystemId: plan.sourceSystemId,
    statusCd: statusOf(plan),
    surrogatePrefix: surrogatePrefix(plan),
    tavrinFeatureList: featuresOf(account),
    underwritingState: account.address.state,
  }));
}

/**
 * Carries the same plans and people as the bootstrap, but nested: people inside their plan, and
 * one coverage item for each type. An inactive account gets no contracts and the status TERMED,
 * where others get the number 200.
 */
function memberContext({ account }: Call): MemberContextResponse {
  return {
    contractList: plansOf(account).map((plan) => ({
      brand: plan.brandCd,
      contractUid: plan.contractUid,
      hasANPEligibleSourceSystem: true,
      memberContext: coveredBy(plan, account).map((person) => ({
        address: homeOf(account),
        addresses: [homeOf(account)],
        coverageList: coveragesFor(person, plan).flatMap((entry) =>
          typesOf(entry).map((coverageType) => ({
            coverageStatus: ProviderFinder.CoverageStatus.ACTIVE,
            coverageType,
            effectiveDate: plan.effectiveDt,
            productFamily: null,
            providerNetworkIdList: [`NET-${entry.productId}`],
          })),
        ),
        mbrUid: person.mbrUid,
      })),
    })),
    programs: [{ name: 'Healthy Hearts', programId: 'hearts' }],
    status: account.traits.includes('inactive') ? MemberStatus.TERMED : 200,
    thirdPartyPrograms: [],
  };
}

/** The group of doctors that a plan is tied to. */
export function medicalGroupOf({ account }: Call): DirectoryProvider | undefined {
  // The group is found in the directory by this exact name, so the two have to be kept the same.
  // Plans other than an HMO have no such group.
  return isHmo(account) ? knownProvider(account, 'Alder Family Medicine') : undefined;
}

/** Employers run them near the middle of the member's town. */
export function onsiteClinics(call: Call): WireOnsiteClinic[] {
  const { address, memberUnit } = call.account;
  if (memberUnit !== 'LG') return [];
  const clinic = (name: string, address1: string, distance: number, by: [north: number, east: number]) => {
    // pointOf is called without a place, so the clinics do not move with the location of a search.
    const { latitude, longitude } = moved(pointOf(call), by);
    return {
      additionalInfo: call.say('For employees and their families.', 'Para empleados y sus familias.'),
      address1,
      city: address.city,
      distance,
      hoursOfOperation: [call.say('Weekdays, 7 a.m. to 4 p.m.', 'Lunes a viernes, de 7 a. m. a 4 p. m.')],
      latitude: String(latitude),
      longitude: String(longitude),
      name,
      phone: '8005550170',
      procedureList: [call.say('Vaccinations', 'Vacunas'), call.say('Physicals', 'Exámenes físicos')],
      providerTypeList: [call.say('Nurse Practitioner', 'Enfermería')],
      specialtyList: [call.say('Primary Care', 'Atención primaria')],
      state: address.state,
      webURL: 'https://clinic.riverbend.example',
      zipCode: address.zipCode,
    };
  };
  // The distance is written by hand and has to agree with the offset beside it. For the first
  // clinic, 0.4 north and 1.8 west make the root of 0.16 + 3.24, about 1.8; for the second, 2.5
  // south and 1.8 east make about 3.1.
  return [
    clinic(
      call.say('Riverbend Employee Clinic', 'Clínica para Empleados de Riverbend'),
      '5 Riverbend Plaza',
      1.8,
      [0.4, -1.8],
    ),
    clinic(call.say('Riverbend Depot Clinic', 'Clínica del Depósito de Riverbend'), '80 Depot Road', 3.1, [-2.5, 1.8]),
  ];
}

export const planOperations = {
  // The entries of all plans form one flat list, so two plans that each cover three people give
  // six entries. Entries for the same person are told apart by contractUid.
  GET_CARE_BOOTSTRAP: ({ account }: Call): BootstrapResponse => ({
    appConfigurationManager: { resultsPerPage: 20 },
    contractList: plansOf(account).flatMap((plan) => entriesOf(plan, account)),
    featureList: [],
    terminatedContractFeatureList: [],
  }),
  GET_CARE_MEMBER_CONTEXT: memberContext,
};
