/*
 * Holds the rules for a bank account typed by the member and the one call that writes an account
 * to the back end. The schema checks the form before anything is sent; updateBankAccount is shared
 * by adding, changing and deleting, which differ only in the action and the account passed in.
 */
import { z } from 'zod';

import { formatLabel } from '@core/format';
import { BankAccountTypeCode, type Claims, type Eligibility } from '@core/models';

import type { ClaimsContent } from '../../content';
import type { PaymentsService } from '../../services/PaymentsService';
import type { PaymentMethod, UpdatePaymentMethodRequest } from '../../services/types';
import { lastAccountNumberDigits } from '../../utils/format';

type Messages = ClaimsContent['onlineClaimsSubmission']['uploadClaim']['addReimbursement'];

/**
 * Also matches an empty text, so a blank routing number gets the message about its length and not
 * the one about digits.
 */
const DIGITS = /^\d*$/;
/**
 * One digit followed by at least three more of the same: 12300001234 matches through 0000, while
 * 55500012 has runs of only three and passes.
 */
const FOUR_EQUAL_DIGITS = /([0-9])\1{3,}/;

export function reimbursementValidationSchema(messages: Messages) {
  const { invalidAccountNumber, invalidRoutingNumber, onlyNumbersError } = messages;
  const accountNumber = z
    .string()
    .min(4, invalidAccountNumber)
    .max(17, invalidAccountNumber)
    .regex(DIGITS, onlyNumbersError)
    .refine((text) => !FOUR_EQUAL_DIGITS.test(text), invalidAccountNumber);
  // An empty name passes the pattern and then fails the minimum, which gives it the required
  // message. A space fails the pattern, so Ana Maria is refused.
  const name = z
    .string()
    .regex(/^[a-zA-Z]*$/, messages.onlyLettersError)
    .min(1, messages.requiredField);

  // The account type may be undefined in the input, so that the form can start without one; the
  // refinement then turns a missing choice into its own message. A mismatch is reported on
  // confirmAccountNumber, the field to retype.
  return z
    .object({
      accountNumber,
      bankAccountType: z
        .enum(BankAccountTypeCode)
        .optional()
        .refine((type): boolean => !!type, messages.accountTypeError),
      confirmAccountNumber: accountNumber,
      firstName: name,
      lastName: name,
      routingNumber: z.string().regex(DIGITS, onlyNumbersError).length(9, invalidRoutingNumber),
    })
    .refine((values) => values.confirmAccountNumber === values.accountNumber, {
      message: messages.unmatchedAccountNumber,
      path: ['confirmAccountNumber'],
    });
}

export type BankAccountValues = z.input<ReturnType<typeof reimbursementValidationSchema>>;

export const isBusinessBankAccount = (type: BankAccountTypeCode | undefined) =>
  type === BankAccountTypeCode.BUSINESS_CHECKING || type === BankAccountTypeCode.BUSINESS_SAVINGS;

/** Fills a text that speaks of an account. */
export const namingAccount = (text: string, { accountName, accountNumber }: PaymentMethod) =>
  formatLabel(text, { digits: lastAccountNumberDigits(accountNumber), name: accountName });

/** Adds, changes or deletes an account under the member's first contract. Rejects unless the back end accepts it. */
export async function updateBankAccount(
  paymentsService: PaymentsService,
  [eligibility]: Eligibility[],
  action: Claims.PaymentMethodActions,
  paymentMethod: PaymentMethod,
): Promise<void> {
  // Happens for an empty list, because only its first entry is taken.
  if (!eligibility) throw new Error('The member has no eligibility');
  const request: UpdatePaymentMethodRequest = {
    action,
    disbursement: true,
    hcId: eligibility.contractId,
    paymentMethod,
    sourceSystem: eligibility.sourceSystem,
  };
  const { message } = await paymentsService.updatePaymentMethod(request);
  // Some answers have it as a text.
  if (String(message.code) !== '0') throw new Error(`The account update was declined with code ${message.code}`);
}
