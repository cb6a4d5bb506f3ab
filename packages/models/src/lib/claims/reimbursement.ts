/*
 * Describes the ways a member can be paid back, as bank accounts or a paper check. Both kinds
 * extend one base and are told apart by `type`, and a list of them is checked as a whole. The
 * remaining schemas reshape the bank account for adding, updating, billing and referring to one.
 */
import { z } from 'zod';

import { AddressSchema } from '../common/address';

export enum ReimbursementIdentifierType {
  TokenId = 'tokenId',
}

export enum ReimbursementMethodType {
  BusinessChecking = 'businessChecking',
  BusinessSavings = 'businessSavings',
  PaperCheck = 'paperCheck',
  PersonalChecking = 'personalChecking',
  PersonalSavings = 'personalSavings',
}

const { BusinessChecking, BusinessSavings, PaperCheck, PersonalChecking, PersonalSavings } = ReimbursementMethodType;

/**
 * The brand exists only for the compiler. At run time any string passes, and a plain string gets
 * the type by being parsed.
 */
export const ReimbursementTokenIdSchema = z.string().brand<'ReimbursementTokenId'>();

export const ReimbursementIdentifierSchema = z.object({
  type: z.literal(ReimbursementIdentifierType.TokenId),
  value: ReimbursementTokenIdSchema,
});

export const ReimbursementAddressSchema = AddressSchema.extend({ defaulted: z.boolean().optional() });

/**
 * Has no `type` of its own, so a kind built on it must add one before it can join the union.
 */
export const ReimbursementMethodBaseSchema = z.object({
  name: z.string().optional(),
  defaulted: z.boolean().optional(),
  identifier: z.array(ReimbursementIdentifierSchema).describe('List of identifiers for the reimbursement method'),
});

export const BankAccountReimbursementSchema = ReimbursementMethodBaseSchema.extend({
  type: z.enum([BusinessChecking, BusinessSavings, PersonalChecking, PersonalSavings]).describe('Type of bank account'),
  accountNumber: z.string().describe('Bank account number'),
});

export const PaperCheckReimbursementSchema = ReimbursementMethodBaseSchema.extend({
  type: z.literal(PaperCheck).describe('Paper check reimbursement type'),
  address: ReimbursementAddressSchema.describe('Address for paper check delivery'),
});

/**
 * `type` picks the branch, so each value may belong to one branch only. A new method type is
 * refused until a branch lists it.
 */
export const ReimbursementMethodSchema = z.discriminatedUnion('type', [
  BankAccountReimbursementSchema,
  PaperCheckReimbursementSchema,
]);

/**
 * Counts the paper checks across the list: none or one passes, two put the error on `method`. Bank
 * accounts are not limited.
 */
export const ReimbursementMethodsSchema = z
  .object({ method: z.array(ReimbursementMethodSchema).describe('Array of reimbursement methods') })
  .refine(({ method }) => method.filter(({ type }) => type === PaperCheck).length <= 1, {
    message: 'Only one paper check reimbursement method is allowed',
    path: ['method'],
  });

/**
 * An account not yet stored has no identifier, and here the name becomes required.
 */
export const NewBankAccountSchema = BankAccountReimbursementSchema.omit({ defaulted: true, identifier: true }).extend({
  name: z.string().describe('Name of the bank account'),
  routingNumber: z.string().describe('Routing number of the bank account'),
});

/**
 * The order matters: `partial` loosens every field, then `required` restores `identifier`, which
 * says which account to change.
 */
export const BankAccountUpdateSchema = BankAccountReimbursementSchema.partial().required({ identifier: true });

export const BankAccountWithBillingAddressSchema = BankAccountReimbursementSchema.extend({
  billingAddress: AddressSchema.describe('Address for the bank account'),
});

export const BankAccountReferenceSchema = BankAccountReimbursementSchema.pick({ identifier: true });
