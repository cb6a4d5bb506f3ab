import { DateTime } from 'luxon';
import { z } from 'zod';

import { FamilyAccounts, LuxonDateFormat } from '@core/models';
import { isNotFutureDate, isValidDate, nonSpecialCharacter, numbersAndLetters } from '@core/validators';

import type { FamilyAccountsContent } from '../../content';

export const MEMBER_ID_LENGTH = 20;
const DATE_LENGTH = 10;
const ADULT_AGE = 18;

export function getAddFamilyMemberValidationSchema({ validationErrors: errors }: FamilyAccountsContent) {
  const isDateOfBirth = (text: string) => text.length === DATE_LENGTH && isValidDate(text) && isNotFutureDate(text);
  return z.object({
    dateOfBirth: z.string().min(1, errors.dob).refine(isDateOfBirth, errors.dateOfBirthInvalid),
    familyMember: z.string().min(1, errors.familyMember),
    firstName: z.string().min(1, errors.firstName).refine(nonSpecialCharacter, errors.invalidFirstName),
    lastName: z.string().min(1, errors.lastName).refine(nonSpecialCharacter, errors.invalidLastName),
    memberId: z
      .string()
      .min(1, errors.memberId)
      .max(MEMBER_ID_LENGTH, errors.invalidIdError)
      .refine(numbersAndLetters, errors.invalidIdError),
  });
}

export type AddFamilyMemberValues = z.infer<ReturnType<typeof getAddFamilyMemberValidationSchema>>;

/** An adult has to accept the invitation; a minor is linked at once. */
export function getAddedMemberStatus(dateOfBirth: string): FamilyAccounts.DependentActionStatus {
  const { APPROVED, PENDING } = FamilyAccounts.DependentActionStatus;
  const born = DateTime.fromFormat(dateOfBirth, LuxonDateFormat.MM_DD_Y, { locale: 'en-US' });
  return born.plus({ years: ADULT_AGE }) <= DateTime.now() ? PENDING : APPROVED;
}
