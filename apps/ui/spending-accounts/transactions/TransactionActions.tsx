/*
 * Offers a print button and an export button for the transactions on the list. The two draw on
 * different data: printing lays out the rows handed in, while export passes only the account id
 * and date range to the export hook. A failed export is kept in local state and shown as an alert
 * that can be closed or retried.
 */
import { Alert, Button } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { TransactionPrintButton } from '../transactionDetails/TransactionPrintButton';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { usePrint } from '../utils/usePrint';
import type { TransactionRowData } from './transactionRows';
import { useTransactionExport } from './useTransactionExport';

interface TransactionActionsProps {
  rows: readonly TransactionRowData[];
  window: { accountId: string; endDate: string; startDate: string };
}

/** Takes the listed transactions along, as a file or on paper. */
export function TransactionActions({ rows, window }: TransactionActionsProps) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionActions');
  const analyticsProperties = useAccountAnalytics();
  const { exporting, handleTransactionExport } = useTransactionExport();
  const [hasFailed, setHasFailed] = useState(false);
  const print = usePrint();
  // React needs the hooks to run in the same order on each render, so this return stands after the
  // last of them.
  if (rows.length === 0) return null;

  // Also serves as the alert's retry. Clearing the flag first takes the old alert away while the
  // new attempt runs, and a rejected export sets it again.
  function exportTransactions() {
    setHasFailed(false);
    handleTransactionExport(window).catch(() => setHasFailed(true));
  }

  // The first row holds the column headings. The amount printed is the account's own figure, not
  // whatYouPay, which is negative for a reimbursement.
  const printTransactions = () =>
    print(content.pageTitle, [
      {
        rows: [
          [content.serviceDate, content.description, content.amount],
          ...rows.map(({ amount, description, serviceDate }) => [serviceDate, description, formatCurrency(amount)]),
        ],
      },
    ]);

  return (
    <View style={{ flexShrink: 1 }}>
      {hasFailed && (
        <Alert
          onClose={() => setHasFailed(false)}
          onRetry={exportTransactions}
          style={styles.errorAlert}
          testID={testId`errorAlert`}
          type="error"
        >
          {content.exportError}
        </Alert>
      )}
      <View style={styles.actionsContainer}>
        <TransactionPrintButton isForList onPress={printTransactions} testID={testId`printButton`} />
        <Button
          analyticsProperties={analyticsProperties}
          expand={isMobile}
          icon="download"
          label={content.exportButton}
          loading={exporting}
          onPress={exportTransactions}
          testID={testId`exportButton`}
          variant="outlined"
        />
      </View>
    </View>
  );
}
