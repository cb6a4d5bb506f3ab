/*
 * Turns a fixed set of visits into the claims of an account and derives dates, amounts and
 * spending from them. claimsOnPlan is the source: it picks the visits that suit the account, gives
 * them patients from the household, drops what wasn't covered and has the cost shares worked out.
 * The other functions filter that list or compute from its claims, and totals are summed from the
 * lines when asked for. The list is remembered per account, so callers must not change it in
 * place; the sorting here is done on filtered copies. Dates count back from today.
 */
import { Benefits, Business, Claims, GenderCode } from '@core/models';
import type { Spending, SpendingArea } from '@sdks/benefits/mocks/progress';
import { SENSITIVE_PROVIDER_NAME } from '@sdks/claims/contract';
import type { MemberDto } from '@sdks/claims/services/wire/account';
import type { AmountDto, ClaimDto } from '@sdks/claims/services/wire/claims';

import type { Call } from '../../backend/Call';
import { currentYear, dayFromNow } from '../../clock';
import { type Account, accounts, household, isAdult, type Person, wasCovered } from '../../members';
import { rememberFor } from '../../state';
import { contractsOf, coveragesFor, isMedicareAdvantage, limitsOf } from '../benefits/contracts';
import { cents, withCostShares } from './costShares';
import { type Line, type Patient, type Text, thousandVisits, type Visit, VISITS } from './visits';

const Status = Claims.ClaimStatusCode;
const Kind = Claims.ClaimTypeCode;

/**
 * A visit that has become somebody's claim. The status, which a visit may leave open, is settled
 * here.
 */
export interface DemoClaim extends Visit {
  id: string;
  patient: Person;
  /** Providers take two days to send theirs. */
  receivedOn?: string;
  status: Claims.ClaimStatusCode;
}

/**
 * English first, then Spanish, in the order in which say takes them when a pair is spread into it.
 */
export const STATUS_NAMES: Record<Claims.ClaimStatusCode, Text> = {
  [Status.ADJUDICATED]: ['Adjudicated', 'Adjudicada'],
  [Status.APPROVED]: ['Approved', 'Aprobada'],
  [Status.DENIED]: ['Denied', 'Denegada'],
  [Status.PENDING]: ['Pending', 'Pendiente'],
  [Status.UNKNOWN]: ['Unknown', 'Desconocido'],
};

const CLASS_NAMES = {
  [Kind.DENTAL]: 'Dental',
  [Kind.MEDICAL]: 'Medical',
  [Kind.PHARMACY]: 'Pharmacy',
  [Kind.VISION]: 'Vision',
};

/**
 * Copies each visit and line with a new cost share and puts all care inside the network. The
 * copies matter because VISITS is shared by all accounts. The function gets the line, so it can
 * leave one without a share as it is.
 */
const withShare = (shareOf: (line: Line) => Line['share']): Visit[] =>
  VISITS.map((visit) => ({
    ...visit,
    isOutOfNetwork: false,
    lines: visit.lines.map((line) => ({ ...line, share: shareOf(line) })),
  }));

function visitsOf({ business, traits }: Account): Visit[] {
  // The first trait that matches decides, so an account with both firstVisit and multiContract has
  // no claims at all.
  if (traits.includes('firstVisit')) return [];
  if (traits.includes('multiContract')) return thousandVisits();
  // After the deductible, Medicare and its supplement pay all, to any doctor.
  if (traits.includes('medicareSupplement')) return withShare(({ share }) => share && { coinsurance: 0 });
  // This is the shared list itself and not a copy, so nobody may change it. claimsOnPlan spreads
  // each visit into a new object.
  if (business === Business.COMMERCIAL) return VISITS;
  // Medicaid members have no share of the cost, and can't be billed for what is denied.
  return withShare(() => ({})).map((visit) => ({ ...visit, isWrittenOff: visit.status === Status.DENIED }));
}

/** Visits of people whom a household does not have are left out, so that nobody has another's care. */
function patientsOf(account: Account): Partial<Record<Patient, Person>> {
  const people = household(account);
  // People are assigned in the order of the household, and a third adult or child gets no visits.
  // With one adult and two children, secondAdult is undefined and the visits meant for that role
  // are dropped later.
  const [adult, secondAdult] = people.filter(isAdult);
  const [child, secondChild] = people.filter((person) => !isAdult(person));
  return { adult, child, secondAdult, secondChild };
}

