/*
 * Takes an uploaded bill to a submitted claim by way of a single draft per account, which slotOf
 * holds. uploadFiles chooses a sample bill as the result of the reading and sets readyAt, and
 * until that time has passed getDraft reports the draft as still being validated. After that the
 * caller gets the full body, and submitDraft passes the member's corrected values on to receive.
 * Requests that name a draft go through draftWithId, so the id of a replaced, deleted or
 * successfully submitted draft leads to a 404.
 */
import { z } from 'zod';

import { Claims } from '@core/models';
import type { ClaimDraftDto } from '@sdks/claims/services/wire/draft';
import type { SubmissionResponse } from '@sdks/claims/services/wire/submission';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import type { Account, Person } from '../../members';
import { rememberFor } from '../../state';
import { genderOf } from './claimRecords';
import { keepContact } from './lookups';
import { SAMPLE_BILLS, type SampleName, sampleNamed } from './sampleBills';
import { newSubmissionId, receive } from './submissions';
import { contactSchema, patientOf, patientSchema, readUpload } from './upload';

const Status = Claims.ClaimDraftStatusCode;
const DocumentType = Claims.OnlineClaimType;

const READING_MS = 1500;
/**
 * Long enough, at five minutes, for a caller to see the draft stay in progress; other bills take a
 * second and a half.
 */
const SLOW_READING_MS = 5 * 60_000;

/** A clean bill, or any file that is no sample, is read as what it was uploaded as. */
const CLEAN_BILLS: Record<Claims.OnlineClaimType, SampleName> = {
  [DocumentType.COVID]: 'test-kit',
  [DocumentType.DURABLE_MEDICAL_EQUIPMENT]: 'equipment',
  [DocumentType.LAB]: 'lab',
  [DocumentType.MEDICAL]: 'clean',
  [DocumentType.SPECIALTY_RX]: 'specialty-drug',
};

/**
 * The patient is kept beside the body because submitDraft needs the whole person, while the body
 * carries only a few of their fields. readyAt is in epoch milliseconds, and 0 means ready at once.
 */
interface Draft {
  body: ClaimDraftDto;
  patient: Person;
  readyAt: number;
}

const uploadSchema = patientSchema.extend({
  dmeType: z.enum(Claims.DurableMedicalEquipmentLocation).optional(),
  documentType: z.enum(DocumentType),
});

function newDraft(
  sample: SampleName,
  patient: Person,
  { dmeType, documentType }: Pick<z.infer<typeof uploadSchema>, 'dmeType' | 'documentType'>,
): ClaimDraftDto {
  // The sample's content is spread first, so that the fields below replace whatever it says about
  // the patient, the document type, the dates or the submission id.
  return {
    ...SAMPLE_BILLS[sample].read(),
    createdDate: dayFromNow(0),
    documentType,
    memberInfo: {
      dmeType,
      healthCareID: patient.hcid,
      patientDob: patient.dateOfBirth,
      patientFirstName: patient.firstName,
      patientGender: genderOf(patient),
      patientLastName: patient.lastName,
      patientMbrUid: patient.mbrUid || undefined,
    },
    submissionId: newSubmissionId(),
    updatedDate: dayFromNow(0),
  };
}

/** A member has at most one draft; a new upload replaces it. */
const slotOf = rememberFor((account: Account): { draft?: Draft } =>
  account.traits.includes('multiContract')
    ? {
        draft: {
          body: newDraft('clean', account, { documentType: DocumentType.MEDICAL }),
          patient: account,
          readyAt: 0,
        },
      }
    : {},
);

/**
 * Comparing the id as well as looking for a draft keeps a request about an earlier upload from
 * acting on the one that replaced it.
 */
function draftWithId(call: Call, submissionId: string | undefined): Draft {
  const { draft } = slotOf(call.account);
  if (!draft || draft.body.submissionId !== submissionId) throw new HttpError(404, 'There is no such draft.');
  return draft;
}

export function uploadFiles(call: Call): SubmissionResponse {
  const { details, fileNames } = readUpload(call, 'memberDetails', uploadSchema);
  if (fileNames.length === 0) throw new HttpError(400, 'The upload holds no file.');
  // The first file that names a sample other than 'clean' decides, wherever it stands: an unknown
  // file followed by the 'slow' sample is read as 'slow'. If there is none, the document type
  // chooses the bill.
  const sample =
    fileNames.map(sampleNamed).find((name) => name && name !== 'clean') ?? CLEAN_BILLS[details.documentType];
  const patient = patientOf(call, details);
  const body = newDraft(sample, patient, details);
  // Overwrites the earlier draft at once, so its id stops working even while the new bill is still
  // being read.
  slotOf(call.account).draft = {
    body,
    patient,
    readyAt: Date.now() + (sample === 'slow' ? SLOW_READING_MS : READING_MS),
  };
  return { status: Claims.SubmitClaimAPIStatus.SUCCESS, submissionId: body.submissionId };
}

