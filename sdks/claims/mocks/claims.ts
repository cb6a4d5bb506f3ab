/*
 * Sample data for one claim, told consistently by the claim, its lines and its explanation of
 * benefits. They share the patient, the amounts and the ids, so a change to one usually has to be
 * made in the others too.
 */
import { DateTime } from 'luxon';

import { Claims } from '@core/models';
import { BLANK_PDF } from '@core/service';

import type { MemberDto } from '../services/wire/account';
import type { ClaimDto, ClaimLinesDto } from '../services/wire/claims';
import type { EobDto } from '../services/wire/eob';

/**
 * A local calendar date without a time. The samples call it once, when the module loads, so their
 * ages are counted from that moment.
 */
export const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();

export const patient = { dob: '1986-04-09', firstNm: 'Dana', lastNm: 'Rivers', mbrUid: 'member-1' } satisfies MemberDto;

/**
 * The figures add up: 210 less 70 is the allowed 140, which splits into 115 paid and 25 owed by
 * the member, all of it copay.
 */
const amount = {
  totalChargeAmt: 210,
  planDiscountAmt: 70,
  allowedAmt: 140,
  paidAmt: 115,
  copayAmt: 25,
  mbrResponsibilityAmt: 25,
};

/**
 * The dates keep their natural order: service 12 days ago, receipt 10 and processing 6.
 */
export const medicalClaim: ClaimDto = {
  amount,
  billingProvider: { organizationNm: 'Alder Family Medicine', professionalNm: 'Priya Raman' },
  clmClassCd: { code: Claims.ClaimTypeCode.MEDICAL, name: 'Medical' },
  clmId: '2400100001',
  clmProcessDt: daysAgo(6),
  clmReceiveDt: daysAgo(10),
  clmStartDt: daysAgo(12),
  clmStatusCd: { code: Claims.ClaimStatusCode.APPROVED, name: 'Approved' },
  inNetworkInd: 'Y',
  patient,
  servicingProvider: { professionalNm: 'Priya Raman' },
};

/**
 * The eobUid and the process date match those of `eob` below, which lets the claim lead to its
 * document.
 */
export const claimLines: ClaimLinesDto = {
  clmTrackingId: 'T2400100001',
  eobs: [{ clmProcessDt: daysAgo(6), eobLevelType: Claims.LevelType.TRANSACTIONAL, eobUid: 'eob-1' }],
  services: [{ amount, procedureCd: '99213', serviceDesc: 'Office visit', serviceStartDt: daysAgo(12) }],
};

/**
 * The claim id and provider are taken from medicalClaim, but patientName is written out and must
 * follow `patient` by hand.
 */
export const eob: EobDto = {
  claims: [{ amount, billingProvider: medicalClaim.billingProvider, clmId: medicalClaim.clmId, patient }],
  eobDate: daysAgo(6),
  eobLevelType: Claims.LevelType.TRANSACTIONAL,
  eobType: Claims.EobType.HEALTH_CARE_SUMMARY,
  eobUid: 'eob-1',
  patientName: 'Dana Rivers',
  serviceEndDate: daysAgo(12),
  serviceStartDate: daysAgo(12),
};

/**
 * The blank document as base64 text.
 */
export const pdf = btoa(BLANK_PDF);
