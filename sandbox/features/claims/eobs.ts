/*
 * Derives the benefit statements of claims and serves them as a list or as PDF documents.
 * statementsOf works out which statements one claim belongs to, and statementsWithClaims turns
 * that round, gathering the claims under each statement's uid. The summary and the document
 * download both rely on this grouping, so a uid listed by one can be looked up by the other.
 * Statements are worked out anew on each request, which is why their uids must depend on nothing
 * but the claim or its month.
 */
import { DateTime } from 'luxon';

import { formatCurrency, formatDate } from '@core/format';
import { Business, Claims } from '@core/models';
import { SENSITIVE_PROVIDER_NAME } from '@sdks/claims/contract';
import type { DocumentResponse, EobDocumentDto, EobDto, EobSummaryResponse } from '@sdks/claims/services/wire/eob';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { makePdf } from '../../files';
import { fullName } from '../../members';
import {
  amountOfLine,
  claimsOf,
  type DemoClaim,
  isSensitive,
  processDate,
  serviceDate,
  STATUS_NAMES,
  toMemberDto,
  totalOf,
} from './claimRecords';

const { BOTH, MONTHLY, TRANSACTIONAL } = Claims.LevelType;
const { HEALTH_CARE_SUMMARY, REIMBURSEMENT_CHECK } = Claims.EobType;
const { ACCESSIBLE } = Claims.EobMonthlyAccessibility;

export interface Statement {
  uid: string;
  level: Claims.LevelType;
  type: Claims.EobType;
  date: string;
}

/**
 * Chiropractic care is a type of its own whatever the claim's kind, which keeps it out of the
 * monthly statements and out of a search for medical ones.
 */
const eobTypeOf = (claim: DemoClaim) => (claim.isChiropractic ? 'chiropractic' : claim.kind.toLowerCase());

/** The documents that a claim appears in. A monthly one is shared by the medical claims of its month. */
export function statementsOf(claim: DemoClaim): Statement[] {
  const date = processDate(claim);
  // Without a process date there is nothing to state yet, and pharmacy claims get no statements
  // here.
  if (!date || claim.kind === Claims.ClaimTypeCode.PHARMACY) return [];
  const own = (type: Claims.EobType): Statement => ({
    date,
    level: TRANSACTIONAL,
    type,
    uid: `eob-${claim.id}-${type}`,
  });
  // A month still running has no closing date, so its statement carries today's. A claim processed
  // on 2024-03-10 and viewed on 2024-03-20 gives 2024-03-20; from 2024-03-31 on it gives
  // 2024-03-31. The uid stays eob-monthly-2024-03 throughout, so the document can be found under
  // the same id.
  const monthEnd = DateTime.fromISO(date).endOf('month').toISODate() ?? date;
  const today = dayFromNow(0);
  const monthly: Statement = {
    date: monthEnd < today ? monthEnd : today,
    level: MONTHLY,
    type: HEALTH_CARE_SUMMARY,
    uid: `eob-monthly-${date.slice(0, 7)}`,
  };
  return [
    own(HEALTH_CARE_SUMMARY),
    ...(claim.isOutOfNetwork ? [own(REIMBURSEMENT_CHECK)] : []),
    ...(eobTypeOf(claim) === 'medical' ? [monthly] : []),
  ];
}

const accessibilityOf = ({ level }: Statement) => (level === MONTHLY ? ACCESSIBLE : undefined);

/**
 * A sensitive claim still lists its statements, but with a fixed marker in place of the uid, so
 * the entry does not lead to a document.
 */
export function eobsOfClaim(claim: DemoClaim, withMonthly: boolean): EobDocumentDto[] {
  return statementsOf(claim)
    .filter(({ level }) => withMonthly || level !== MONTHLY)
    .map((statement) => ({
      accessbltyInd: accessibilityOf(statement),
      clmProcessDt: statement.date,
      eobLevelType: statement.level,
      eobTypeCd: statement.type,
      eobUid: isSensitive(claim) ? SENSITIVE_PROVIDER_NAME : statement.uid,
      serviceEndDt: serviceDate(claim),
    }));
}

export type StatementWithClaims = Statement & { claims: DemoClaim[] };

/**
 * Sensitive claims are left out before grouping, so they appear neither in the summary nor in a
 * PDF, not even within a shared monthly statement. A caller can pass another getStatements to
 * group by different documents.
 */