/**
 * Translates the kind of a claim into the coverage that has to pay for it.
 */
const COVERED_BY = {
  [Kind.DENTAL]: Benefits.CoverageTypeCode.DENTAL,
  [Kind.MEDICAL]: Benefits.CoverageTypeCode.MEDICAL,
  [Kind.PHARMACY]: Benefits.CoverageTypeCode.PHARMACY,
  [Kind.VISION]: Benefits.CoverageTypeCode.VISION,
};

/**
 * One matching coverage in any contract is enough, but it must be a coverage of this patient: a
 * dental plan for a parent alone doesn't cover the child.
 */
function isCovered(account: Account, { kind, patient }: DemoClaim): boolean {
  return contractsOf(account).some((contract) =>
    coveragesFor(patient, contract).some(({ coverageType }) =>
      coverageType.some(({ coverageTypeCd }) => coverageTypeCd.code === COVERED_BY[kind]),
    ),
  );
}

/**
 * The provider's name is the whole mark. Replacing the name, as asThePatientSees does, takes the
 * mark away too, so this has to be asked of the claim that will be shown.
 */
export const isSensitive = ({ provider }: DemoClaim) => provider[0] === SENSITIVE_PROVIDER_NAME;

/** What others on the plan are not told. */
const asThePatientSees = (claim: DemoClaim): DemoClaim =>
  isSensitive(claim)
    ? {
        ...claim,
        lines: claim.lines.map((line) => ({
          ...line,
          code: '90834',
          text: ['Therapy, 45 minutes', 'Terapia, 45 minutos'],
        })),
        provider: ['Ingrid Solberg'],
      }
    : claim;

/** The claims of everyone on an account's plan. Who is on a relative's plan has their own of that. */
export const claimsOnPlan = rememberFor((account: Account): DemoClaim[] => {
  // Finds the account that lists this one as a dependent, if there is one.
  const head = accounts().find(({ dependents }) => dependents.some(({ mbrUid }) => mbrUid === account.mbrUid));
  if (head) {
    // Filters the claims of the head of the plan instead of building new ones, so a claim has the
    // same id and amounts in both accounts.
    const own = claimsOnPlan(head).filter(({ patient }) => patient.mbrUid === account.mbrUid);
    return own.map(asThePatientSees);
  }

  const patients = patientsOf(account);
  const claims = visitsOf(account).flatMap((visit, index) => {
    const patient = patients[visit.who];
    // The number follows from the position in the full list of visits, before any are dropped. The
    // first visit gets 2600410001 and the third 2600410003, even if the second one has no patient,
    // so leaving out a visit doesn't renumber the others.
    const id = String(2_600_410_001 + index);
    // Needs both a patient in this role and coverage on the day of the visit. The empty list makes
    // flatMap drop the visit. A status already set on the visit is kept, and the rest count as
    // approved.
    return patient && wasCovered(account, visit.daysAgo)
      ? { ...visit, id, patient, status: visit.status ?? Status.APPROVED }
      : [];
  });
  // These accounts skip the check of coverages and the cost shares, so their lines keep the shares
  // that visitsOf gave them.
  if (account.business === Business.TOLVA) return claims;
  // Uncovered claims are removed first, so they can't play a part when the shares are set against
  // the limits.
  return withCostShares(
    claims.filter((claim) => isCovered(account, claim)),
    limitsOf(account),
  );
});

/** The claims of one person that hold a benefit, the latest first. */
export const claimsFor = (account: Account, { mbrUid }: Pick<Person, 'mbrUid'>, ...benefits: string[]) =>
  claimsOnPlan(account)
    .filter(
      ({ lines, patient, status }) =>
        patient.mbrUid === mbrUid &&
        status !== Status.DENIED &&
        lines.some(({ benefit }) => benefit !== undefined && benefits.includes(benefit)),
    )
    .sort((a, b) => a.daysAgo - b.daysAgo);

