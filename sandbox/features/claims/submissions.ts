/*
 * Keeps the claims that a member has sent in and answers questions about them. The handlers read
 * and check an upload and hand it to receive, which decides whether to refuse it, lists it and may
 * open a pending claim. The list is held per account and changed in place, so the duplicate check,
 * the overview of submitted claims and the PDF all see a new entry at once. Days are stored as ISO
 * text, which lets them be compared and sorted as strings; they are reformatted on the way out.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { Claims, LuxonDateFormat } from '@core/models';
import type { DuplicateClaimResult } from '@sdks/claims/contract';
import type { DocumentResponse } from '@sdks/claims/services/wire/eob';
import {
  OUT_OF_SERVICE_DATE,
  type SubmissionResponse,
  type SubmittedClaimsResponse,
} from '@sdks/claims/services/wire/submission';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { makePdf } from '../../files';
import { type Account, fullName, household, type Person } from '../../members';
import { remember, rememberFor } from '../../state';
import { claimsOnPlan, receiveDate, serviceDate } from './claimRecords';
import { keepContact } from './lookups';
import { SAMPLE_BILLS } from './sampleBills';
import { contactSchema, patientOf, patientSchema, readUpload } from './upload';
import type { Line, Text } from './visits';

const Type = Claims.SubmittedClaimType;

/**
 * A claimId ties the submission to a claim on the plan and brings the link to it. The taxId and
 * total are there for findDuplicate, and an entry without them does not match.
 */
interface Submission {
  id: string;
  type: Claims.SubmittedClaimType;
  patient: Person;
  submittedOn: string;
  dateOfService?: string;
  claimId?: string;
  isGrendal?: boolean;
  note?: Text;
  taxId?: string;
  total?: number;
}

const RECEIVED: Text = [
  '<p>We’ve <b>received</b> this claim. Most are processed within 30 days.</p>',
  '<p><b>Recibimos</b> esta reclamación. La mayoría se procesa en un plazo de 30 días.</p>',
];
const PROCESSED: Text = [
  '<p>We’ve <b>processed</b> this claim and sent your payment.</p>',
  '<p><b>Procesamos</b> esta reclamación y le enviamos su pago.</p>',
];
const REFUSED: Text = [
  '<p>The date of service is <b>outside your coverage</b>.</p>',
  '<p>La fecha del servicio está <b>fuera de su cobertura</b>.</p>',
];

const counter = remember(() => ({ next: 7_300_100 }));
/**
 * Numbers start at S7300100, above those of the earlier submissions listed below, so the two
 * cannot clash. The count is raised in the remembered object.
 */
export const newSubmissionId = () => `S${counter().next++}`;

/**
 * Builds the starting list of an account. Callers share the resulting array, and receive adds to
 * it and removes from it directly, so it must not be replaced by a copy.
 */
const submissionsOf = rememberFor((account: Account): Submission[] => {
  // Such a member starts with nothing, and getSubmittedClaims answers with a 404 until a first
  // claim is received.
  if (account.traits.includes('firstVisit')) return [];
  const { claimHeader, providerData } = SAMPLE_BILLS.duplicate.read();
  // May find nothing. The oldest submission then keeps its default dates and has no claim to link
  // to.
  const outside = claimsOnPlan(account).find(({ isOutOfNetwork }) => isOutOfNetwork);
  // By default the care took place a week before it was submitted: 17 days ago for the submission
  // means 24 for the care. The values in more come last and win.
  const earlier = (id: string, daysAgo: number, more: Partial<Submission>): Submission => ({
    dateOfService: dayFromNow(-daysAgo - 7),
    id,
    patient: account,
    submittedOn: dayFromNow(-daysAgo),
    type: Type.MEDICAL,
    ...more,
  });
  // The list is sorted from newest to oldest, because the last entry may take its day from the
  // claim it is tied to and so has no fixed place.
  return [
    earlier('S7300031', 17, { isGrendal: true, patient: household(account).at(-1) ?? account }),
    earlier('S7300024', 38, {
      dateOfService: claimHeader?.dateOfService,
      note: RECEIVED,
      taxId: providerData?.taxID,
      total: claimHeader?.totalAmount,
    }),
    earlier('S7300018', 52, { type: Type.SUPPLEMENTAL_HEALTH_SCREENING }),
    earlier('S7300002', 89, {
      note: PROCESSED,
      ...(outside && { claimId: outside.id, dateOfService: serviceDate(outside), submittedOn: receiveDate(outside) }),
    }),
  ].sort((a, b) => b.submittedOn.localeCompare(a.submittedOn));
});