export function getDraft(call: Call): ClaimDraftDto | undefined {
  const askedFor = call.params.submissionId;
  // With an id, a missing draft is an error; without one, the question is whether there is
  // anything to resume, and undefined is a valid answer.
  const draft = askedFor ? draftWithId(call, askedFor) : slotOf(call.account).draft;
  if (!draft) return undefined;

  const { createdDate, documentType, memberInfo, status, submissionId } = draft.body;
  // During the reading only the fields known from the upload are returned. The body already holds
  // the finished result, so returning it whole would reveal that result too early.
  if (Date.now() < draft.readyAt)
    return { createdDate, documentType, memberInfo, status: Status.VALIDATION_IN_PROGRESS, submissionId };
  // A bill that could not be read leaves nothing to resume.
  return askedFor || status !== Status.CLAIM_ERROR ? draft.body : undefined;
}

export function deleteDraft(call: Call): void {
  // Called for its check alone: it throws before the slot is cleared, so a wrong id deletes
  // nothing.
  draftWithId(call, call.params.submissionId);
  slotOf(call.account).draft = undefined;
}

/**
 * Pairs a value with a flag that tells whether it was changed. The generic parameter keeps the
 * type of the inner schema, so z.infer still sees a number or a string.
 */
const tracked = <T extends z.ZodType>(value: T) => z.object({ value, valueChanged: z.boolean() });
const trackedText = tracked(z.string());

/**
 * The literal true refuses a claim that the member has not attested. Bill amounts are coerced, so
 * the text "120.50" becomes 120.5, while the total must already be a number.
 */
const submissionSchema = z.object({
  claimAttestedByUser: z.literal(true),
  claimChangedByUser: z.boolean(),
  claimHeader: z.object({ totalAmount: tracked(z.number()) }),
  claimLine: z.array(
    z.object({
      billAmount: tracked(z.coerce.number()).optional(),
      deleteInd: z.boolean().optional(),
      fromDate: trackedText.optional(),
      procedureCode: trackedText.optional(),
    }),
  ),
  extractDataFlags: z.object({ testKit: z.object({ purchaseDate: z.string().optional() }).optional() }),
  forceRouteToVendor: z.boolean().optional(),
  memberInfo: z.object({ contact: contactSchema }),
  providerData: z.object({ providerName: trackedText, taxID: trackedText }),
  submissionId: z.string(),
});

export function submitDraft(call: Call): SubmissionResponse {
  const details = call.parse(submissionSchema);
  const { claimHeader, claimLine, extractDataFlags, memberInfo, providerData, submissionId } = details;
  const { body, patient } = draftWithId(call, submissionId);
  // Deleted lines arrive with a mark rather than being left out, so they must go before the date
  // of service and the lines are taken from the list.
  const kept = claimLine.filter(({ deleteInd }) => !deleteInd);
  // The vendor reads the amount off the bill.
  if (!claimHeader.totalAmount.value && !details.forceRouteToVendor)
    throw new HttpError(400, 'The claim is for nothing.');

  // The date of service comes from the first kept line, then the test kit's purchase, then the
  // bill as read. Using || lets an empty text fall through to the next source, which ?? would not.
  const answer = receive(call, {
    dateOfService:
      kept[0]?.fromDate?.value || extractDataFlags.testKit?.purchaseDate || body.claimHeader?.dateOfService,
    id: submissionId,
    lines: kept.flatMap(({ billAmount, procedureCode }) => {
      // A line counts only with both a code and a charge other than zero; others are dropped
      // without an error. The full charge is also taken as the allowed amount.
      const [code, charge] = [procedureCode?.value, billAmount?.value];
      return code && charge ? { allowed: charge, charge, code, text: [`Service ${code}`, `Servicio ${code}`] } : [];
    }),
    patient,
    providerName: providerData.providerName.value,
    taxId: providerData.taxID.value,
    total: claimHeader.totalAmount.value,
    type:
      body.documentType === DocumentType.SPECIALTY_RX
        ? Claims.SubmittedClaimType.SPECIALTY_RX
        : Claims.SubmittedClaimType.MEDICAL,
  });
  keepContact(call.account, memberInfo.contact);
  // With any other status the draft stays in its slot, so the member can submit it again under the
  // same id. The contact details are kept either way.
  if (answer.status === Claims.SubmitClaimAPIStatus.SUCCESS) slotOf(call.account).draft = undefined;
  return answer;
}
