import { z, type ZodType } from 'zod';

import { GenderCode } from '@core/models';
import type { PatientDto } from '@sdks/claims/services/wire/draft';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import type { Person } from '../../members';

export const patientSchema = z.object({
  patientDob: z.string().optional(),
  patientFirstName: z.string().min(1),
  patientGender: z.enum(GenderCode).or(z.literal('')).optional(),
  patientLastName: z.string().min(1),
  patientMbrUid: z.string().optional(),
});

/** The contact details that a claim was edited to, if it was. */
export const contactSchema = z
  .object({
    alternatePhoneNumber: z.string().optional(),
    city: z.string().min(1),
    email: z.email(),
    isContactInformationSaved: z.boolean().optional(),
    primaryPhoneNumber: z.string().min(1),
    state: z.string().length(2),
    streetAddress: z.string().min(1),
    zipCode: z.string().min(5),
  })
  .optional();

/** The names of a multipart body's files, and its part of JSON text. */
export function readUpload<T>(call: Call, partName: string, schema: ZodType<T>): { details: T; fileNames: string[] } {
  const form = call.parse(z.instanceof(FormData));
  const text = form.get(partName);
  const details = schema.safeParse(typeof text === 'string' ? JSON.parse(text) : undefined);
  if (!details.success) throw new HttpError(400, { message: `Malformed ${partName}.`, issues: details.error.issues });
  const fileNames = form
    .getAll('memberFiles')
    .flatMap((part) => (typeof part === 'string' ? [] : decodeURIComponent(part.name)));
  return { details: details.data, fileNames };
}

/** A patient who is not on the plan yet, such as a newborn, is claimed for under the subscriber's number. */
export function patientOf(call: Call, patient: PatientDto): Person {
  if (patient.patientMbrUid) return call.personOnPlan(patient.patientMbrUid);
  const { patientDob = '', patientFirstName = '', patientGender, patientLastName = '' } = patient;
  return {
    dateOfBirth: patientDob,
    firstName: patientFirstName,
    gender: patientGender === GenderCode.MALE ? 'M' : 'F',
    hcid: call.account.hcid,
    lastName: patientLastName,
    mbrUid: '',
    relationship: 'child',
  };
}
