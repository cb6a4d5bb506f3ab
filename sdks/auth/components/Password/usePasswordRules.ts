/*
 * Reads the two password flags once and derives from them the options, the texts and a schema
 * factory. The checklist and the form can both draw on this result, which keeps the rules that are
 * shown in step with those that are enforced.
 */
import { useMemo } from 'react';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthFeatures } from '../../contract';
import { createPasswordSchema } from './createPasswordSchema';

/** The password rules that the flags switch on, with the texts that describe them. */
export function usePasswordRules() {
  const { content, features } = useAuthContextOnly();
  const { errorMessages, passwordValidation, withSpecialCharacter } = content.password;

  // The flags are read inside the memo, so they are looked up again only when `features` or one of
  // the texts becomes a new object.
  return useMemo(() => {
    const atLeastOneSpecialCharacter = features.isEnabled(
      AuthFeatures.REGISTRATION_PASSWORD_CONTAINS_AT_LEAST_ONE_SPECIAL_CHARACTER,
    );
    const mixedCharacters = features.isEnabled(AuthFeatures.REGISTRATION_PASSWORD_CONTAINS_MIXED_CHARACTERS);
    // Later keys win, so the special character texts replace the usual ones they share a name
    // with. With the flag off, `false` is spread, which adds nothing.
    const texts = { ...passwordValidation, ...(atLeastOneSpecialCharacter && withSpecialCharacter) };
    return {
      options: { atLeastOneSpecialCharacter, mixedCharacters },
      texts,
      // Each call builds a new schema for one username, so a caller that wants a stable schema
      // must keep it.
      schemaFor: (username: string) =>
        createPasswordSchema(
          {
            checkAtLeastOneSpecialCharacter: atLeastOneSpecialCharacter,
            checkMixedCharacters: mixedCharacters,
            errorMessages,
            username,
          },
          { passwordValidationErrorMessages: texts },
        ),
    };
  }, [errorMessages, features, passwordValidation, withSpecialCharacter]);
}
