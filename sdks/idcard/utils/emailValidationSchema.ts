import { z } from 'zod';

import { MAX_EMAIL_ADDRESSES, splitEmailAddresses } from '@core/validators';

function toList(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  return typeof value === 'string' ? splitEmailAddresses(value) : [];
}

/** Turns addresses that are separated by commas into a list. */
export function emailValidationSchema(invalid: string, tooMany: string, required: string) {
  const address = z.string(required).min(1, required).pipe(z.email(invalid));
  return z.object({ email: z.preprocess(toList, z.array(address).min(1, required).max(MAX_EMAIL_ADDRESSES, tooMany)) });
}
