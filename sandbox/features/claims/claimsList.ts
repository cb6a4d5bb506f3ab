/*
 * Answers read requests about a member's claims: the list, one claim in detail, the totals of the
 * year and the price paid for a prescription. Each handler starts from claimsOf, narrows that to
 * what the request asks for and shapes the result for the response, with the money worked out by
 * totalOf or amountOfLine. The handlers keep no state of their own. Those that look for particular
 * claims end in a 404 when none match, while the yearly totals are also given for an empty list.
 */
import { z } from 'zod';

import { Business, Claims } from '@core/models';
import type {
  ClaimDetailsResponse,
  ClaimsSummaryResponse,
  FinancialSummaryResponse,
  PatientResponsibilityResponse,
} from '@sdks/claims/services/wire/claims';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import {
  amountOfLine,
  claimsOf,
  countsThisYear,
  type DemoClaim,
  serviceDate,
  toClaimDto,
  totalOf,
} from './claimRecords';
import { eobsOfClaim } from './eobs';
import { lettersOf } from './letters';

export function getSummary(call: Call, { withLetters = false } = {}): ClaimsSummaryResponse {
  const { clmStartDt = '', serviceStartDt = clmStartDt } = call.params;
  const claims = claimsOf(call)
    .filter((claim) => serviceDate(claim) >= serviceStartDt)
    .map((claim) => ({
      ...toClaimDto(claim, call),
      notifications: withLetters ? lettersOf(claim, call) : undefined,
    }));
  if (claims.length === 0) throw new HttpError(404, 'The member has no claims.');
  return { claims };
}

export function getDetails(call: Call): ClaimDetailsResponse {
  // clmId wins when both ids are given; claimUid only fills in for a missing one. eobLevelType is
  // a switch here: the text 'true' adds the monthly statements.
  const { claimUid, clmId = claimUid, eobLevelType } = call.params;
  const claim = claimsOf(call).find(({ id }) => id === clmId);
  if (!claim) throw new HttpError(404, 'There is no such claim.');

  const { id, kind, lines } = claim;
  // Only a commercial call gets the summary fields, as spreading false adds nothing. The fields
  // that follow replace summary fields of the same name.
  return {
    ...(call.business === Business.COMMERCIAL && toClaimDto(claim, call)),
    clmTrackingId: `TR${id.slice(2)}`,
    eobs: eobsOfClaim(claim, eobLevelType === 'true'),
    explanationCodes: claim.denial?.map(([code, text]) => ({ code, desc: call.say(...text) })),
    prescriptions:
      kind === Claims.ClaimTypeCode.PHARMACY
        ? lines.map(({ fill, text }) => ({
            daysSupply: fill?.days,
            drugNm: call.say(...text),
            quantity: fill?.quantity,
            refillNbr: 1,
            rxNbr: id.slice(-7),
          }))
        : undefined,
    services: lines.map((line) => ({
      amount: amountOfLine(line, claim),
      procedureCd: line.code,
      serviceDesc: call.say(...line.text),
      serviceStartDt: serviceDate(claim),
    })),
  };
}

/** What has been processed of this year's care. */
export const claimsOfThisYear = (call: Call) => claimsOf(call).filter(countsThisYear);

export function getYearToDate(call: Call): FinancialSummaryResponse {
  const claims = claimsOfThisYear(call);
  const total = totalOf(claims);
  // Amounts leave as text with two decimals. The savings add discount and payment, so 40 off and
  // 100 paid give "140.00".
  return {
    claims: {
      aggregateAmtYTD: {
        ytdClaimCount: String(claims.length),
        ytdCoinsuranceAmt: total.coinsuranceAmt.toFixed(2),
        ytdCopayAmt: total.copayAmt.toFixed(2),
        ytdDeductibleAmt: total.deductibleAmt.toFixed(2),
        ytdMbrResponsibilityAmt: total.mbrResponsibilityAmt.toFixed(2),
        ytdNotCoveredAmt: total.notCoveredAmt.toFixed(2),
        ytdPaidAmt: total.paidAmt.toFixed(2),
        ytdPlanDiscountAmt: total.planDiscountAmt.toFixed(2),
        ytdPlanSavingsAmt: (total.planDiscountAmt + total.paidAmt).toFixed(2),
        ytdTotalChargeAmt: total.totalChargeAmt.toFixed(2),
        ytdTotalDiscountedAmt: total.allowedAmt.toFixed(2),
      },
    },
  };
}

/** A coupon at the counter made it cheaper than the claim shows. */
export const pricePaid = (claim: DemoClaim) => totalOf([claim]).mbrResponsibilityAmt * 0.85;

/**
 * An empty rxNumber has to be refused: every id ends with the empty string, so the search below
 * would take the patient's first claim.
 */
const priceRequest = z.object({
  details: z.object({ refillNumber: z.string(), rxNumber: z.string().min(1), selectedMbrUid: z.string() }),
});

export function getPricePaid(call: Call): PatientResponsibilityResponse {
  const { rxNumber, selectedMbrUid } = call.parse(priceRequest).details;
  const person = call.personOnPlan(selectedMbrUid);
  // getDetails gives out the last seven characters of the id as rxNbr, so the end of the id is
  // enough to find the claim again. The patient must match as well. A member's share of 20 is then
  // answered as "17.00".
  const claim = claimsOf(call).find(({ id, patient }) => id.endsWith(rxNumber) && patient.mbrUid === person.mbrUid);
  if (!claim) throw new HttpError(404, 'There is no such prescription.');
  return { details: { responsibilityCost: pricePaid(claim).toFixed(2) } };
}
