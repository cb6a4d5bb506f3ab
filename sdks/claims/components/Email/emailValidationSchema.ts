import { z } from 'zod';

import { formatLabel } from '@core/format';
import { MAX_EMAIL_ADDRESSES, splitEmailAddresses } from '@core/validators';

export type EmailErrors = Record<
  'emailInputEmptyError' | 'emailInputInvalidError' | 'emailInputLengthInvalidError',
  string
>;

/** Turns the text of the field into its addresses. */
export function emailValidationSchema(errors: EmailErrors) {
  const address = z.string().min(1, errors.emailInputEmptyError).pipe(z.email(errors.emailInputInvalidError));
  const tooMany = formatLabel(errors.emailInputLengthInvalidError, { count: MAX_EMAIL_ADDRESSES });
  const email = z.string().transform((text, context) => {
    const addresses = splitEmailAddresses(text);
    const result = z.array(address).max(MAX_EMAIL_ADDRESSES, tooMany).safeParse(addresses);
    // Reported on the field itself, which has no place for an error of one address.
    if (!result.success) context.addIssue(result.error.issues[0]?.message ?? errors.emailInputInvalidError);
    return addresses;
  });
  return z.object({ email });
}
