import { useState } from 'react';

import { useErrorAnew } from '@ui';

import { useIDCardContext } from '../IDCardContext';
import { emailValidationSchema } from '../utils/emailValidationSchema';

/** Holds the member's own address until they type. */
export function useEmailField() {
  const { content, state } = useIDCardContext();
  const [typed, onEmailChange] = useState<string>();
  const emailAddress = typed ?? state.email;
  const [attempts, setAttempts] = useState(0);
  const { invalid, required, tooMany } = content.emailIdCard;
  const { data, error } = emailValidationSchema(invalid, tooMany, required).safeParse({ email: emailAddress });

  return {
    emailAddress,
    errorMessage: useErrorAnew(attempts > 0 ? error?.issues[0]?.message : undefined, attempts),
    isTyped: typed !== undefined,
    onEmailChange,
    /** Gives the addresses, or shows what is wrong with them. */
    validate: () => {
      setAttempts(attempts + 1);
      return data?.email;
    },
  };
}
