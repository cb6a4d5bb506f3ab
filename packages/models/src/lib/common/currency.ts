/*
 * Pairs a numeric amount with its currency, for which only 'USD' is accepted.
 */
import { z } from 'zod';

export enum CurrencyCode {
  USD = 'USD',
}

export const MonetaryAmountSchema = z.object({ value: z.number(), currency: z.enum(CurrencyCode) });
export type MonetaryAmount = z.infer<typeof MonetaryAmountSchema>;
