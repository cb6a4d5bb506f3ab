/*
 * Decides which summary an account gets from the two figures that may be known, the available
 * balance and the spent total. Both give a graph, one gives a single value, and neither gives mode
 * 'none'. The result is a union told apart by `mode`, so a caller has to check it before reading
 * the figures. Amounts leave here already formatted, while `progress` stays a number.
 */
import type { SpendingAccount } from '@models/lib/spending-accounts';

import { formatCurrency } from '@core/format';

import { isClosed } from '../account/accountRecord';

export interface SummaryLabels {
  availableBalance: string;
  availableOnGraph: string;
  totalSpent: string;
  totalSpentYtd: string;
}

interface Figure {
  amount: string;
  label: string;
}

export type SummaryDisplayData =
  | { mode: 'availableBalanceOnly' | 'totalSpentYtdOnly'; singleValue: Figure }
  | { mode: 'graph'; graphData: { graphLabel: string; graphValue: string; legendLabels: Figure[]; progress: number } }
  | { mode: 'none' };

/** A figure that is 0 is known all the same. */
export function calculateDisplayData(account: SpendingAccount, labels: SummaryLabels): SummaryDisplayData {
  const available = account.balance?.availableBalance;
  const spent = account.distributions?.totalYtdDistributions;
  const toFigure = (amount: number, label: string): Figure => ({ amount: formatCurrency(amount), label });
  // A closed account's total is labelled as spent, an open one's as spent in the year to date; the
  // amount is the same field in both cases.
  const spentLabel = isClosed(account) ? labels.totalSpent : labels.totalSpentYtd;

  // Compared with undefined and not by truthiness, or a balance of 0 would drop out of the graph.
  if (available !== undefined && spent !== undefined) {
    // The graph shows the share that is left: 120 available and 80 spent make 200, so progress is
    // 0.6. With 0 and 0 the check on total avoids 0 / 0, which would be NaN.
    const total = available + spent;
    return {
      mode: 'graph',
      graphData: {
        graphLabel: labels.availableOnGraph,
        graphValue: formatCurrency(available),
        legendLabels: [toFigure(available, labels.availableBalance), toFigure(spent, spentLabel)],
        progress: total > 0 ? available / total : 0,
      },
    };
  }
  if (available !== undefined) {
    return { mode: 'availableBalanceOnly', singleValue: toFigure(available, labels.availableBalance) };
  }
  if (spent !== undefined) return { mode: 'totalSpentYtdOnly', singleValue: toFigure(spent, spentLabel) };
  return { mode: 'none' };
}
