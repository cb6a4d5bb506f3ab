/*
 * Builds the transactions of a spending account from two sources: the member's share of their
 * processed claims, and a fixed list of card purchases. The result is remembered for each account,
 * so balances, history and the claims side all read the same payments. Whether a transaction
 * counts as spent depends on its status alone, and which spending account it falls into is decided
 * elsewhere by its date.
 */
import {
  TransactionCategory as Category,
  TransactionMethod as Method,
  TransactionStatus as Status,
  TransactionType as Type,
} from '@models/lib/spending-accounts';

import { Claims } from '@core/models';

import { dayFromNow } from '../../clock';
import type { Account } from '../../members';
import { rememberFor } from '../../state';
import { claimsOnPlan, type DemoClaim, isSensitive, processDate, serviceDate, totalOf } from '../claims/claimRecords';
import { cents } from '../claims/costShares';
import type { Text } from '../claims/visits';

export interface DemoTransaction {
  id: string;
  status: Status;
  type: Type;
  category: Category;
  method: Method;
  /**
   * The day the money moved. For a claim this differs from the service date, which is what the
   * list is sorted by.
   */
  date: string;
  /** Less than zero when the money came back. */
  amount: number;
  /**
   * The same text in both languages. For a claim both are the name of the provider.
   */
  text: Text;
  /**
   * Set only for payments of a claim. Its presence decides whether a transaction has details to
   * show.
   */
  claim?: DemoClaim;
}

const CATEGORIES = {
  [Claims.ClaimTypeCode.DENTAL]: Category.Dental,
  [Claims.ClaimTypeCode.MEDICAL]: Category.Medical,
  [Claims.ClaimTypeCode.PHARMACY]: Category.Pharmacy,
  [Claims.ClaimTypeCode.VISION]: Category.Vision,
};

/** What became of the member's share of one claim after the other, and which part of it the account took over. */
const CLAIM_OUTCOMES: [status: Status, method: Method, part: number][] = [
  [Status.PartiallyPaid, Method.ProviderPayment, 0.5],
  [Status.Paid, Method.ProviderPayment, 1],
  [Status.Approved, Method.DirectDeposit, 1],
  [Status.PartiallyApproved, Method.DirectDeposit, 0.5],
  [Status.Completed, Method.Check, 1],
  [Status.Denied, Method.DirectDeposit, 1],
];

/**
 * The days ago also make up the id, so no two rows may share them: 24 days gives T8400124. A
 * negative amount turns the row into a refund.
 */
const PURCHASES: [status: Status, daysAgo: number, amount: number, english: string, spanish: string][] = [
  [Status.Pending, 1, 42.5, 'Prescription sunglasses', 'Lentes de sol con receta'],
  [Status.Processing, 3, 18.75, 'Contact lens solution', 'Solución para lentes de contacto'],
  [Status.NeedReceipt, 9, 64, 'Blood pressure monitor', 'Monitor de presión arterial'],
  [Status.ReceiptRequired, 24, 31.2, 'First aid supplies', 'Artículos de primeros auxilios'],
  [Status.UnderReview, 30, 120, 'Massage therapy', 'Terapia de masaje'],
  [Status.InReview, 36, 88.4, 'Hearing aid batteries', 'Pilas para audífonos'],
  [Status.OnHold, 52, 15.99, 'Cold medicine', 'Medicina para el resfriado'],
  [Status.Completed, 58, -40, 'Returned crutches', 'Devolución de muletas'],
  [Status.Ineligible, 77, 22, 'Vitamins', 'Vitaminas'],
  [Status.Cancelled, 91, 12.49, 'Bandages', 'Vendas'],
  [Status.Failed, 140, 59.9, 'Thermometer', 'Termómetro'],
  [Status.Reversed, 188, 75, 'Acupuncture', 'Acupuntura'],
  [Status.Unknown, 231, 10, 'Card purchase', 'Compra con tarjeta'],
];

