/*
 * Derives from one claim the columns, rows and totals of its cost breakdown. getColumns chooses
 * the columns for the claim and content, and the headers, showColumn and hasCostBreakdownColumns
 * all read that one choice.
 */
import type { ServiceLine } from '@models/lib/claims';
import type { ClaimServiceDetails } from '@models/lib/spending-accounts';
import { useMemo } from 'react';

import { formatCurrency } from '@core/format';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { getColumns } from './columns';
import { sumAmounts, toServiceRow } from './serviceRow';

/** What of a claim's costs is shown, and under which names. */
export function useTransactionCostBreakdown(claim: ClaimServiceDetails | undefined) {
  const { content } = useSpendingAccountsContext('costBreakdown');
  // The returned helpers keep their identity until claim or content changes, which
  // useTransactionSummary needs for its own memo.
  return useMemo(() => {
    const availableColumns = getColumns(claim, content);
    return {
      availableColumns,
      content,
      // Only undefined gives the notAvailable text; an amount of 0 is formatted as money.
      formatCurrencySafe: (amount: number | undefined) =>
        amount === undefined ? content.notAvailable : formatCurrency(amount),
      generateCostBreakdownHeaders: () => availableColumns.map(([key, text]) => ({ key, text })),
      generateServiceRowData: (line: ServiceLine) => toServiceRow(line, content.patientViewOnly),
      generateTotalsRow: () => sumAmounts(claim?.servicesRendered ?? []),
      hasCostBreakdownColumns: availableColumns.length > 0,
      showColumn: (key: string) => availableColumns.some(([shown]) => shown === key),
    };
  }, [claim, content]);
}
