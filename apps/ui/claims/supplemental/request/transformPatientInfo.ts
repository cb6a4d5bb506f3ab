/*
 * Builds the patient section of a claim request from two sources. Name, birth date, gender and
 * member id come from the patient's record, while contact details, circumstances and other
 * coverage come from the answers. An unanswered yes or no question is sent as false, but a missing
 * text or number as undefined.
 */
import { ContactType, type SubmissionType, type SupplementalClaimRequest, TelecomType } from '@models/lib/claims';
import { type Patient, PatientIdentifierType, PhoneIdentifierType, PhoneType } from '@models/lib/common';

import { isDefined } from '@core/utils';

import type { Answers } from '../../questionnaire/answers/visibility';
import { getNumberValue, getOptionalStringValue, isYes } from './answerReaders';

/**
 * Takes out dashes and nothing else: 212-555-0100 becomes 2125550100, while spaces and brackets
 * would stay.
 */
export const toPhoneValue = (phone: string) => phone.replaceAll('-', '');

/**
 * The order counts: a phone's rank is its place here plus one, taken before unanswered phones are
 * skipped.
 */
const PHONES = [
  { id: 'primaryPhone', type: PhoneIdentifierType.PrimaryContactUid, uid: '101' },
  { id: 'alternatePhone', type: PhoneIdentifierType.AlternateContactUid, uid: '202' },
];

function transformAddress(values: Answers) {
  // A blank first line is dropped, so addressLine2 alone moves up to the front.
  const line = ['addressLine1', 'addressLine2'].map((id) => getOptionalStringValue(id, values)).filter(isDefined);
  const address = {
    city: getOptionalStringValue('city', values),
    line: line.length > 0 ? line : undefined,
    postalCode: getOptionalStringValue('zip', values),
    state: getOptionalStringValue('state', values),
  };
  // With no part filled in there is no address, rather than an object full of undefined.
  return Object.values(address).some(isDefined) ? address : undefined;
}

export function transformPatientInfo(
  values: Answers,
  { birthDate, gender, identifier, name }: Patient,
  submissionType: SubmissionType,
): SupplementalClaimRequest['patient'] {
  const email = getOptionalStringValue('email', values);
  const { EncryptedMemberId } = PatientIdentifierType;
  return {
    birthDate,
    contact: {
      address: transformAddress(values),
      telecom: email ? [{ system: TelecomType.Email, value: email }] : [],
      telephone: PHONES.flatMap(({ id, type, uid }, index) => {
        const phone = getOptionalStringValue(id, values);
        if (!phone) return [];
        const record = { identifier: [{ type, value: uid }], rank: index + 1, system: PhoneType.Phone };
        // flatMap unwraps the outer list only, so each phone stays in a list of its own: two
        // phones give [[first], [second]].
        return [[{ ...record, value: toPhoneValue(phone) }]];
      }),
    },
    gender,
    identifier: [
      { type: EncryptedMemberId, value: identifier.find(({ type }) => type === EncryptedMemberId)?.value ?? '' },
    ],
    name: { family: name.family, given: name.given },
    supportingInfo: {
      contactType: [
        ...(getOptionalStringValue('primaryPhone', values) ? [ContactType.Phone] : []),
        ...(email ? [ContactType.Email] : []),
      ],
      employed: isYes('isCurrentlyEmployed', values),
      fullTimeStudent: isYes('isFulltime', values),
      hasAnyDisability: isYes('isIncapacitated', values),
      married: isYes('isMarried', values),
      medicaidInsured: isYes('isMedicaidInsured', values),
      planName: getOptionalStringValue('additionalPolicyName', values),
      policyNumber: getOptionalStringValue('additionalPolicyNumber', values),
      selfAttested: values.attested === true || undefined,
      submissionType,
      workHours: getNumberValue('hoursWorked', values),
    },
  };
}
