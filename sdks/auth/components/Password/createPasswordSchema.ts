/*
 * Builds the form's check of a new password and its confirmation. It runs the same rule list that
 * the checklist draws, so a password passes here exactly when each item for the same username and
 * options is valid.
 */
import { z } from 'zod';

import { getPasswordValidationItems, type PasswordValidationContent } from './passwordRules';

export interface PasswordValues {
  confirmPassword: string;
  password: string;
}

interface PasswordSchemaInputs {
  checkAtLeastOneSpecialCharacter?: boolean;
  checkMixedCharacters?: boolean;
  errorMessages: Record<
    'confirmPasswordRequired' | 'newPasswordInvalid' | 'newPasswordRequired' | 'passwordMismatch',
    string
  >;
  username?: string;
}

export function createPasswordSchema(
  { checkAtLeastOneSpecialCharacter, checkMixedCharacters, errorMessages, username }: PasswordSchemaInputs,
  { passwordValidationErrorMessages }: { passwordValidationErrorMessages: PasswordValidationContent },
) {
  // Renames the switches to the names that the rule list expects.
  const options = {
    atLeastOneSpecialCharacter: checkAtLeastOneSpecialCharacter,
    mixedCharacters: checkMixedCharacters,
  };
  const meetsRules = (password: string) =>
    getPasswordValidationItems(passwordValidationErrorMessages, password, username, options).every(
      ({ valid }) => valid,
    );

  // An empty password fails both of its checks, with the required message ahead of the invalid
  // one. A mismatch is reported on the confirmation, as `path` says, so the error appears under
  // the second input.
  return z
    .object({
      password: z
        .string()
        .min(1, errorMessages.newPasswordRequired)
        .refine(meetsRules, errorMessages.newPasswordInvalid),
      confirmPassword: z.string().min(1, errorMessages.confirmPasswordRequired),
    })
    .refine(({ confirmPassword, password }) => confirmPassword === password, {
      message: errorMessages.passwordMismatch,
      path: ['confirmPassword'],
    });
}
