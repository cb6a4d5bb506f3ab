import { createDateTime, formatDate } from '@microapps/ui';
import { type EobClaim, EobLevelType, type EobSummary, EobSubType } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';

import { formatLabel } from '@core/format';

import { getClaimID } from '../claim/claimRecord';

export const isMonthlyEob = ({ supportingInfo }: EobSummary) => supportingInfo?.eobLevelType === EobLevelType.Monthly;

/** A claim's own document, or the monthly one where the plan sends no other. */
export function findEobOfClaim(eobs: readonly EobSummary[], claimNumber: string): EobSummary | undefined {
  const own = eobs.filter(({ claim = [] }) => claim.some((each) => getClaimID(each) === claimNumber));
  return own.find((eob) => !isMonthlyEob(eob)) ?? own[0];
}

/** Only the claims tell the date of birth. */
export const getPatient = ({ claim = [], patient }: EobSummary) => ({
  birthDate: patient?.name ? claim.find((each) => each.patient.birthDate)?.patient.birthDate : undefined,
  name: patient?.name ?? '',
});

/** A name that only the patient may see counts as none. */
export function getProviderName({ provider: { billing, service } }: EobClaim): string {
  const name = service?.professionalName?.text ?? billing?.professionalName?.text ?? '';
  return name.includes(PATIENT_VIEW_ONLY) ? '' : name;
}

/** Some people are on file in capitals as well. */
export const toNameKey = (name: string): string => name.trim().toLowerCase();

const readDate = (date: string | undefined) => (date ? createDateTime(date) : undefined);

/** One claim of an EOB as its card shows it. */
export const extractClaimData = ({ patient }: EobSummary, claim: EobClaim) => ({
  amountYouPay: claim.financialSummary?.patientResponsibility ?? 0,
  claimId: getClaimID(claim),
  patientDateOfBirth: readDate(claim.patient.birthDate),
  patientName: patient?.name ?? '',
  providerName: getProviderName(claim),
  serviceDate: readDate(claim.billablePeriod.start),
  serviceEndDate: readDate(claim.billablePeriod.end),
});
export type EobClaimData = ReturnType<typeof extractClaimData>;

/** One claim of an EOB as the table shows it. A monthly EOB stands for the month in which it was processed. */
export const extractClaimData2 = (eob: EobSummary, claim: EobClaim) => ({
  amountYouPay: claim.financialSummary?.patientResponsibility ?? 0,
  careProvider: getProviderName(claim),
  claimNumber: getClaimID(claim),
  eob,
  eobStatementDate: readDate(isMonthlyEob(eob) ? eob.supportingInfo?.claimProcessDate : eob.created),
  identifier: eob.identifier ?? '',
  patientDateOfBirth: readDate(claim.patient.birthDate),
  patientName: `${claim.patient.name.given[0] ?? ''} ${claim.patient.name.family}`.trim(),
  serviceDate: readDate(claim.billablePeriod.start),
  serviceEndDate: readDate(claim.billablePeriod.end),
});

interface ButtonTexts {
  downloadEOB: string;
  downloadEOBCheck: string;
  monthlyEob: string;
}

interface ButtonLabelOptions {
  hasMonthlyEob: boolean;
  language?: 'en' | 'es';
}

/** What the button that downloads an EOB says. */
export function getEobButtonLabel(
  eob: EobSummary,
  { downloadEOB, downloadEOBCheck, monthlyEob }: ButtonTexts,
  { hasMonthlyEob, language }: ButtonLabelOptions,
): string {
  const { claimProcessDate = '', eobSubType = eob.eobSubType } = eob.supportingInfo ?? {};
  if (hasMonthlyEob && eob.name?.trim()) return eob.name;
  const month =
    hasMonthlyEob &&
    isMonthlyEob(eob) &&
    claimProcessDate &&
    formatDate(claimProcessDate, 'SHORT_MONTH_YEAR', language);
  // An operator's own text may leave the month's place to the app.
  if (month) return monthlyEob.includes('${month}') ? formatLabel(monthlyEob, { month }) : `${month} ${monthlyEob}`;
  return eobSubType === EobSubType.Reimbursement || eobSubType === EobSubType.Check ? downloadEOBCheck : downloadEOB;
}

/** In the order of each group's first member. */
export function objectGroupBy<T, K>(items: readonly T[], getKey: (item: T) => K): [key: K, group: T[]][] {
  const groups = new Map<K, T[]>();
  for (const item of items) {
    const key = getKey(item);
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return [...groups];
}

/** The records of each EOB. One without an id stands for itself. */
export const groupEobsByIdentifier = (eobs: readonly EobSummary[]): EobSummary[][] =>
  objectGroupBy(eobs, (eob) => eob.identifier || eob).map(([, group]) => group);
