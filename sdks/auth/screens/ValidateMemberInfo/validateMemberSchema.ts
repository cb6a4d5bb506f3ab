/*
 * Builds the zod schema that checks a member's details, with error texts from the content. The
 * caller's rules drop the identifier or birth date checks or add the age check, and the identifier
 * kind selects its validator from a table.
 */
import { DateTime } from 'luxon';
import { z } from 'zod';

import { formatLabel, parseFormDate } from '@core/format';

import type { ValidateMemberIdOption } from '../../constants';
import type { AuthContent } from '../../content';
import { IDENTIFIERS } from './identifiers';

export interface MemberFormValues {
  /** "MM/DD/YYYY" */
  dateOfBirth: string;
  firstName: string;
  id: string;
  lastName: string;
}

interface Rules {
  ageValidation: boolean;
  skipsDateOfBirth: boolean;
  skipsIdentifier: boolean;
}

const MINIMUM_AGE = 13;
const EARLIEST_YEAR = 1900;
/**
 * The first character must be a letter, so "O’Neil-2" passes and "-Neil" does not.
 */
const NAME = /^[A-Za-z\u00C0-\u024F][A-Za-z\u00C0-\u024F\d .,'‘’-]*$/;

/**
 * A luxon date that is invalid has a NaN year, which fails the comparison, so it is refused too.
 */
const isBirthDate = (text: string) =>
  parseFormDate(text).year >= EARLIEST_YEAR && parseFormDate(text) <= DateTime.now();
/**
 * A birth date of 06/15/2010 passes from 06/15/2023 on.
 */
const isOldEnough = (text: string) => parseFormDate(text).plus({ years: MINIMUM_AGE }) <= DateTime.now();

export function validateMemberSchema(
  kind: ValidateMemberIdOption,
  messages: AuthContent['validateMemberInfo']['formErrors'],
  { ageValidation, skipsDateOfBirth, skipsIdentifier }: Rules,
) {
  // Trimming comes before the length check, so a text of blanks counts as missing.
  const text = z.string().trim();
  const name = (required: string) => text.min(1, required).regex(NAME, messages.nameInvalid);
  const dateOfBirth = z
    .string()
    .min(1, messages.dateOfBirthRequired)
    .refine(isBirthDate, messages.dateOfBirthInvalid)
    .refine((value) => !ageValidation || isOldEnough(value), formatLabel(messages.tooYoung, { age: MINIMUM_AGE }));

  // Skipped fields must still be strings, but may be empty.
  return z.object({
    id: skipsIdentifier
      ? text
      : text
          .min(1, messages.idRequired)
          .refine(IDENTIFIERS[kind].isValid, kind === 'emailAddress' ? messages.emailInvalid : messages.idInvalid),
    firstName: name(messages.firstNameRequired),
    lastName: name(messages.lastNameRequired),
    dateOfBirth: skipsDateOfBirth ? z.string() : dateOfBirth,
  });
}