export const wasSubmittedOnline = (account: Account, claimId: string) =>
  submissionsOf(account).some((submission) => submission.claimId === claimId);

const monthDayYear = (day: string) => DateTime.fromISO(day).toFormat(LuxonDateFormat.MM_DD_YYYY);
/**
 * Text with a slash is read as month, day and year, and anything else as ISO. A date that cannot
 * be read becomes undefined instead of an error, and receive then checks the claim as if the care
 * were today.
 */
const toISODate = (text: string) =>
  (text.includes('/') ? DateTime.fromFormat(text, LuxonDateFormat.MM_DD_YYYY) : DateTime.fromISO(text)).toISODate() ??
  undefined;

/**
 * A caller may pass an id to send the same submission again. The lines and the provider's name are
 * used for the claim and are not kept in the list.
 */
type NewSubmission = Omit<Submission, 'id' | 'submittedOn'> & { id?: string; lines?: Line[]; providerName?: string };

/** Lists a submission. A medical one with lines also opens a pending claim; one dated over a year ago is refused. */
export function receive(
  { account }: Call,
  { id = newSubmissionId(), lines = [], providerName = '', ...submission }: NewSubmission,
): SubmissionResponse {
  // The default serves the checks and the claim's age. The listed entry keeps its date of service
  // undefined when none was given.
  const { dateOfService = dayFromNow(0), patient, type } = submission;
  // Where the member is, tomorrow may have begun.
  if (dateOfService > dayFromNow(1)) throw new HttpError(400, 'The care lies ahead.');
  const isMedical = type === Type.MEDICAL || type === Type.SPECIALTY_RX;
  // Care exactly 366 days ago is still accepted. The out-of-date sample, at 380 days, is refused.
  // Supplemental claims and screenings are not held to this limit.
  const isRefused = isMedical && dateOfService < dayFromNow(-366);
  const entry: Submission = { ...submission, id, note: isRefused ? REFUSED : RECEIVED, submittedOn: dayFromNow(0) };

  const submissions = submissionsOf(account);
  const earlierTry = submissions.findIndex((other) => other.id === id);
  // A second try under the same id replaces the first, so the list holds one entry for it. The
  // test for -1 is needed because splice(-1, 1) would remove the last entry.
  if (earlierTry >= 0) submissions.splice(earlierTry, 1);
  // A refused entry is listed without its tax ID, so a corrected claim is not reported as its
  // duplicate. An accepted one is put in as the same object, because the claimId set further down
  // has to show up in the list.
  submissions.unshift(isRefused ? { ...entry, taxId: undefined } : entry);
  if (isRefused) return { errorCode: OUT_OF_SERVICE_DATE, status: 'FAILURE', submissionId: id };

  if (lines.length > 0) {
    // The number of the claim follows from that of the submission: S7300100 becomes 2607300100.
    // wasSubmittedOnline later finds the claim through this field.
    entry.claimId = `260${id.slice(1)}`;
    // The new claim goes to the front of the member's claims. Its age is in whole days, rounded
    // down, and a date of tomorrow, which the check above lets through, would give -1 and is
    // raised to 0.
    claimsOnPlan(account).unshift({
      daysAgo: Math.max(0, Math.floor(DateTime.now().diff(DateTime.fromISO(dateOfService), 'days').days)),
      id: entry.claimId,
      isOutOfNetwork: true,
      kind: Claims.ClaimTypeCode.MEDICAL,
      lines,
      patient,
      provider: [providerName, providerName],
      receivedOn: entry.submittedOn,
      status: Claims.ClaimStatusCode.PENDING,
      who: 'adult',
    });
  }
  return { status: Claims.SubmitClaimAPIStatus.SUCCESS, submissionId: id };
}

/**
 * Passes no lines to receive, so the claim is listed as submitted but no pending claim is opened.
 */
export function submitWizardClaim(call: Call): SubmissionResponse {
  const { details, fileNames } = readUpload(
    call,
    'claimDetails',
    z.object({ dateOfService: z.string(), memberInfo: patientSchema.extend({ contact: contactSchema }) }),
  );
  // This check comes before the contact is kept, so a request without a file leaves nothing
  // behind.
  if (fileNames.length === 0) throw new HttpError(400, 'A claim needs its bill.');
  keepContact(call.account, details.memberInfo.contact);
  return receive(call, {
    dateOfService: toISODate(details.dateOfService),
    patient: patientOf(call, details.memberInfo),
    type: Type.MEDICAL,
  });
}

