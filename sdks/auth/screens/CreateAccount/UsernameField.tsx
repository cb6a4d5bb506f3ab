/*
 * Draws the user name input with its live rule list, its availability verdict and suggested
 * alternatives. The rules are computed locally on each render. Availability is asked for on blur
 * or when a suggestion is chosen, and the answer arrives through the verdicts prop. The value
 * itself lives in the surrounding form.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { ChipButton, Field, Input, Text } from '@ui';
import { useFormText } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import type { CreateAccountValues } from './useCreateAccountForm';
import { getUsernameValidationItems } from './usernameRules';
import type { useUsernameAvailability } from './useUsernameAvailability';

export function UsernameField({ checkUsernameAvailability, verdicts }: ReturnType<typeof useUsernameAvailability>) {
  const { content, features, styles: sheets } = useAuthContextOnly();
  const { control } = useFormContext<CreateAccountValues>();
  // The password is named as dependent because its rules are built from the user name, so a
  // changed name can alter whether it is valid.
  const { inputRef, text, value, ...field } = useFormText({ control, deps: ['password'], name: 'username' });
  const [hasFocus, setHasFocus] = useState(false);
  const { formErrors, memberFields } = content.createAccount;
  const styles = sheets.createAccount;

  const rules = getUsernameValidationItems(memberFields.usernameValidations, value, features);
  // Verdicts are looked up by the exact current text: editing the name hides the old verdict, and
  // typing it again brings it back.
  const verdict = verdicts.get(value);
  // While the input has focus the rule list does the explaining, so the form's error waits for
  // blur. A taken name is reported regardless of focus.
  const ruleError = hasFocus ? undefined : field.errorMessage;

  function onBlur() {
    setHasFocus(false);
    // A name that breaks a rule could not be submitted, so it isn't sent for a check.
    if (rules.every(({ valid }) => valid)) void checkUsernameAvailability(value);
    field.onBlur();
  }

  // Passes the suggestion along directly, because value still holds the old name until the next
  // render.
  function onSuggestionPress(suggestion: string) {
    field.onChange(suggestion);
    void checkUsernameAvailability(suggestion);
  }

  return (
    <>
      <Field
        errorMessage={verdict?.isTaken ? formErrors.usernameTaken : ruleError}
        label={memberFields.username}
        required
        testID="auth.createAccount.userNameLabel"
        validationDropdown={{ inputEmpty: !value, items: hasFocus ? rules : [] }}
      >
        <Input
          autoCapitalize="none"
          autoComplete="username"
          autoCorrect={false}
          onBlur={onBlur}
          onChangeText={field.onChangeText}
          onFocus={() => setHasFocus(true)}
          placeholder={memberFields.usernamePlaceholder}
          ref={inputRef}
          testID="auth.createAccount.username"
          value={text}
        />
      </Field>
      {verdict?.isTaken === false && (
        <Text aria-live="polite" bodySmall role="status" style={[styles.belowField, styles.available]}>
          {memberFields.usernameAvailable}
        </Text>
      )}
      {verdict && verdict.suggestions.length > 0 && (
        <View style={styles.belowField}>
          <Text bodySmall>{memberFields.suggestions}</Text>
          <View style={styles.suggestions}>
            {verdict.suggestions.map((suggestion) => (
              <ChipButton
                key={suggestion}
                label={suggestion}
                onPress={() => onSuggestionPress(suggestion)}
                testID="auth.createAccount.suggestion"
              />
            ))}
          </View>
        </View>
      )}
    </>
  );
}
