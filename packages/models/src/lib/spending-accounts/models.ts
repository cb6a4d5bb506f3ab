/*
 * Checks the transactions of a spending account and the history that lists them. Status, type and
 * category are read through `enumOr` with a fallback member, while the remaining fields are strict
 * about their shape. A transaction that fails takes the whole history with it, because the items
 * are parsed as one array.
 */
import { z } from 'zod';

import { getCodeSchemaEnum } from '../common/codeSchema';
import { PersonNameSchema } from '../common/patient';
import { enumOr } from '../enum';
import { MemberSchema } from '../member/models';
import { AccountIdentifierListSchema, SpendingAccountType } from './account';

/**
 * The transaction details use this enum too, so a change to its members affects both the list and
 * the detail answer.
 */
export enum TransactionStatus {
  Approved = 'APPROVED',
  Cancelled = 'CANCELLED',
  Completed = 'COMPLETED',
  Denied = 'DENIED',
  Failed = 'FAILED',
  InReview = 'IN_REVIEW',
  Ineligible = 'INELIGIBLE',
  NeedReceipt = 'NEED_RECEIPT',
  OnHold = 'ON_HOLD',
  Paid = 'PAID',
  PartiallyApproved = 'PARTIALLY_APPROVED',
  PartiallyPaid = 'PARTIALLY_PAID',
  Pending = 'PENDING',
  Processing = 'PROCESSING',
  ReceiptRequired = 'RECEIPT_REQUIRED',
  Reversed = 'REVERSED',
  UnderReview = 'UNDER_REVIEW',
  /** Also when the status may not be shown. */
  Unknown = 'UNKNOWN',
}

export enum TransactionType {
  Card = 'CARD',
  Claim = 'CLAIM',
  Contribution = 'CONTRIBUTION',
  /**
   * Serves as the fallback for `type`, so it has to stay when other members change.
   */
  Other = 'OTHER',
  Refund = 'REFUND',
}

export enum TransactionCategory {
  Dental = 'DENTAL',
  Medical = 'MEDICAL',
  /**
   * The fallback for `category`. It has the same text as `TransactionType.Other`, but the compiler
   * treats the two as different types.
   */
  Other = 'OTHER',
  Pharmacy = 'PHARMACY',
  Vision = 'VISION',
}

/**
 * Has no fallback member: a transaction without a known method leaves the field out.
 */
export enum TransactionMethod {
  Check = 'CHECK',
  DebitCard = 'DEBIT_CARD',
  DirectDeposit = 'DIRECT_DEPOSIT',
  ProviderPayment = 'PROVIDER_PAYMENT',
}

/**
 * A calendar date without a time. It may be absent, but null and an empty string fail. Sharing it
 * is fine, because `describe` returns a copy and leaves this one as it was.
 */
const day = z.iso.date().optional();

/**
 * Only `identifier`, `amount` and `transactionDate` have neither a fallback, a default nor
 * permission to be absent. `amount` must be a number, so `'12.50'` fails where `12.5` passes.
 * `currency` becomes `USD` only when the key is absent or undefined; null is an error. `method` is
 * a plain enum, so an unlisted value there fails the transaction.
 */
export const AccountTransactionSchema = z.object({
  identifier: AccountIdentifierListSchema.describe('Array of identifiers for the account'),
  status: enumOr(TransactionStatus, TransactionStatus.Unknown).describe(
    'Transaction status (set to Unknown when not available or suppressed)',
  ),
  type: enumOr(TransactionType, TransactionType.Other).describe('Transaction type'),
  category: enumOr(TransactionCategory, TransactionCategory.Other).describe('Transaction category'),
  amount: z.number().describe('Transaction amount'),
  currency: z.string().default('USD').describe('Currency code'),
  transactionDate: z.iso.date().describe('Transaction date'),
  effectiveDate: day.describe('Effective date of the transaction'),
  postedDate: day.describe('Posted date'),
  serviceDate: day.describe('Service date for medical transactions'),
  accountType: getCodeSchemaEnum(SpendingAccountType)
    .optional()
    .describe('Account type with short code (FSA, HSA, HRA, etc.)'),
  subject: z
    .object({ name: PersonNameSchema.optional() })
    .optional()
    .describe('Subject/patient information for the transaction'),
  description: z.string().optional().describe('Transaction description'),
  method: z.enum(TransactionMethod).optional().describe('Transaction method'),
  provider: z.object({ name: z.string().optional() }).optional().describe('Provider information for the transaction'),
  claimNumber: z.string().optional().describe('Claim number for TC CLAIM transactions'),
  patient: MemberSchema.pick({ id: true, firstName: true, lastName: true })
    .optional()
    .describe('Patient information for the transaction'),
  supportingInfo: z
    .object({
      /** More is known about it than the list shows. */
      hasDetails: z.boolean().optional(),
    })
    .optional()
    .describe('Additional supporting information for the transaction'),
  createdDate: day.describe('Transaction creation date'),
  lastModifiedDate: day.describe('Last modification date'),
  source: z.string().optional().describe('Source system that created the transaction'),
  createdBy: z.string().optional().describe('User or system that created the transaction'),
});
/**
 * The shape after parsing: `currency` is a plain string here, even though the input may lack it.
 */
export type AccountTransaction = z.infer<typeof AccountTransactionSchema>;

/**
 * An answer without `items` parses to an empty list, so readers can loop over it without a check.
 * The attention count cannot be worked out from `items`, which cover only the window asked for.
 */
export const TransactionHistorySchema = z.object({
  items: z.array(AccountTransactionSchema).default([]),
  alertSummary: z
    .object({
      /** Of the whole account, whatever the window. */
      itemsNeedingAttention: z.number().optional(),
    })
    .optional(),
});
export type TransactionHistory = z.infer<typeof TransactionHistorySchema>;