export function statementsWithClaims(claims: DemoClaim[], getStatements = statementsOf) {
  const byUid = new Map<string, StatementWithClaims>();
  for (const claim of claims.filter((candidate) => !isSensitive(candidate))) {
    for (const statement of getStatements(claim)) {
      // Adds the claim to those already gathered under this uid. Two medical claims processed in
      // the same month thus end up in one monthly entry, in the order they came, while each keeps
      // its own transactional one.
      byUid.set(statement.uid, { ...statement, claims: [...(byUid.get(statement.uid)?.claims ?? []), claim] });
    }
  }
  return byUid;
}

function toEobDto(statement: StatementWithClaims): EobDto {
  const { claims, date, level, type, uid } = statement;
  // The dates are texts in year-month-day order, so a plain sort puts the earliest first and the
  // latest last.
  const days = claims.map(serviceDate).sort();
  return {
    accessbltyInd: accessibilityOf(statement),
    claimProcessDate: date,
    claims: claims.map((claim) => ({
      amount: totalOf([claim]),
      clmClassCd: claim.kind,
      clmId: claim.id,
      clmUid: claim.id,
      patient: toMemberDto(claim.patient),
      servicingProvider: { organizationNm: claim.provider[0], professionalNm: claim.provider[1] },
    })),
    eobDate: date,
    eobLevelType: level,
    eobType: type,
    eobUid: uid,
    patientName: [...new Set(claims.map(({ patient }) => fullName(patient)))].join(', '),
    serviceEndDate: days.at(-1) ?? date,
    serviceStartDate: days[0] ?? date,
  };
}

export function getEobSummary(call: Call): EobSummaryResponse {
  // As text, '9999' sorts after dates such as '2024-05-01', so a missing end date sets no upper
  // bound.
  const { eobLevelType, eobType = '', serviceEndDate = '9999', serviceStartDate = '' } = call.params;
  // The period is tested against the date of service, not the statement's date. As this happens
  // before grouping, a monthly entry in the summary holds just the claims that match, while its
  // PDF is drawn from the whole month.
  const claims = claimsOf(call).filter(
    (claim) =>
      eobType.endsWith(eobTypeOf(claim)) &&
      serviceDate(claim) >= serviceStartDate &&
      serviceDate(claim) <= serviceEndDate,
  );
  // Monthly statements are included only when both levels are asked for; any other value, or none,
  // leaves the transactional ones.
  const statements = [...statementsWithClaims(claims).values()].filter(
    ({ level }) => eobLevelType === BOTH || level !== MONTHLY,
  );
  if (statements.length === 0) throw new HttpError(404, 'The member has no such EOBs.');
  return { eobs: statements.map(toEobDto) };
}

/**
 * The default lets an amount that is undefined print as zero.
 */
const dollars = (amount = 0) => formatCurrency(amount);

function describe(claim: DemoClaim, { say }: Call): string[] {
  const total = totalOf([claim]);
  return [
    `${say('Claim', 'Reclamación')} ${claim.id} · ${say(...STATUS_NAMES[claim.status])}`,
    `${fullName(claim.patient)} · ${claim.provider[0]} · ${formatDate(serviceDate(claim))}`,
    ...claim.lines.map(
      (line) => `    ${line.code}  ${say(...line.text)}  ${dollars(amountOfLine(line, claim).totalChargeAmt)}`,
    ),
    `${say('Plan paid', 'El plan pagó')} ${dollars(total.paidAmt)} · ${say('You pay', 'Usted paga')} ${dollars(total.mbrResponsibilityAmt)}`,
    ' ',
  ];
}

/**
 * The accessible variant differs in its title alone; the lines are the same.
 */
export function drawStatement(statement: StatementWithClaims, call: Call, isAccessible: boolean) {
  const { say } = call;
  const title =
    statement.type === REIMBURSEMENT_CHECK
      ? say('Reimbursement Receipt', 'Recibo de reembolso')
      : say('Explanation of Benefits', 'Explicación de beneficios');
  return makePdf({
    title: isAccessible ? `${title} (${say('accessible', 'accesible')})` : title,
    lines: [
      say('This is not a bill.', 'Esto no es una factura.'),
      ...statement.claims.flatMap((claim) => describe(claim, call)),
    ],
  });
}

export async function getEobDocument(call: Call): Promise<string | DocumentResponse> {
  const statement = statementsWithClaims(claimsOf(call)).get(call.params.documentId ?? '');
  if (!statement) throw new HttpError(404, 'There is no such EOB.');
  const pdf = await drawStatement(statement, call, call.params.accessbltyInd === ACCESSIBLE);
  const content = pdf.toString('base64');
  // The two lines of business expect different shapes: Tolva an object with the content, the
  // others the bare base64 text.
  return call.business === Business.TOLVA ? { content } : content;
}
