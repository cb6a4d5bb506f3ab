import { z } from 'zod';

import { MAX_EMAIL_ADDRESSES, splitEmailAddresses } from '@core/validators';

export type EmailErrors = Record<
  'emailInputEmptyError' | 'emailInputInvalidError' | 'emailInputLengthInvalidError',
  string
>;

/** Turns the text of the field into one to three addresses. */
export function emailValidationSchema(errors: EmailErrors) {
  const address = z.string().min(1, errors.emailInputEmptyError).pipe(z.email(errors.emailInputInvalidError));
  const email = z.string().transform((text, context) => {
    const addresses = splitEmailAddresses(text);
    const result = z.array(address).max(MAX_EMAIL_ADDRESSES, errors.emailInputLengthInvalidError).safeParse(addresses);
    // Reported on the field itself, which has no place for an error of one address.
    if (!result.success) context.addIssue(result.error.issues[0]?.message ?? errors.emailInputInvalidError);
    return addresses;
  });
  return z.object({ email });
}
