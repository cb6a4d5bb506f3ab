/*
 * Builds the validation schema for the caregiver form from localized error messages and derives
 * the form's value type from it, so rules and type change together.
 */
import { z } from 'zod';

import { isNotFutureDate } from '@core/validators';

import type { AuthContent } from '../../content';
import { phoneRule } from '../../utils/phoneRule';

export function caregiverRegistrationSchema(messages: AuthContent['caregiver']['registration']['formErrors']) {
  // Trims before measuring, so a field of blanks counts as empty. The parsed value is the trimmed
  // one. A date must then be exactly 10 characters: 1/2/1980 has 8 and is refused.
  const required = (message: string) => z.string().trim().min(1, message);
  return z.object({
    firstName: required(messages.firstNameRequired),
    lastName: required(messages.lastNameRequired),
    dateOfBirth: required(messages.dateOfBirthRequired).refine(
      (date) => date.length === 10 && isNotFutureDate(date),
      messages.dateOfBirthInvalid,
    ),
    phoneNumber: phoneRule(messages.phoneNumberRequired, messages.phoneNumberInvalid),
    address: z.object({
      streetAddress1: required(messages.addressRequired),
      streetAddress2: z.string().trim(),
      city: required(messages.cityRequired),
      state: required(messages.stateRequired),
      zipCode: required(messages.zipCodeRequired).regex(/^\d{5}$/, messages.zipCodeInvalid),
    }),
  });
}

export type CaregiverValues = z.infer<ReturnType<typeof caregiverRegistrationSchema>>;
