import { useState } from 'react';

import { Field, Input } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { emailValidationSchema } from '../utils/emailValidationSchema';

/** Starts with the member's own address. */
export function useEmailField() {
  const { content, state } = useIDCardContext();
  const [emailAddress, onEmailChange] = useState(state.email);
  const [isTouched, setTouched] = useState(false);
  const { invalid, required, tooMany } = content.emailIdCard;
  const { data, error } = emailValidationSchema(invalid, tooMany, required).safeParse({ email: emailAddress });

  return {
    emailAddress,
    errorMessage: isTouched ? error?.issues[0]?.message : undefined,
    onEmailChange,
    /** Gives the addresses, or shows what is wrong with them. */
    validate: () => {
      setTouched(true);
      return data?.email;
    },
  };
}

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
