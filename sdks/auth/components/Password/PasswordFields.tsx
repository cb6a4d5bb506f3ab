import { useController, useFormContext } from 'react-hook-form';

import { Field, HidableTextInput } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import type { PasswordValues } from './createPasswordSchema';
import { usePasswordFields } from './usePasswordFields';

const SECRET = {
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  autoCorrect: false,
  hideKeyboardSuggestions: true,
} as const;

/** A new password and its confirmation, for a `FormProvider` whose values include `PasswordValues`. */
export function PasswordFields({ label, username }: { label: string; username: string }) {
  const { content } = useAuthContextOnly();
  const { control, formState } = useFormContext<PasswordValues>();
  const password = useController({ control, name: 'password', rules: { deps: 'confirmPassword' } });
  const confirmation = useController({ control, name: 'confirmPassword' });
  const passwordErrorMessage = password.fieldState.error?.message;
  const { onPasswordFocusedChanged, passwordError, passwordFieldAccessibilityLabel, passwordValidationDropdownItems } =
    usePasswordFields({
      content: { passwordLabel: label, requiredLabel: content.common.required },
      password: password.field.value,
      passwordErrorMessage,
      username,
    });
  const { isSubmitted } = formState;

  return (
    <>
      <Field
        errorMessage={isSubmitted && !password.fieldState.isTouched ? passwordErrorMessage : passwordError}
        label={label}
        required
        testID="auth.passwordFields.passwordLabel"
        validationDropdown={{ inputEmpty: !password.field.value, items: passwordValidationDropdownItems }}
      >
        <HidableTextInput
          {...SECRET}
          accessibilityLabel={passwordFieldAccessibilityLabel}
          onBlur={() => {
            onPasswordFocusedChanged(false);
            password.field.onBlur();
          }}
          onChangeText={password.field.onChange}
          onFocus={() => onPasswordFocusedChanged(true)}
          testID="auth.passwordFields.password"
          value={password.field.value}
        />
      </Field>
      <Field
        errorMessage={
          isSubmitted || confirmation.fieldState.isTouched ? confirmation.fieldState.error?.message : undefined
        }
        label={content.password.confirmPasswordLabel}
        required
        testID="auth.passwordFields.confirmPasswordLabel"
      >
        <HidableTextInput
          {...SECRET}
          onBlur={confirmation.field.onBlur}
          onChangeText={confirmation.field.onChange}
          testID="auth.passwordFields.confirmPassword"
          value={confirmation.field.value}
        />
      </Field>
    </>
  );
}