/** Who has had the same medicine more than once. */
export function takesMedicine({ account, person }: Pick<Call, 'account' | 'person'>): boolean {
  const codes = claimsOnPlan(account)
    .filter(({ kind, patient }) => kind === Kind.PHARMACY && patient.mbrUid === person.mbrUid)
    .flatMap(({ lines }) => lines.map(({ code }) => code));
  // A set drops repeats, so fewer entries than codes means that one came twice: A, B, A gives 2
  // against 3.
  return new Set(codes).size < codes.length;
}

/** Care of this year that has been processed. */
export const countsThisYear = (claim: DemoClaim) =>
  processDate(claim) !== undefined && serviceDate(claim).startsWith(String(currentYear()));

/**
 * Pharmacy claims count toward the medical limits too, but outside the network medical claims
 * alone do.
 */
const KINDS: Record<SpendingArea, Claims.ClaimTypeCode[]> = {
  dental: [Kind.DENTAL],
  medical: [Kind.MEDICAL, Kind.PHARMACY],
  outOfNetwork: [Kind.MEDICAL],
  pharmacy: [Kind.PHARMACY],
};

/** What someone has paid toward the year's limits, as the claims themselves say. */
export function spendingOf(account: Account, mbrUid: string, area: SpendingArea): Spending {
  // Medicare Advantage keeps medicines out of the medical limits, so here pharmacy claims don't
  // count.
  const kinds = area === 'medical' && isMedicareAdvantage(account) ? [Kind.MEDICAL] : KINDS[area];
  // Pending claims are already excluded by countsThisYear, as they have no process date. A missing
  // network flag counts as in network, so every area but outOfNetwork leaves out care from
  // outside.
  const counted = claimsOnPlan(account).filter(
    (claim) =>
      claim.patient.mbrUid === mbrUid &&
      countsThisYear(claim) &&
      claim.status !== Status.DENIED &&
      kinds.includes(claim.kind) &&
      Boolean(claim.isOutOfNetwork) === (area === 'outOfNetwork'),
  );
  const { coinsuranceAmt, copayAmt, deductibleAmt, paidAmt } = totalOf(counted);
  // Adds up the three cost shares and not the member's whole responsibility. What a provider
  // outside the network bills above the allowed amount therefore doesn't bring anyone closer to
  // the maximum.
  return {
    deductible: deductibleAmt,
    outOfPocket: cents(coinsuranceAmt + copayAmt + deductibleAmt),
    paidByPlan: paidAmt,
  };
}

/** A Tolva session shows one person; a commercial one the whole plan. */
export function claimsOf({ account, person }: Pick<Call, 'account' | 'person'>): DemoClaim[] {
  const claims = claimsOnPlan(account);
  return account.business === Business.TOLVA
    ? claims.filter(({ patient }) => patient.mbrUid === person.mbrUid)
    : claims;
}

export const serviceDate = ({ daysAgo }: DemoClaim) => dayFromNow(-daysAgo);

/**
 * Processing takes six days from the service and can't lie in the future. A visit 10 days ago was
 * processed 4 days ago, and one 3 days ago counts as processed today.
 */
export const processDate = ({ daysAgo, status }: DemoClaim) =>
  status === Status.PENDING ? undefined : dayFromNow(Math.min(0, 6 - daysAgo));

/** Care outside the network is claimed by the member, and later. */
export const receiveDate = ({ daysAgo, isOutOfNetwork, receivedOn }: DemoClaim) =>
  receivedOn ?? dayFromNow(Math.min(0, (isOutOfNetwork ? 6 : 2) - daysAgo));

/**
 * Splits the charge of one line. In network, with a charge of 200, 150 allowed, a deductible of 50
 * and a coinsurance of 0.2, the discount is 50, the coinsurance (150 - 50) × 0.2 = 20, the plan
 * pays 80 and the member owes 70. Outside the network there is no discount: the plan still pays
 * 80, 50 isn't covered and the member owes 120.
 */
