/*
 * Supplies what the identity screen needs for each method: the options to choose from, the texts
 * of the input, the rule for its value and the request field it fills. ID_KINDS splits the methods
 * into those that ask for an identifier and those that complete a contact, and the functions
 * branch on it.
 */
import { z } from 'zod';

import { formatLabel } from '@core/format';
import { Auth, ContactInfoSubType } from '@core/models';

import type { AuthContent } from '../../content';
import type { OtpContact } from '../../services/otpContacts';
import { phoneRule } from '../../utils/phoneRule';
import { IDENTIFIERS } from '../ValidateMemberInfo/identifiers';

const { EMAIL_ADDRESS, EMPLOYEE_ID, MEMBER_ID, PHONE, STUDENT_ID } = Auth.Registration.IdentityVerificationMethods;

type Method = Auth.Registration.IdentityVerificationMethods;
type Labels = AuthContent['register']['identityVerification'];

export interface IdentityOption {
  /** A contact's identifier, or the method itself. */
  id: string;
  label: string;
  type: Method;
}

/** The kind of identifier behind each method that asks for one. */
const ID_KINDS: Partial<Record<Method, 'employeeId' | 'memberId' | 'studentId'>> = {
  [MEMBER_ID]: 'memberId',
  [EMPLOYEE_ID]: 'employeeId',
  [STUDENT_ID]: 'studentId',
};

/** The identifier that was typed, if the method asks for one. */
export function identifierOf(type: Method, value: string) {
  // Email and phone have no kind, so the result is undefined. Callers spread it into an object,
  // where undefined adds nothing.
  const kind = ID_KINDS[type];
  return kind && { [IDENTIFIERS[kind].key]: value };
}

export function getContent(
  { fields, tooltip }: Labels,
  type: Method,
): { description?: string; placeholder: string; title: string } {
  if (type === EMAIL_ADDRESS) return { placeholder: fields.emailPlaceholder, title: fields.email };
  if (type === PHONE) return { placeholder: fields.phoneNumberPlaceHolder, title: fields.phoneNumber };
  const kind = ID_KINDS[type] ?? 'memberId';
  return { description: tooltip.description[kind], placeholder: fields[`${kind}Placeholder`], title: fields[kind] };
}

export function idOptions(labels: Labels): IdentityOption[] {
  return [MEMBER_ID, EMPLOYEE_ID, STUDENT_ID].map((type) => ({
    id: type,
    label: getContent(labels, type).title,
    type,
  }));
}

export function contactOptions(labels: Labels, contacts: OtpContact[]): IdentityOption[] {
  // Keeps the first contact for each id, as the id is both the radio's value and the key for
  // finding the selection. With ids a, b, a the third entry is found at index 0, not 2, and is
  // dropped.
  return contacts
    .filter(({ id }, index) => contacts.findIndex((contact) => contact.id === id) === index)
    .map(({ channel, id, value }) =>
      channel === ContactInfoSubType.EMAIL
        ? { id, label: `${labels.email} ${value}`, type: EMAIL_ADDRESS }
        : { id, label: `${labels.phone} ${value}`, type: PHONE },
    );
}

/**
 * The default type serves while no option is selected, when the form still needs a schema.
 */
export function validateIdentity(labels: Labels, type: Method = MEMBER_ID) {
  const { fieldRequired, invalidFieldError, invalidPhoneNumber } = labels.formErrors;
  const named = (message: string) => formatLabel(message, { fieldName: getContent(labels, type).title });
  // Trimming comes before the length check, so a value of blanks alone counts as missing.
  const text = z.string().trim().min(1, named(fieldRequired));
  // A phone number also lands on the email entry here, but its schema below uses phoneRule
  // instead.
  const { isValid, maxLength } = IDENTIFIERS[ID_KINDS[type] ?? 'emailAddress'];

  return z.object({
    identity:
      type === PHONE
        ? phoneRule(named(fieldRequired), invalidPhoneNumber)
        : text.max(maxLength, named(invalidFieldError)).refine(isValid, named(invalidFieldError)),
  });
}
