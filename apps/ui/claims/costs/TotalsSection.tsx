/*
 * Lists summed amounts as rows of label and value. The columns decide which rows appear, while
 * totals only supplies the numbers, so an amount without a column stays hidden. The main row takes
 * its label from content and not from its column. Each row is a single accessible element whose
 * aria-label joins label and amount, so the two are read together.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { type Amounts, type Column, isAmount, isReduction, signOf } from './columns';

interface TotalsSectionProps {
  availableColumns: readonly Column[];
  totals: Amounts;
}

/** The sums of all services: what the member pays first, then what was billed, then the rest. */
export function TotalsSection({ availableColumns, totals }: TotalsSectionProps) {
  const { content, styles, testId } = useClaimsMicroappContext('totalsSection');
  const formatCurrencySafe = useFormatCurrencySafe();
  // Filters and narrows in one step: past isAmount the key is typed as an AmountKey, which the
  // lookup in totals needs. A 'code' column yields an empty array and vanishes.
  const rows = availableColumns.flatMap(([key, label]) => (isAmount(key) ? [{ key, label }] : []));
  // Filtering twice by this test moves the billed amount to the front and keeps the others in
  // column order: planDiscount, amountBilled, planPaid becomes amountBilled, planDiscount,
  // planPaid.
  const isBilled = ({ key }: (typeof rows)[number]) => key === 'amountBilled';
  const rest = rows.filter(({ key }) => key !== 'whatYouPay');
  const total = formatCurrencySafe(totals.whatYouPay);
  return (
    <View style={styles.container} testID={testId`totals-section`}>
      {rows.some(({ key }) => key === 'whatYouPay') && (
        <View accessible aria-label={`${content.total} ${total}`} style={[styles.row, styles.mainRow]}>
          <Text testID={testId`label-total`} variant="bodyLarge">
            {content.total}
          </Text>
          <Text emphasis testID={testId`value`} variant="bodyLarge">
            {total}
          </Text>
        </View>
      )}
      {[...rest.filter(isBilled), ...rest.filter((row) => !isBilled(row))].map(({ key, label }) => {
        // A planPaid of 80 is formatted with 'minus'; a planPaid of 0 gets no sign.
        const value = formatCurrencySafe(totals[key], signOf(key, totals[key]));
        return (
          <View accessible aria-label={`${label} ${value}`} key={key} style={styles.row}>
            <Text style={styles.label} testID={testId`label-${label}`}>
              {label}
            </Text>
            <Text color={isReduction(key) ? 'Schemes/Error' : undefined} emphasis testID={testId`value`}>
              {value}
            </Text>
          </View>
        );
      })}
    </View>
  );
}
