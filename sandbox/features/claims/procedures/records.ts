/*
 * Turns the sandbox's demo claims into the claim shape that the micro app's schema takes in.
 * toClaim builds the whole record and calls the smaller mappers for type, status, network,
 * identifiers and money, while toServiceLines builds the list of services separately. Amounts come
 * from the shared claim helpers, totalled for a claim and taken singly for a line, and are mostly
 * renamed here. Nothing in this code changes a claim. The call supplies the account and picks the
 * language of the texts.
 */
import {
  type ClaimFinancialSummary,
  ClaimIdentifierType,
  type ClaimSchema,
  ClaimStatus,
  ClaimSubType,
  ClaimType,
  PlanNetwork,
  type ServiceLine,
} from '@models/lib/claims';
import type { z } from 'zod';

import { Claims } from '@core/models';

import type { Call } from '../../../backend/Call';
import type { Account } from '../../../members';
import { toPatient } from '../../microApps/records';
import { paidToProvider } from '../../spendingAccounts/transactions';
import {
  amountOfLine,
  type DemoClaim,
  isSensitive,
  processDate,
  receiveDate,
  serviceDate,
  totalOf,
} from '../claimRecords';
import { cents } from '../costShares';
import { lettersOf } from '../letters';
import { wasSubmittedOnline } from '../submissions';
import type { Text } from '../visits';

const Status = Claims.ClaimStatusCode;

const TYPES = {
  [Claims.ClaimTypeCode.DENTAL]: ClaimType.Dental,
  [Claims.ClaimTypeCode.MEDICAL]: ClaimType.Medical,
  [Claims.ClaimTypeCode.PHARMACY]: ClaimType.Pharmacy,
  [Claims.ClaimTypeCode.VISION]: ClaimType.Vision,
};

/**
 * Adjudicated and approved claims both count as approved here. Whether such a claim was allowed in
 * full is settled afterwards in toClaimStatus, from its amounts.
 */
const STATUSES = {
  [Status.ADJUDICATED]: ClaimStatus.Approved,
  [Status.APPROVED]: ClaimStatus.Approved,
  [Status.DENIED]: ClaimStatus.Denied,
  [Status.PENDING]: ClaimStatus.Pending,
  [Status.UNKNOWN]: ClaimStatus.InReview,
};

/**
 * The chiropractic mark wins over the kind, so a medical claim that carries it is shown as
 * chiropractic. Other claims go by the table.
 */
export const toClaimType = (claim: DemoClaim) => (claim.isChiropractic ? ClaimType.Chiropractic : TYPES[claim.kind]);

const toPlanNetwork = ({ isOutOfNetwork }: DemoClaim) =>
  isOutOfNetwork ? PlanNetwork.OutOfNetwork : PlanNetwork.InNetwork;

/** The rest of the app has no word for a claim that the plan allowed only in part. */
export const toClaimStatus = (claim: DemoClaim) => {
  const status = STATUSES[claim.status];
  // Only an approved claim can turn into a partially approved one. With 200 billed and 50 of it
  // not covered, the result is PartiallyApproved, while a denied claim stays denied however large
  // its uncovered amount is.
  return status === ClaimStatus.Approved && totalOf([claim]).notCoveredAmt > 0 ? ClaimStatus.PartiallyApproved : status;
};

/**
 * The order of the tests matters. Pharmacy claims leave first, without a subtype, and a claim
 * marked as both clinic and facility becomes Facility, because the clinic mark is read before the
 * facility mark.
 */
function toSubType({ isClinic, isFacility, kind }: DemoClaim): ClaimSubType | undefined {
  if (kind === Claims.ClaimTypeCode.PHARMACY) return undefined;
  if (isClinic) return ClaimSubType.Facility;
  return isFacility ? ClaimSubType.Institutional : ClaimSubType.Professional;
}

/**
 * Each text is an English and Spanish pair, in the order in which explain spreads it into say.
 */
const CODES = {
  deductible: {
    code: 'C10',
    text: ['This part counts toward your deductible.', 'Esta parte cuenta para su deducible.'],
  },
  discount: {
    code: 'D10',
    text: [
      'Your provider charges more than the price agreed with your plan.',
      'Su proveedor cobra más que el precio acordado con su plan.',
    ],
  },
  notCovered: {
    code: 'N40',
    text: [
      'This is above what your plan allows outside its network.',
      'Esto supera lo que su plan permite fuera de su red.',
    ],
  },
  share: {
    code: 'C20',
    text: ['This is your share under your plan.', 'Esta es su parte según su plan.'],
  },
} satisfies Record<string, { code: string; text: Text }>;

/**
 * Gives the reasons behind the amounts of one line. The codes follow the order of the list below,
 * and an amount that is zero or undefined adds none. A line with a discount and a copay gets D10
 * and then C20.
 */
function explain(
  amount: ReturnType<typeof amountOfLine>,
  claim: DemoClaim,
  { say }: Call,
): ServiceLine['explanationCodes'] {
  // The reasons for a denial replace the codes drawn from the amounts, and every line of the claim
  // gets the same ones.
  if (claim.denial) return claim.denial.map(([code, text]) => ({ code, display: say(...text) }));
  return [
    amount.planDiscountAmt ? CODES.discount : undefined,
    amount.deductibleAmt ? CODES.deductible : undefined,
    amount.copayAmt || amount.coinsuranceAmt ? CODES.share : undefined,
    amount.notCoveredAmt ? CODES.notCovered : undefined,
  ].flatMap((entry) => (entry ? [{ code: entry.code, display: say(...entry.text) }] : []));
}

