import { formatDate } from '@microapps/ui';
import { AccountIdentifierType, type AccountTransaction } from '@models/lib/spending-accounts';

import { isReimbursement } from './accountPayment';

export interface TransactionRowData {
  /** Of the row alone. */
  id: string;
  /** The transaction's own, where it has one. */
  transactionId?: string;
  description: string;
  serviceDate: string;
  /** As the account keeps it. */
  amount: number;
  /** Less than zero when the member gets money back. */
  whatYouPay: number;
}

const getTransactionId = ({ identifier }: AccountTransaction) =>
  identifier.find(({ type }) => type === AccountIdentifierType.TransactionId)?.value;

/** The rows of the list, and the record behind each. */
export function toTransactionRows(transactions: readonly AccountTransaction[]) {
  const transactionMap = new Map<string, AccountTransaction>();
  const displayedTransactions = transactions.map((transaction, index): TransactionRowData => {
    const { amount, description, provider, serviceDate, transactionDate } = transaction;
    const transactionId = getTransactionId(transaction);
    const id = transactionId && !transactionMap.has(transactionId) ? transactionId : `row-${index}`;
    transactionMap.set(id, transaction);
    return {
      id,
      transactionId,
      amount,
      description: description ?? provider?.name ?? '',
      serviceDate: formatDate(serviceDate ?? transactionDate, 'SHORT_WITH_LEADING_ZEROS'),
      whatYouPay: isReimbursement(transaction) ? -Math.abs(amount) : amount,
    };
  });
  return { displayedTransactions, transactionMap };
}
