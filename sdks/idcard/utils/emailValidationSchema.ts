/*
 * Builds the schema of a form with one email field, which accepts a list or a text and yields a
 * list of checked addresses.
 */
import { z } from 'zod';

import { formatLabel } from '@core/format';
import { MAX_EMAIL_ADDRESSES, splitEmailAddresses } from '@core/validators';

/**
 * Anything else becomes an empty list, which then fails with the `required` message.
 */
function toList(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  return typeof value === 'string' ? splitEmailAddresses(value) : [];
}

/** Turns addresses that are separated by commas into a list. */
export function emailValidationSchema(invalid: string, tooMany: string, required: string) {
  // An empty address stops before the pipe, so it reports `required` and not `invalid` as well.
  const address = z.string(required).min(1, required).pipe(z.email(invalid));
  const message = formatLabel(tooMany, { count: MAX_EMAIL_ADDRESSES });
  const addresses = z.array(address).min(1, required).max(MAX_EMAIL_ADDRESSES, message);
  return z.object({ email: z.preprocess(toList, addresses) });
}
