/*
 * Defines the values of the patient form, their validation, the choices of patient and the person
 * made from the result. One `memberUid` steers it all: the id for a new patient calls for the
 * entered fields, while another id points to a covered member. Validation blanks the hidden fields
 * first, and `toPatient` then takes the member's record or the entry.
 */
import { z } from 'zod';

import { namesAmong } from '@core/format';
import { GenderCode, ID, isOfEnumType } from '@core/models';

import { NEW_PATIENT_ID } from '../../constants';
import type { ClaimsContent } from '../../content';
import type { ClaimPerson, MemberDemographics } from '../../services/types';
import { toIsoDate } from '../../utils/format';
import { requireFields } from '../Form/rules';

/**
 * Serves both as starting values and to blank these fields for a covered member. A field added for
 * new patients belongs here, or its hidden value would still be checked and sent.
 */
const NO_NEW_PATIENT = {
  dateOfBirth: '',
  firstName: '',
  gender: '',
  isNewborn: false,
  lastName: '',
  middleInitial: '',
};
const NO_OTHER_INSURANCE = {
  otherEmployerName: '',
  otherGroupNumber: '',
  otherInsuranceCompanyName: '',
  otherInsurancePolicyNumber: '',
};

export const emptyPatientForm = {
  ...NO_NEW_PATIENT,
  ...NO_OTHER_INSURANCE,
  memberUid: NEW_PATIENT_ID,
  otherInsuranceIndicator: false,
};

export type PatientFormValues = typeof emptyPatientForm;

/** What was typed into fields that are hidden again neither holds the member back nor is sent. */
const withoutHiddenFields = (values: PatientFormValues): PatientFormValues => ({
  ...values,
  ...(values.memberUid === NEW_PATIENT_ID ? undefined : NO_NEW_PATIENT),
  ...(values.otherInsuranceIndicator ? undefined : NO_OTHER_INSURANCE),
});

export function getPatientInformationValidationSchema(content: ClaimsContent) {
  const { accessibilityLabels: messages, tooLong } = content.onlineClaimsSubmittingPatientInfo.medical;
  const { required } = content.claimForm;
  // Empty text passes here, because whether a field is required depends on other answers and is
  // decided further down. 'Ana 2' passes, 'José' doesn't.
  const plain = (text = z.string()) => text.regex(/^[a-zA-Z0-9 ]*$/, messages.notSpecialCharsError);
  const upTo = (length: number) => z.string().max(length, tooLong);

  const rules = z
    .object({
      dateOfBirth: z.string(),
      firstName: plain(upTo(13)),
      gender: z.string(),
      isNewborn: z.boolean(),
      lastName: plain(upTo(25)),
      memberUid: z.string().min(1, required),
      middleInitial: upTo(1).regex(/^[a-zA-Z]*$/, messages.notSpecialCharsError),
      otherEmployerName: plain(),
      otherGroupNumber: plain(),
      otherInsuranceCompanyName: plain(upTo(13)),
      otherInsuranceIndicator: z.boolean(),
      otherInsurancePolicyNumber: plain(),
    })
    .superRefine((values, context) => {
      const { companyName, firstName, lastName } = messages;
      // Of the insurance fields only the company name is required; the others may stay empty.
      if (values.otherInsuranceIndicator) requireFields(values, context, { otherInsuranceCompanyName: companyName });
      if (values.memberUid === NEW_PATIENT_ID) {
        requireFields(values, context, { dateOfBirth: required, firstName, gender: required, lastName });
      }
    });

  // The order matters: blanking comes before the rules, so a '!' left in a hidden first name can't
  // block the form. `z.custom` without a check accepts any input, which leaves the type checks to
  // `rules`.
  return z.custom<PatientFormValues>().transform(withoutHiddenFields).pipe(rules);
}

export function getMemberDropdownItems(members: MemberDemographics['members'], newPatientLabel: string) {
  const people = Object.values(members);
  const labelOf = namesAmong(people, {
    // Dropping the missing parts first avoids a double space when there is no middle name.
    nameOf: ({ firstName, lastName, middleName }) => [firstName, middleName, lastName].filter(Boolean).join(' '),
  });
  const covered = people.flatMap((person) => {
    const value = person.ids?.[ID.MEMBER_ID];
    // A person without a member ID is left out, since that ID is the value of the choice.
    return value ? { label: labelOf(person), value } : [];
  });
  // The new patient comes last and is offered even when there are no members.
  return [...covered, { label: newPatientLabel, value: NEW_PATIENT_ID }];
}

const isGender = isOfEnumType(GenderCode);

/** A covered member as on record; a new patient as entered. */
export function toPatient(values: PatientFormValues, members: MemberDemographics['members']): ClaimPerson {
  const entered = {
    dateOfBirth: toIsoDate(values.dateOfBirth),
    firstName: values.firstName,
    gender: isGender(values.gender) ? values.gender : undefined,
    lastName: values.lastName,
    middleName: values.middleInitial || undefined,
  };
  // Finds nothing for a new patient, whose id belongs to no member on record.
  const onRecord = Object.values(members).find(({ ids }) => ids?.[ID.MEMBER_ID] === values.memberUid);
  // The record replaces the entry as a whole, with no mixing of fields. Other ids on record are
  // kept, and the member ID is set to the chosen value in both cases.
  return { ...(onRecord ?? entered), ids: { ...onRecord?.ids, [ID.MEMBER_ID]: values.memberUid } };
}
