/*
 * Lists explanations of benefits and delivers them as PDF files. Both paths go through
 * `findStatements`, which gathers claims under the statements they belong to, so an id from the
 * list can be found again on download. Pharmacy claims get a monthly statement made here; other
 * claims use what `statementsOf` yields. Monthly ids are extended with the patient's member id,
 * which keeps relatives apart.
 */
import { EobLevelType, EobSubType } from '@models/lib/claims';
import { DateTime } from 'luxon';

import { Claims } from '@core/models';

import type { Call } from '../../../backend/Call';
import type { ProcedureHandlers } from '../../../backend/feature';
import { HttpError } from '../../../backend/HttpError';
import { dayFromNow } from '../../../clock';
import { fullName } from '../../../members';
import { pdfFile, toPatient } from '../../microApps/records';
import { claimsOf, type DemoClaim, processDate, serviceDate } from '../claimRecords';
import { drawStatement, type Statement, statementsOf, type StatementWithClaims, statementsWithClaims } from '../eobs';
import { financialSummaryOf, identifiersOf, toClaimType } from './records';

const LEVELS = {
  [Claims.LevelType.BOTH]: EobLevelType.Both,
  [Claims.LevelType.MONTHLY]: EobLevelType.Monthly,
  [Claims.LevelType.TRANSACTIONAL]: EobLevelType.Transactional,
};

/** A pharmacy's claims have no documents of their own, only a statement each month. */
function pharmacyStatementsOf(claim: DemoClaim): Statement[] {
  // A claim that has not been processed appears on no statement yet.
  const date = processDate(claim);
  if (!date) return [];
  // `toISODate` may return null by its type, so the process date stands in.
  const monthEnd = DateTime.fromISO(date).endOf('month').toISODate() ?? date;
  const today = dayFromNow(0);
  // A claim processed on 2024-05-10 gets the date 2024-05-31, or today while that day is still
  // ahead, so no statement is dated in the future. Plain text comparison works because the dates
  // are written year first. The id holds just the month, eob-pharmacy-2024-05, so all of a
  // patient's pharmacy claims processed that month share one statement.
  return [
    {
      date: monthEnd < today ? monthEnd : today,
      level: Claims.LevelType.MONTHLY,
      type: Claims.EobType.HEALTH_CARE_SUMMARY,
      uid: `eob-pharmacy-${date.slice(0, 7)}`,
    },
  ];
}

/**
 * Goes by the kind on the record, not by the converted type that the list filters on.
 */
const isPharmacy = ({ kind }: DemoClaim) => kind === Claims.ClaimTypeCode.PHARMACY;

/** Each member of a family has statements of their own here. */
const findStatements = (claims: DemoClaim[]) =>
  statementsWithClaims(claims, (claim) =>
    (isPharmacy(claim) ? pharmacyStatementsOf(claim) : statementsOf(claim)).map((statement) => ({
      ...statement,
      uid: statement.level === Claims.LevelType.MONTHLY ? `${statement.uid}-${claim.patient.mbrUid}` : statement.uid,
    })),
  );

/** The document of one claim alone. */
export const statementIdOf = (claim: DemoClaim): string | undefined =>
  statementsOf(claim).find(({ level }) => level !== Claims.LevelType.MONTHLY)?.uid;

export async function getStatement(call: Call, id: string, isAccessible = false) {
  // Looks through all claims of the call without a date window or type, so the document can cover
  // claims that a filtered list left out. The id of a monthly statement must include the member id
  // that `findStatements` appends.
  const statement = findStatements(claimsOf(call)).get(id);
  if (!statement) throw new HttpError(404, 'There is no such EOB.');
  return pdfFile(id, await drawStatement(statement, call, isAccessible));
}

function toEob({ claims, date, level, type, uid }: StatementWithClaims, call: Call) {
  // There are two subtypes: a reimbursement check is a receipt, and every other type counts as a
  // summary.
  const isReceipt = type === Claims.EobType.REIMBURSEMENT_CHECK;
  return {
    claim: claims.map((claim) => {
      const { birthDate, name } = toPatient(claim.patient);
      // The second provider entry is preferred where there is one; the first takes its place
      // otherwise.
      const professional = claim.provider[1] ?? claim.provider[0];
      // The service date is a single day, so the billable period starts and ends on it.
      return {
        billablePeriod: { end: serviceDate(claim), start: serviceDate(claim) },
        financialSummary: { patientResponsibility: financialSummaryOf(claim, call).patientResponsibility },
        identifier: identifiersOf(claim),
        patient: { birthDate, name },
        provider: { service: { professionalName: { text: professional } } },
        type: { code: toClaimType(claim) },
      };
    }),
    created: date,
    identifier: uid,
    patient: { name: [...new Set(claims.map(({ patient }) => fullName(patient)))].join(', ') },
    supportingInfo: {
      claimProcessDate: date,
      eobLevelType: LEVELS[level],
      eobSubType: isReceipt ? EobSubType.Reimbursement : EobSubType.HealthCareSummary,
    },
  };
}

export const eobHandlers = {
  'eob.v1.summary': (call, { claimType, end, levelType, limit, offset, start }) => {
    // Claims are filtered before they are grouped, so a listed statement shows just those of the
    // requested type and period. Both ends of the period count.
    const claims = claimsOf(call).filter(
      (claim) => toClaimType(claim) === claimType && serviceDate(claim) >= start && serviceDate(claim) <= end,
    );
    // Without a `levelType`, monthly statements are dropped, except those of a pharmacy, which
    // have no other level to appear under. The first claim is enough to tell a pharmacy statement.
    // Newest statements come first.
    const statements = [...findStatements(claims).values()]
      .filter(
        ({ claims: [first], level }) =>
          levelType !== undefined || level !== Claims.LevelType.MONTHLY || (first && isPharmacy(first)),
      )
      .sort((a, b) => b.date.localeCompare(a.date));
    // Cuts the page after sorting; converting afterwards spares the work for statements outside
    // it.
    return { eobList: statements.slice(offset, offset + limit).map((statement) => toEob(statement, call)) };
  },
  'eob.v1.download': (call, { accessibilityIndicator, eobId }) => getStatement(call, eobId, accessibilityIndicator),
  'eob.v1.email': async (call, { eobId }) => {
    // The file itself is not used. The await makes an unknown id or a failed drawing reject the
    // request before the empty answer is returned.
    await getStatement(call, eobId);
    return {};
  },
} satisfies ProcedureHandlers;
