/*
 * Decides from a claim's type, status and payment method whether the account pays the member back,
 * and picks the sentence that explains the amount owed. The row builder also calls isReimbursement
 * and turns the amount negative on a yes, so a change to either set affects figures as well as
 * texts.
 */
import {
  type AccountTransaction,
  TransactionMethod as Method,
  TransactionStatus as Status,
  TransactionType,
} from '@models/lib/spending-accounts';

import { formatCurrency } from '@core/format';

import { fillBraces } from '../utils/fillBraces';

const AGREED: ReadonlySet<Status> = new Set([
  Status.Approved,
  Status.Completed,
  Status.Paid,
  Status.PartiallyApproved,
  Status.PartiallyPaid,
]);

/**
 * The element type admits undefined so that a transaction without a method can be looked up; it is
 * not in the set, so the answer is false.
 */
const REIMBURSEMENTS: ReadonlySet<Method | undefined> = new Set([Method.Check, Method.DirectDeposit]);

/** Whether the account pays the member back, who pays the provider. */
export const isReimbursement = ({ method, status, type }: AccountTransaction) =>
  type === TransactionType.Claim && AGREED.has(status) && REIMBURSEMENTS.has(method);

interface Texts {
  accountPays: string;
  accountPaysMember: string;
  accountPaysProvider: string;
  planCoveredPartOfCost: string;
  refundedPart: string;
}

/** What the account has to do with the amount that the member owes for a claim. */
export function explainWhatYouOwe(transaction: AccountTransaction, whatYouPay: number, texts: Texts): string {
  // The order matters: a negative figure wins even for a claim paid by check, and the status is
  // tested before any sentence that says the account pays.
  if (whatYouPay < 0) return texts.refundedPart;
  if (!AGREED.has(transaction.status)) return texts.planCoveredPartOfCost;
  const amount = formatCurrency(Math.abs(transaction.amount));
  if (isReimbursement(transaction)) return fillBraces(texts.accountPaysMember, { amount });
  const isTakenOff = transaction.method === Method.ProviderPayment;
  return fillBraces(isTakenOff ? texts.accountPaysProvider : texts.accountPays, { amount });
}
