/*
 * Shapes the requests and answers for checking a routing number and for paying from a bank
 * account. Routing and account numbers are strings, which keeps leading zeros, and their length is
 * not checked here.
 */
import { z } from 'zod';

export const VerifiedBankInfoSchema = z.object({
  routingNumber: z.string().optional().describe('The corrected or new routing number'),
  bankName: z.string().optional().describe('Official name of the banking institution'),
});

export const BankValidationRequestSchema = z.object({
  routingNumber: z.string().describe('The bank routing number to be validated'),
});

export const BankValidationResponseSchema = z.object({
  verifiedInfo: VerifiedBankInfoSchema.optional().describe(
    'Routing details including new routing number and bank name',
  ),
});

/**
 * `dueAmount` must already be a number: 12.5 passes, '12.50' does not.
 */
export const BankPaymentRequestSchema = z.object({
  routingNumber: z.string().describe('The bank routing number for the account'),
  accountNumber: z.string().describe('The bank account number for the account'),
  dueAmount: z.number().describe('Amount due converted to number'),
});

/**
 * Takes any object and drops its keys, so parsing gives {}.
 */
export const BankPaymentResponseSchema = z.object({});