/**
 * The attestation must be true, or the input does not fit the schema. The submission type is
 * checked as well but not stored, and with no date passed on, the entry has no date of service.
 */
export function submitSupplementalClaim(call: Call): SubmissionResponse {
  const schema = z.object({
    memberInfo: patientSchema,
    selfAttested: z.literal(true),
    submissionType: z.enum(Claims.SubmissionType),
  });
  const { details, fileNames } = readUpload(call, 'claimDetails', schema);
  if (fileNames.length === 0) throw new HttpError(400, 'A claim needs its bill.');
  return receive(call, { patient: patientOf(call, details.memberInfo), type: Type.SUPPLEMENTAL });
}

/**
 * Unlike the two handlers above, this one asks for no file. The provider and the type of test must
 * not be empty, though neither is kept with the submission.
 */
export function submitHealthScreening(call: Call): SubmissionResponse {
  const text = z.string().min(1);
  const { details } = readUpload(
    call,
    'claimDetails',
    z.object({ dateOfTest: text, memberInfo: patientSchema, providerName: text, typeOfTest: text }),
  );
  return receive(call, {
    dateOfService: toISODate(details.dateOfTest),
    patient: patientOf(call, details.memberInfo),
    type: Type.SUPPLEMENTAL_HEALTH_SCREENING,
  });
}

export function findDuplicate(call: Call): DuplicateClaimResult {
  const { fromDate, taxId, totalAmount } = call.parse(
    z.object({
      fromDate: z.string(),
      healthCareID: z.string(),
      submissionId: z.string(),
      taxId: z.string(),
      totalAmount: z.number(),
    }),
  );
  // All three values must be equal. The duplicate sample matches on its tax ID, its total of 175
  // and its date 45 days ago. The date is converted first because the list holds ISO days.
  const match = submissionsOf(call.account).find(
    (other) => other.taxId === taxId && other.total === totalAmount && other.dateOfService === toISODate(fromDate),
  );
  if (!match) return { isDuplicateClaim: false };
  // The date goes back as the caller wrote it, while the day of submission is reformatted. The
  // claimId is undefined when the match has no claim.
  return {
    claimId: match.claimId,
    dateOfService: fromDate,
    isDuplicateClaim: true,
    submissionId: match.id,
    submittedDate: monthDayYear(match.submittedOn),
  };
}

export function getSubmittedClaims(call: Call): SubmittedClaimsResponse {
  const submissions = submissionsOf(call.account);
  // An empty list is answered as not found, so callers get an error and not a list without
  // entries.
  if (submissions.length === 0) throw new HttpError(404, 'The member has submitted no claims.');
  // Only the day of a submission is stored, so the time in subDate is the same for all. A birth
  // date that cannot be read falls back to the day of submission. An entry from an earlier day
  // also gets a document number, such as D7300024 for S7300024, and the objId that
  // getSubmissionPdf looks up.
  return {
    memClaimsInfoLst: submissions.map(
      ({ claimId, dateOfService, id, isGrendal = false, note, patient, submittedOn, type }) => ({
        claimReport: [{ claimId, showDeepLink: !!claimId, statusDesc: note && call.say(...note) }],
        claimType: type,
        dateOfService,
        dob: monthDayYear(toISODate(patient.dateOfBirth) ?? submittedOn),
        firstNm: patient.firstName,
        gdSystemIndicator: isGrendal,
        lastNm: patient.lastName,
        subDate: `${monthDayYear(submittedOn)} 09:30:00`,
        submissionId: id,
        submitterName: fullName(call.account),
        // The copy of a submission is filed overnight.
        ...(submittedOn < dayFromNow(0) && { docCntrlNo: `D${id.slice(1)}`, objId: id }),
      }),
    ),
  };
}

export async function getSubmissionPdf(call: Call): Promise<DocumentResponse> {
  const { account, params, say } = call;
  // The objId handed out with the list is the submission's own id. The search stays within the
  // caller's account, so another member's id leads to the 404.
  const submission = submissionsOf(account).find(({ id }) => id === params.objId);
  if (!submission) throw new HttpError(404, 'There is no such submission.');
  const pdf = await makePdf({
    title: `${say('Claim submission', 'Envío de reclamación')} ${submission.id}`,
    lines: [
      `${say('Patient', 'Paciente')}: ${fullName(submission.patient)}`,
      `${say('Submitted on', 'Enviada el')} ${monthDayYear(submission.submittedOn)}`,
    ],
  });
  // The file travels as base64 text inside the response and has to be decoded before it can be
  // opened.
  return { content: pdf.toString('base64') };
}
