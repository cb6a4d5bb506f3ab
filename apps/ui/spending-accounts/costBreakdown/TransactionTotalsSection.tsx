/*
 * Draws the sums below the accordions from the same columns that the lines use. The member's share
 * gets a prominent row of its own, and the remaining financial columns follow as label and amount.
 * Nothing is added up here: the totals arrive ready, and an unknown one is handed to
 * formatCurrencySafe as undefined.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { type Amounts, type Column, isFinancialField, isReduction } from './types';

interface TransactionTotalsSectionProps {
  availableColumns: readonly Column[];
  formatCurrencySafe: (amount: number | undefined) => string;
  totals: Amounts;
}

/** The sums of all services: what the member pays first, then what was billed, then the rest. */
export function TransactionTotalsSection({
  availableColumns,
  formatCurrencySafe,
  totals,
}: TransactionTotalsSectionProps) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionTotalsSection');
  // Returning an empty array lets flatMap drop a column. That removes service and code, which have
  // no sum, and whatYouPay, which would otherwise appear twice because the main row shows it.
  const rows = availableColumns.flatMap(([key, label]) =>
    isFinancialField(key) && key !== 'whatYouPay' ? [{ amount: totals[key], key, label }] : [],
  );
  // Splitting moves amountBilled to the front and leaves the others in column order. If the
  // columns run totalBilledByProvider, billedByProvider, amountBilled, the rows run amountBilled,
  // totalBilledByProvider, billedByProvider. Without an amountBilled column this list is empty and
  // the order does not change.
  const billed = rows.filter(({ key }) => key === 'amountBilled');
  const others = rows.filter(({ key }) => key !== 'amountBilled');
  return (
    <View style={styles.totalsContainer} testID={testId`totals-section`}>
      {availableColumns.some(([key]) => key === 'whatYouPay') && (
        <View style={styles.totalRowMain}>
          <Text style={styles.text} variant="bodyLarge">
            {content.total}
          </Text>
          <Text style={styles.text} variant="bodyLargeEmphasis">
            {formatCurrencySafe(totals.whatYouPay)}
          </Text>
        </View>
      )}
      <View style={styles.totalDetailsContainer}>
        {[...billed, ...others].map(({ amount, key, label }) => (
          <View key={key} style={styles.totalDetailRow}>
            <Text style={styles.text}>{label}</Text>
            <Text style={[styles.text, isReduction(key) && styles.discountText]} variant="bodyMediumEmphasis">
              {formatCurrencySafe(amount)}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}
