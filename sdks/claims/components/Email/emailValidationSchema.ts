import { z } from 'zod';

const MAX_ADDRESSES = 3;

export type EmailErrors = Record<
  'emailInputEmptyError' | 'emailInputInvalidError' | 'emailInputLengthInvalidError',
  string
>;

/** Turns the text of the field into one to three addresses. */
export function emailValidationSchema(errors: EmailErrors) {
  const address = z.string().min(1, errors.emailInputEmptyError).pipe(z.email(errors.emailInputInvalidError));
  const email = z.string().transform((text, context) => {
    const addresses = text.split(/,+/).map((piece) => piece.trim());
    const result = z.array(address).max(MAX_ADDRESSES, errors.emailInputLengthInvalidError).safeParse(addresses);
    // Reported on the field itself, which has no place for an error of one address.
    if (!result.success) context.addIssue(result.error.issues[0]?.message ?? errors.emailInputInvalidError);
    return addresses;
  });
  return z.object({ email });
}
