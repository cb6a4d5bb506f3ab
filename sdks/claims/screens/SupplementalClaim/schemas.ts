/*
 * Builds the Zod schemas for the sections of a supplemental claim and for the entries added in
 * drawers. Each builder takes the texts of its section, so messages come out in the language of
 * that content. Parsing also shapes the data: required texts are trimmed, the accident date is
 * converted and the general questions become a list of answers. The entry schemas run twice, first
 * on the draft in the drawer and later as part of the claim.
 */
import { z } from 'zod';

import { validZipCode } from '@core/validators';

import type { ClaimsContent } from '../../content';
import { GeneralQuestionType } from '../../services/types';
import { toIsoDate } from '../../utils/format';

type Content = ClaimsContent['onlineSupplementalClaim'];
type Messages = { errors: { requiredField: string } };

/**
 * Ten digits without separators, the first from 2 to 9: '9165550142' passes and '1165550142' does
 * not.
 */
const PHONE_NUMBER = /^[2-9]\d{9}$/;
const HOURS_IN_A_WEEK = 168;

/**
 * Trimming comes before the length check, so '  ' counts as empty. The trimmed text is also what
 * the parse returns.
 */
const required = (message: string) => z.string().trim().min(1, message);
/** A question has no answer until the member gives one. */
const answered = (message: string) =>
  z
    .boolean()
    .nullable()
    .refine((answer): boolean => answer !== null, message);

/**
 * The accident date is converted by toIsoDate once it is known not to be blank; dates in the other
 * sections are handed on as text. The second address line may be empty.
 */
export function onlineSupplementalBenefitAccidentalClaimFormValidationSchema({
  errors,
}: Content['accidentalClaimForm']) {
  const text = required(errors.requiredField);
  return z.object({
    accidentType: text,
    addressLineOne: text,
    addressLineTwo: z.string().trim(),
    city: text,
    dateOfAccident: text.transform(toIsoDate),
    description: text,
    instanceType: text,
    investigate: answered(errors.requiredField),
    natureOfInjury: text,
    state: text,
    timeOfAccident: text,
    workRelated: answered(errors.requiredField),
    zip: text.refine(validZipCode, errors.invalidZipCode),
  });
}

/**
 * One selected disease in any category is enough, and several pass too. The refinement sits on the
 * whole array because a single category cannot tell whether another one has a selection.
 * symptomsOccurrenceTime may be blank.
 */
export function onlineSupplementalBenefitCriticalIllnessClaimFormValidationSchema({ errors }: Messages) {
  const text = required(errors.requiredField);
  const disease = z.object({ id: z.string(), label: z.string(), selected: z.boolean() });
  return z.object({
    diseaseCategories: z
      .array(z.object({ diseases: z.array(disease).min(1), name: z.string() }))
      .refine((categories) => categories.some(({ diseases }) => diseases.some(({ selected }) => selected))),
    hasPreviousSimilarCondition: answered(errors.requiredField),
    instanceType: text,
    natureOfIllness: text,
    symptomsOccurrenceTime: z.string(),
    treatmentDate: text,
  });
}

export function onlineSupplementalBenefitOtherHospitalStayClaimFormValidationSchema({ errors }: Messages) {
  const text = required(errors.requiredField);
  return z.object({ diagnosisDate: text, instanceType: text, natureOfStay: text, symptomsOccurrenceTime: z.string() });
}

export function onlineSupplementalBenefitPregnancyClaimFormValidationSchema({ errors }: Messages) {
  const text = required(errors.requiredField);
  return z.object({
    dateOfDelivery: text,
    dateOfPregnancy: text,
    expectedTypeOfDelivery: text,
    firstDayOfLastPeriod: text,
    hasBeenPregnantBefore: answered(errors.requiredField),
    hasPregnancyComplications: answered(errors.requiredField),
    instanceType: text,
    symptomsOccurrenceTime: z.string(),
  });
}

/** Gives the six answers. A follow-up value travels inside the answer that asked for it, and only after a yes. */
export function getSupplementalBenefitAnswersSchema({ onlineSupplementalClaimGeneralQuestions: texts }: ClaimsContent) {
  // The refinement checks the follow-up values, and the transform runs only if it raised no issue.
  // A false condition spreads nothing, so after a no the typed value is left out of the answer.
  // hoursWorked stays a string in the result.
  return z
    .object({
      answers: z.record(z.enum(GeneralQuestionType), z.boolean()),
      hoursWorked: z.string().trim(),
      planName: z.string().trim(),
      policyNumber: z.string().trim(),
    })
    .superRefine(({ answers, hoursWorked, planName, policyNumber }, context) => {
      // The path ties an issue to its own input, so the message belongs to that field rather than
      // to the whole section.
      const fail = (field: string, message: string) => context.addIssue({ code: 'custom', message, path: [field] });
      // This check must come before the early return below, or a member without employment could
      // leave the policy fields blank.
      if (answers.ADDITIONAL_POLICY_CHECK) {
        if (!planName) fail('planName', texts.requiredField);
        if (!policyNumber) fail('policyNumber', texts.requiredField);
      }
      if (!answers.EMPLOYMENT) return;
      // The first failing test wins, so a field gets one message: '4x' is not a number, '0' and
      // '169' are out of range, and '1' to '168' pass. The digit test also keeps out '12.5' and
      // '-3'.
      if (!hoursWorked) fail('hoursWorked', texts.requiredField);
      else if (!/^\d+$/.test(hoursWorked)) fail('hoursWorked', texts.onlyNumbersError);
      else if (Number(hoursWorked) < 1 || Number(hoursWorked) > HOURS_IN_A_WEEK) fail('hoursWorked', texts.hoursError);
    })
    .transform(({ answers, hoursWorked, planName, policyNumber }) => ({
      questionAnswers: Object.values(GeneralQuestionType).map((type) => ({
        type,
        answer: answers[type],
        ...(answers[type] && type === GeneralQuestionType.ADDITIONAL_POLICY_CHECK && { planName, policyNumber }),
        ...(answers[type] && type === GeneralQuestionType.EMPLOYMENT && { hoursWorked }),
      })),
    }));
}

/**
 * The name has its own message for a blank value. A blank phone number fails both the length rule
 * and the pattern, with the required message first. The fax number is not checked.
 */
export function addOnlineClaimsProviderFormValidationSchema({ errors }: Content['careProviderInformation']) {
  const text = required(errors.requiredField);
  return z.object({
    address: z.object({
      city: text,
      state: text,
      streetAddress1: text,
      streetAddress2: z.string().trim(),
      zipCode: text.refine(validZipCode, errors.invalidZipCode),
    }),
    faxNumber: z.string(),
    name: required(errors.name),
    phoneNumber: text.regex(PHONE_NUMBER, errors.invalidPhoneNumber),
    specialty: text,
    treatmentDate: text,
  });
}

/**
 * Both dates are needed, while the times may stay blank. Since drawer and claim both parse an
 * entry, a transform added here would run a second time on its own result.
 */
export function addOnlineClaimsFacilityFormValidationSchema({ requiredField }: Messages['errors']) {
  const text = required(requiredField);
  return z.object({
    admissionDate: text,
    admissionTime: z.string(),
    dischargeDate: text,
    dischargeTime: z.string(),
    name: text,
  });
}
