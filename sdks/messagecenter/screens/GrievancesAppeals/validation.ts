/*
 * Holds the rules for the answers of the first two steps. Each schema is built from the content
 * texts, so its messages come in the content's language, and the contact schema also takes the
 * request, because a pharmacy appeal asks for more. The forms submit the parsed output, not the
 * raw input.
 */
import { z } from 'zod';

import { digitsOf } from '@core/format';
import { MessageCenter } from '@core/models';

import type { MessageCenterContent } from '../../content';
import type { GrievancesAppealsRequest } from '../../contract';

const {
  GrievanceFor,
  GrievancesAppealsContactType: ContactType,
  GrievancesAppealsType,
  MessageSubjectID,
} = MessageCenter;

type Texts = MessageCenterContent['grievancesAppeals'];

/**
 * The caret is not first in the class, so it stands for itself. A g flag would make test carry its
 * position from one call to the next.
 */
const FORBIDDEN_IN_TITLE = /[|;$%()^+,/?=~[\]<>&*#@"]/;

/**
 * Trimming comes before the later checks, so an answer of only spaces counts as empty.
 */
const text = z.string().trim();

export function overviewValidationSchema({ overview, required }: Texts) {
  return z
    .object({
      requestType: z.enum(GrievancesAppealsType),
      title: text.min(1, overview.titleEmpty).refine((title) => !FORBIDDEN_IN_TITLE.test(title), overview.titleInvalid),
      topicId: text,
    })
    .refine(({ requestType, topicId }) => requestType === GrievancesAppealsType.PHARMACY || topicId !== '', {
      message: required,
      path: ['topicId'],
    });
}

/**
 * The input types describe what the fields hold before trimming and before the phone mask is
 * removed.
 */
export type OverviewValues = z.input<ReturnType<typeof overviewValidationSchema>>;
export type ContactInfoValues = z.input<ReturnType<typeof contactInfoValidationSchema>>;

/**
 * Both parts are needed: the request type PHARMACY is not an appeal and gives false here, whatever
 * its topic. The contact form uses the same test to mark its fields as required.
 */
export function isPharmacyAppeal({ requestType, topic }: GrievancesAppealsRequest): boolean {
  return requestType === GrievancesAppealsType.APPEAL && topic?.id === MessageSubjectID.PHARMACY;
}

export function contactInfoValidationSchema(
  { contactInfo: labels, required }: Texts,
  request: GrievancesAppealsRequest,
) {
  // The two choices are optional in the object so that a missing one gets as far as the checks
  // below and is refused with the form's own text. A required enum would fail first, and the
  // checks would be skipped.
  return z
    .object({
      authorization: text,
      claimNumber: text,
      contactType: z.enum(ContactType).optional(),
      doctorName: text,
      emailAddress: text,
      grievanceFor: z.enum(GrievanceFor).optional(),
      name: text,
      // The field reports its mask too.
      phoneNumber: z.string().overwrite(digitsOf),
      prescription: text,
    })
    .superRefine((form, context) => {
      const refuse = (field: string, message: string) => context.addIssue({ code: 'custom', message, path: [field] });
      // An empty field is refused only if it is required, but a filled one must be valid even when
      // optional. With email as the contact type, a blank phone number passes and one of nine
      // digits does not.
      function check(
        field: keyof typeof form,
        isRequired: boolean,
        errors: { empty: string; invalid?: string },
        isValid = true,
      ) {
        if (!form[field] && isRequired) refuse(field, errors.empty);
        if (form[field] && !isValid) refuse(field, errors.invalid ?? errors.empty);
      }

      check('contactType', true, { empty: required });
      check('grievanceFor', true, { empty: required });
      // The mask is gone by now, so "(916) 555-0142" counts as ten digits.
      check(
        'phoneNumber',
        form.contactType === ContactType.PHONE,
        labels.phoneNumber.errors,
        form.phoneNumber.length === 10,
      );
      check(
        'emailAddress',
        form.contactType === ContactType.EMAIL,
        labels.emailAddress.errors,
        z.email().safeParse(form.emailAddress).success,
      );
      // Asks for at least two words: "Al" fails and "Al B" passes.
      check(
        'name',
        form.grievanceFor === GrievanceFor.SOMEONE_ELSE,
        labels.anothersName.errors,
        /\S\s+\S/.test(form.name),
      );
      check('authorization', isPharmacyAppeal(request), labels.authorizationReferenceNumber.errors);
      check('prescription', isPharmacyAppeal(request), labels.prescriptionName.errors);
    });
}