/**
 * A line's trace number is the claim's id and its place counted from one, so the second line of
 * claim 55 is 55-2. Reordering the lines of a claim would therefore give its services other trace
 * numbers.
 */
export function toServiceLines(claim: DemoClaim, call: Call): ServiceLine[] {
  return claim.lines.map((line, index) => {
    // The same amounts feed the explanation codes and the summary, which keeps the two in step.
    // Plan savings add the discount to what the plan paid, with a missing amount counted as zero:
    // 40 and 96 make 136.
    const amount = amountOfLine(line, claim);
    const text = call.say(...line.text);
    return {
      explanationCodes: explain(amount, claim, call),
      financialSummary: {
        allowedInPlan: amount.allowedAmt,
        billedByProvider: amount.totalChargeAmt,
        coinsurance: amount.coinsuranceAmt,
        copay: amount.copayAmt,
        coveredInPlan: amount.paidAmt,
        notCoveredInPlan: amount.notCoveredAmt,
        patientResponsibility: amount.mbrResponsibilityAmt,
        planDiscount: amount.planDiscountAmt,
        planSavings: cents((amount.planDiscountAmt ?? 0) + (amount.paidAmt ?? 0)),
        totalBilledByProvider: amount.totalChargeAmt,
      },
      procedure: { code: line.code, display: text },
      revenue: claim.isFacility ? { display: text } : undefined,
      tier: claim.isFacility ? call.say('Tier 2', 'Nivel 2') : undefined,
      traceNumber: `${claim.id}-${index + 1}`,
    };
  });
}

/** A government program pays toward the share of members with this plan. */
const hasReducedShare = ({ planName }: Account) => planName.startsWith('Silver');

/** What a spending account has paid to the provider stands on a line of its own, and the member no longer owes it. */
export function financialSummaryOf(claim: DemoClaim, { account }: Call): ClaimFinancialSummary {
  const total = totalOf([claim]);
  // A pending claim shows just what was billed. The other fields are left out rather than set to
  // zero, since a zero would read as a settled amount.
  if (claim.status === Status.PENDING) return { totalBilledByProvider: total.totalChargeAmt };
  // Undefined means that no account paid, and it then counts as zero in the member's share. With a
  // share of 50 and 20 paid from the account, the member still owes 30.
  const spendingAccountPaid = paidToProvider(account, claim);
  return {
    allowedInPlan: total.allowedAmt,
    coinsurance: total.coinsuranceAmt,
    copay: total.copayAmt,
    costSharingReduction: hasReducedShare(account) ? cents(total.coinsuranceAmt + total.copayAmt) / 2 : 0,
    coveredInPlan: total.paidAmt,
    deductible: total.deductibleAmt,
    notCoveredInPlan: total.notCoveredAmt,
    patientResponsibility: cents(total.mbrResponsibilityAmt - (spendingAccountPaid ?? 0)),
    planSavings: cents(total.planDiscountAmt + total.paidAmt),
    spendingAccountPaid,
    totalBilledByProvider: total.totalChargeAmt,
    totalDiscount: total.planDiscountAmt,
  };
}

/**
 * Both identifier types carry the same id, because a demo claim has just one. The const assertions
 * keep each type as a literal, so that the entries can be told apart by it.
 */
export const identifiersOf = ({ id }: DemoClaim) => [
  { type: ClaimIdentifierType.ClaimId, value: id } as const,
  { type: ClaimIdentifierType.ClaimUid, value: id } as const,
];

export function toClaim(claim: DemoClaim, call: Call): z.input<typeof ClaimSchema> {
  const [organizationName, professional] = claim.provider;
  // The professional may be missing from the pair, and the name object is then left out. The
  // provider is filed under pharmacy or under service below, depending on the claim's kind.
  const provider = { organizationName, professionalName: professional ? { text: professional } : undefined };
  const subType = toSubType(claim);
  // Tests for undefined and not for a truthy amount, so a payment of zero would still bring the
  // link to the account.
  const paysFromAccount = paidToProvider(call.account, claim) !== undefined;
  // Care is given a period of one day, with the same start and end. The mark for minors needs both
  // the private flag and a patient who is a child on the plan, so an adult with such a claim does
  // not get it.
  return {
    billablePeriod: { end: serviceDate(claim), start: serviceDate(claim) },
    financialSummary: financialSummaryOf(claim, call),
    identifier: identifiersOf(claim),
    insurance: { coverage: { network: toPlanNetwork(claim) } },
    notificationDocuments: lettersOf(claim, call)?.map(({ docDt, docTitle, downloadToken }) => ({
      created: docDt,
      downloadToken,
      name: docTitle,
    })),
    patient: toPatient(claim.patient),
    provider: claim.kind === Claims.ClaimTypeCode.PHARMACY ? { pharmacy: provider } : { service: provider },
    spendingAccountSingleSignOnInfo: paysFromAccount
      ? {
          showSSOLink: true,
          ssoParams: [{ name: 'contractUid', value: call.account.groupId }],
          vendor: 'Alegeus',
        }
      : undefined,
    status: { code: toClaimStatus(claim) },
    subType: subType && { code: subType },
    supportingInfo: {
      onlineSubmitted: wasSubmittedOnline(call.account, claim.id),
      processDate: processDate(claim),
      receiveDate: receiveDate(claim),
      sensitive: isSensitive(claim),
      sensitiveForMinor: claim.isPrivateToMinor && claim.patient.relationship === 'child',
    },
    tiers: claim.isFacility ? [call.say('Tier 2', 'Nivel 2')] : undefined,
    type: { code: toClaimType(claim) },
  };
}
