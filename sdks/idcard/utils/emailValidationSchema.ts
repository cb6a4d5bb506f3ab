import { z } from 'zod';

const MAX_ADDRESSES = 3;

function toList(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  return typeof value === 'string' ? value.split(/,+/).map((address) => address.trim()) : [];
}

/** Turns addresses that are separated by commas into a list. */
export function emailValidationSchema(invalid: string, tooMany: string, required: string) {
  const address = z.string(required).min(1, required).pipe(z.email(invalid));
  return z.object({ email: z.preprocess(toList, z.array(address).min(1, required).max(MAX_ADDRESSES, tooMany)) });
}
