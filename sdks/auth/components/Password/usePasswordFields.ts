/*
 * Turns the password, its form error and the focus into what the password input shows and what a
 * screen reader says. The rules are evaluated on every change of the password, but the list is
 * handed out only during focus.
 */
import { useMemo, useState } from 'react';

import { getPasswordValidationItems } from './passwordRules';
import { usePasswordRules } from './usePasswordRules';

interface Inputs {
  content: { passwordLabel: string; requiredLabel: string };
  password: string;
  passwordErrorMessage?: string;
  username: string;
}

/** The checklist shows while the field has focus, and gives way to one error once the member has left it. */
export function usePasswordFields({ content, password, passwordErrorMessage, username }: Inputs) {
  // Both objects come from a memo, so they don't force the list below to be rebuilt on each
  // render.
  const { options, texts } = usePasswordRules();
  const [hasFocus, setHasFocus] = useState(false);
  const items = useMemo(
    () => getPasswordValidationItems(texts, password, username, options),
    [options, password, texts, username],
  );
  // Found by its text, since an item carries no other key. The spoken version replaces the written
  // one, and the label lists the rules whether or not they are met.
  const spokenRules = items.map(({ message }) =>
    message === texts.allowedCharacters ? texts.allowedCharactersAccessible : message,
  );

  return {
    onPasswordFocusedChanged: setHasFocus,
    passwordError: hasFocus ? undefined : passwordErrorMessage,
    passwordFieldAccessibilityLabel: `${content.passwordLabel} ${content.requiredLabel}, ${spokenRules.join(' ')}`,
    passwordValidationDropdownItems: hasFocus ? items : [],
  };
}
