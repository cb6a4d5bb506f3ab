/*
 * Draws the email input, with its label from the shared content, while the address, its error text
 * and the change handler are owned by the caller.
 */
import { Field, Input } from '@ui';

import type { useEmailField } from '../hooks/useEmailField';
import { useIDCardContext } from '../IDCardContext';

/**
 * The props are exactly what useEmailField returns, so a caller can spread the hook's result here,
 * and renaming a returned field there breaks this signature at compile time.
 */
export function EmailField({ emailAddress, errorMessage, onEmailChange }: ReturnType<typeof useEmailField>) {
  const { content } = useIDCardContext();
  return (
    <Field errorMessage={errorMessage} label={content.emailIdCard.email} required>
      <Input
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="email"
        onChangeText={onEmailChange}
        testID="idCard.email"
        value={emailAddress}
      />
    </Field>
  );
}