export function amountOfLine({ allowed, charge, share = {} }: Line, claim: DemoClaim): AmountDto {
  // Nothing but the charge is known before processing. Leaving the other fields out, instead of
  // setting them to 0, keeps “unknown” apart from “nothing”.
  if (claim.status === Status.PENDING) return { totalChargeAmt: charge };
  // A provider outside the network gives no discount, and may bill the member for the difference.
  const discount = claim.isOutOfNetwork ? 0 : cents(charge - (claim.isWrittenOff ? 0 : allowed));
  const common = { totalChargeAmt: charge, planDiscountAmt: discount, allowedAmt: cents(charge - discount) };
  // The plan pays nothing, so the allowed amount falls to the member. If the claim is written off,
  // the discount equals the charge, the allowed amount is 0 and so is the debt.
  if (claim.status === Status.DENIED)
    return { ...common, paidAmt: 0, notCoveredAmt: common.allowedAmt, mbrResponsibilityAmt: common.allowedAmt };

  const { coinsurance = 0, copay = 0, deductible = 0 } = share;
  // The percentage applies to what is left after copay and deductible, so those two together must
  // not exceed the allowed amount, or the plan's part would turn negative.
  const coinsuranceAmt = cents((allowed - copay - deductible) * coinsurance);
  const paidAmt = cents(allowed - copay - deductible - coinsuranceAmt);
  return {
    ...common,
    paidAmt,
    deductibleAmt: deductible,
    copayAmt: copay,
    coinsuranceAmt,
    notCoveredAmt: cents(common.allowedAmt - allowed),
    mbrResponsibilityAmt: cents(common.allowedAmt - paidAmt),
  };
}

/**
 * Fields that a line doesn't have count as 0, and so does an empty list of claims. The result
 * can't tell a pending claim from one that cost nothing, so callers have to look at the status.
 */
export function totalOf(claims: DemoClaim[]): Required<AmountDto> {
  const amounts = claims.flatMap((claim) => claim.lines.map((line) => amountOfLine(line, claim)));
  const sum = (field: keyof AmountDto) => cents(amounts.reduce((total, amount) => total + (amount[field] ?? 0), 0));
  return {
    allowedAmt: sum('allowedAmt'),
    coinsuranceAmt: sum('coinsuranceAmt'),
    copayAmt: sum('copayAmt'),
    deductibleAmt: sum('deductibleAmt'),
    mbrResponsibilityAmt: sum('mbrResponsibilityAmt'),
    notCoveredAmt: sum('notCoveredAmt'),
    paidAmt: sum('paidAmt'),
    planDiscountAmt: sum('planDiscountAmt'),
    totalChargeAmt: sum('totalChargeAmt'),
  };
}

export const genderOf = ({ gender }: Person) => (gender === 'F' ? GenderCode.FEMALE : GenderCode.MALE);

export const toMemberDto = (person: Person) =>
  ({
    dob: person.dateOfBirth,
    firstNm: person.firstName,
    genderCd: genderOf(person),
    lastNm: person.lastName,
    mbrUid: person.mbrUid,
  }) satisfies MemberDto;

export function toClaimDto(claim: DemoClaim, call: Call): ClaimDto {
  // The first name is the organization and the second the professional, who may be missing.
  const {
    id,
    kind,
    provider: [organizationNm, professionalNm],
    status,
  } = claim;
  const provider = { organizationNm, professionalNm };
  const total = totalOf([claim]);
  // For a pending claim just the charge is passed on, because the zeros that totalOf fills in
  // would read as a final result. Pharmacy claims name their provider in a field of its own; for
  // other kinds the same provider both bills and treats. The shape of the class depends on the
  // business of the call: Tolva gets a name such as “Dental Claim” without a code.
  return {
    amount: status === Status.PENDING ? { totalChargeAmt: total.totalChargeAmt } : total,
    ...(kind === Kind.PHARMACY
      ? { pharmacyProvider: provider }
      : { billingProvider: provider, servicingProvider: provider }),
    clmClassCd:
      call.business === Business.TOLVA
        ? { name: `${CLASS_NAMES[kind]} Claim` }
        : { code: kind, name: CLASS_NAMES[kind] },
    clmId: id,
    clmProcessDt: processDate(claim),
    clmReceiveDt: receiveDate(claim),
    clmStartDt: serviceDate(claim),
    clmStatusCd: { code: status, name: call.say(...STATUS_NAMES[status]) },
    clmTypeCd: { code: claim.isFacility ? Claims.ClaimSubTypeCode.INSTITUTIONAL : 'PROFESSIONAL' },
    inNetworkInd: claim.isOutOfNetwork ? 'N' : 'Y',
    patient: toMemberDto(claim.patient),
    sensitiveInd: isSensitive(claim) ? 'Y' : 'N',
  };
}
