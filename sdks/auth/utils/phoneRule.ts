/*
 * Builds a zod string rule that trims before it checks, so blanks count as missing.
 */
import { z } from 'zod';

import { isPhoneNumberInvalid } from '@core/validators';

export function phoneRule(required: string, invalid: string) {
  return z
    .string()
    .trim()
    .min(1, required)
    .refine((value) => !isPhoneNumberInvalid(value), invalid);
}
