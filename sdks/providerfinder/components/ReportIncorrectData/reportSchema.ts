/*
 * Builds the validation schema of the report form around the caller's messages.
 */
import { z } from 'zod';

import { isPhoneNumberInvalid, nonSpecialCharacter } from '@core/validators';

export const MAX_NAME_LENGTH = 13;

type Messages = Record<'invalidEmail' | 'invalidPhoneNumber' | 'onlyLettersError' | 'tooLong', string>;

export function validateCorrectedProviderData({
  invalidEmail,
  invalidPhoneNumber,
  onlyLettersError,
  tooLong,
}: Messages) {
  // Thirteen characters pass, fourteen give tooLong. No minimum is set here, so an empty name is
  // judged by nonSpecialCharacter alone.
  const name = z.string().max(MAX_NAME_LENGTH, tooLong).refine(nonSpecialCharacter, onlyLettersError);
  return z.object({
    correctedInformation: z.string().min(1, { error: '' }),
    emailAddress: z.literal('').or(z.email(invalidEmail)),
    firstName: name,
    lastName: name,
    phoneNumber: z
      .string()
      .trim()
      .refine((number) => !isPhoneNumberInvalid(number), invalidPhoneNumber),
  });
}
