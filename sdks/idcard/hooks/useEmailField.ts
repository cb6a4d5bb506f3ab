import { useState } from 'react';

import { useIDCardContext } from '../IDCardContext';
import { emailValidationSchema } from '../utils/emailValidationSchema';

/** Holds the member's own address until they type. */
export function useEmailField() {
  const { content, state } = useIDCardContext();
  const [typed, onEmailChange] = useState<string>();
  const emailAddress = typed ?? state.email;
  const [isTouched, setTouched] = useState(false);
  const { invalid, required, tooMany } = content.emailIdCard;
  const { data, error } = emailValidationSchema(invalid, tooMany, required).safeParse({ email: emailAddress });

  return {
    emailAddress,
    errorMessage: isTouched ? error?.issues[0]?.message : undefined,
    isTyped: typed !== undefined,
    onEmailChange,
    /** Gives the addresses, or shows what is wrong with them. */
    validate: () => {
      setTouched(true);
      return data?.email;
    },
  };
}
