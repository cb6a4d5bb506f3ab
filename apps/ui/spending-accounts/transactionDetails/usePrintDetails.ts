/*
 * Builds the print-out of one transaction: first a block of general facts, then one block per
 * service line and a last one for the totals. The hooks run during render and the returned
 * function does the rest when called, using the values of that render. Status and claim number
 * come from the fetched details, while date, description and amount come from the transaction.
 */
import type { AccountTransaction, TransactionDetails } from '@models/lib/spending-accounts';

import { formatCurrency } from '@core/format';

import { useTransactionSummary } from '../costBreakdown/useTransactionSummary';
import { toTransactionRows } from '../transactions/transactionRows';
import { getStatusLabelFromContent } from '../transactions/transactionStatus';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { usePrint } from '../utils/usePrint';
import { getClaimDetails } from './getClaimDetails';

/** Prints a transaction with the cost of each service. */
export function usePrintDetails(transaction: AccountTransaction, details: TransactionDetails) {
  const { content } = useSpendingAccountsContext('transactionCard');
  const claim = getClaimDetails(details);
  const summary = useTransactionSummary(claim);
  const print = usePrint();

  return () => {
    // One transaction goes in, so only the first row matters. Should none come back, the date and
    // description print as blanks.
    const [row] = toTransactionRows([transaction]).displayedTransactions;
    const { availableColumns, formatCurrencySafe, getTitle, lineItems, totals } = summary;
    // Only columns that also have a total are printed, and the same list serves the service lines
    // and the totals, so the blocks keep matching rows. Two line items give three such blocks, or
    // four with the general one.
    const amounts = availableColumns.filter(([key]) => key in totals);
    print(content.pageTitle, [
      {
        rows: [
          [content.status, getStatusLabelFromContent(details.status, content)],
          ...(details.claimNumber ? [[content.claimNumber, details.claimNumber]] : []),
          [content.serviceDate, row?.serviceDate ?? ''],
          [content.description, row?.description ?? ''],
          [content.amount, formatCurrency(transaction.amount)],
        ],
      },
      ...[
        ...lineItems.map((item) => ({ amounts: item, heading: getTitle(item) })),
        { amounts: totals, heading: summary.content.total },
      ].map((line) => ({
        heading: line.heading,
        rows: amounts.map(([key, label]) => [label, formatCurrencySafe(line.amounts[key as keyof typeof totals])]),
      })),
    ]);
  };
}
