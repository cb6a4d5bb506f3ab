/*
 * Draws the two inputs for a new password and connects them to the surrounding form. The form
 * holds the texts and the errors, while `usePasswordFields` decides from the focus whether the
 * first input shows its checklist or its error. The confirmation has no checklist, so its error
 * comes straight from the form.
 */
import { useFormContext } from 'react-hook-form';

import { Field, HidableTextInput } from '@ui';
import { useFormField } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import type { PasswordValues } from './createPasswordSchema';
import { usePasswordFields } from './usePasswordFields';

/**
 * Shared by both inputs, so that the keyboard neither capitalizes, corrects nor suggests anything
 * in a text that must be typed exactly. `new-password` tells a password manager to offer a new
 * password, not to fill in a saved one.
 */
const SECRET = {
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  autoCorrect: false,
  hideKeyboardSuggestions: true,
} as const;

/** A new password and its confirmation, for a `FormProvider` whose values include `PasswordValues`. */
export function PasswordFields({ label, username }: { label: string; username: string }) {
  const { content } = useAuthContextOnly();
  const { control } = useFormContext<PasswordValues>();
  // The confirmation depends on this field. If both hold `zephyr42` and the password then becomes
  // `zephyr43`, the confirmation is wrong although nobody touched it, so it has to be checked
  // again.
  const password = useFormField({ control, deps: ['confirmPassword'], name: 'password' });
  const confirmation = useFormField({ control, name: 'confirmPassword' });
  const { onPasswordFocusedChanged, passwordError, passwordFieldAccessibilityLabel, passwordValidationDropdownItems } =
    usePasswordFields({
      content: { passwordLabel: label, requiredLabel: content.common.required },
      password: password.text,
      passwordErrorMessage: password.errorMessage,
      username,
    });

  return (
    <>
      <Field
        errorMessage={passwordError}
        label={label}
        required
        testID="auth.passwordFields.passwordLabel"
        validationDropdown={{ inputEmpty: !password.text, items: passwordValidationDropdownItems }}
      >
        <HidableTextInput
          {...SECRET}
          accessibilityLabel={passwordFieldAccessibilityLabel}
          onBlur={() => {
            // Both calls are needed: the first swaps the checklist for the error, and the second
            // tells the form that the member has left the field.
            onPasswordFocusedChanged(false);
            password.onBlur();
          }}
          onChangeText={password.onChange}
          onFocus={() => onPasswordFocusedChanged(true)}
          testID="auth.passwordFields.password"
          value={password.text}
        />
      </Field>
      <Field
        errorMessage={confirmation.errorMessage}
        label={content.password.confirmPasswordLabel}
        required
        testID="auth.passwordFields.confirmPasswordLabel"
      >
        <HidableTextInput
          {...SECRET}
          onBlur={confirmation.onBlur}
          onChangeText={confirmation.onChange}
          testID="auth.passwordFields.confirmPassword"
          value={confirmation.text}
        />
      </Field>
    </>
  );
}
