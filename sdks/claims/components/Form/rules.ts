import type { z } from 'zod';

const CURRENCY = /^(?!0\d*$)\d+(?:\.\d{1,2})?$/;

/** An amount above zero with at most two decimals. With `allowEmpty`, nothing and zero pass too. */
export function isValidCurrency(text: string, allowEmpty = false): boolean {
  const isNumber = /^\d*\.?\d*$/.test(text.trim());
  const amount = Number(text);
  return isNumber && ((allowEmpty && amount === 0) || CURRENCY.test(String(amount)));
}

/** For a `superRefine`: reports each of the named fields that is empty, with its message. */
export function requireFields(
  values: Readonly<Record<string, unknown>>,
  context: z.RefinementCtx,
  messages: Record<string, string>,
): void {
  for (const [name, message] of Object.entries(messages)) {
    if (!values[name]) context.addIssue({ code: 'custom', message, path: [name] });
  }
}