/**
 * Only these count as money that has left the account, so pending, denied or reversed transactions
 * leave the balance as it is. The returned crutches are completed, so their -40 gives money back.
 */
const SETTLED = [Status.Approved, Status.Completed, Status.Paid, Status.PartiallyApproved, Status.PartiallyPaid];
/**
 * Applies after the filters, so claims that were denied, are sensitive or cost the member nothing
 * don't use up places.
 */
const MAX_CLAIMS = 60;

/** The list shows the day of a claim's service, not that of its payment. */
const shownDate = ({ claim, date }: DemoTransaction) => (claim ? serviceDate(claim) : date);
/**
 * Compares b with a to put the latest first, and as text, so the dates need a format that sorts by
 * day.
 */
const byDate = (a: DemoTransaction, b: DemoTransaction) => shownDate(b).localeCompare(shownDate(a));

/** All that a member with a spending account has paid from it, the latest first. */
export const transactionsOf = rememberFor((account: Account): DemoTransaction[] => {
  if (!hasSpendingAccount(account)) return [];
  // Takes claims that have been processed, were not denied, are not sensitive and left the member
  // something to pay.
  const paidClaims = claimsOnPlan(account)
    .filter((claim) => processDate(claim) && !claim.denial && !isSensitive(claim))
    .filter((claim) => totalOf([claim]).mbrResponsibilityAmt > 0)
    .slice(0, MAX_CLAIMS)
    .map((claim, index): DemoTransaction => {
      // The outcomes repeat after six claims, so the seventh is partially paid like the first. The
      // fallback only satisfies the type, as the remainder always hits a row.
      const [status, method, part] = CLAIM_OUTCOMES[index % CLAIM_OUTCOMES.length] ?? [Status.Unknown, Method.Check, 1];
      // A share of 80 becomes 40 where the account took over half. Payment follows 8 days after
      // the claim but never lies in the future: a claim from 20 days ago was paid 12 days ago, one
      // from 5 days ago is paid today.
      return {
        amount: cents(totalOf([claim]).mbrResponsibilityAmt * part),
        category: CATEGORIES[claim.kind],
        claim,
        date: dayFromNow(Math.min(0, 8 - claim.daysAgo)),
        id: `T${claim.id}`,
        method,
        status,
        text: [claim.provider[0], claim.provider[0]],
        type: Type.Claim,
      };
    });
  // What remains of the row after the first three values is the text in both languages.
  const purchases = PURCHASES.map(([status, daysAgo, amount, ...text]): DemoTransaction => ({
    amount,
    category: Category.Other,
    date: dayFromNow(-daysAgo),
    id: `T${8_400_100 + daysAgo}`,
    method: Method.DebitCard,
    status,
    text,
    type: amount < 0 ? Type.Refund : Type.Card,
  }));
  return [...paidClaims, ...purchases].sort(byDate);
});

/**
 * Several contracts suffice whatever other traits there are. Without them the member needs a
 * dependent and must have no trait at all.
 */
export const hasSpendingAccount = ({ business, dependents, traits }: Account) =>
  business === 'COMMERCIAL' && (traits.includes('multiContract') || (traits.length === 0 && dependents.length > 0));

/**
 * Two statuses ask for the same thing, and both count toward the alert above the history.
 */
export const needsReceipt = ({ status }: DemoTransaction) =>
  status === Status.NeedReceipt || status === Status.ReceiptRequired;

/** What has left the account in a period. */
export const spentOf = (transactions: DemoTransaction[]) =>
  cents(transactions.reduce((sum, { amount, status }) => (SETTLED.includes(status) ? sum + amount : sum), 0));

/** What the account paid straight to the provider of a claim, which the member then no longer owes. */
export const paidToProvider = (account: Account, claim: DemoClaim): number | undefined =>
  transactionsOf(account).find((each) => each.claim?.id === claim.id && each.method === Method.ProviderPayment)?.amount;
