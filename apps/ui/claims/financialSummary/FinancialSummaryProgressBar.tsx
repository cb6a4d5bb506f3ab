/*
 * Draws a label above a bar and the formatted amount. The bar is hidden from assistive technology,
 * because the label and the amount beside it already say the same in text. An amount of 25 with a
 * total of 180 fills about 0.14 of the bar; a missing or zero amount or total gives 0, which also
 * avoids a division by zero.
 */
import { LinearProgress, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface FinancialSummaryProgressBarProps {
  amount?: number;
  label: string;
  /**
   * Base for the ids of the bar and the amount, which add "-progress" and "-value"; without it
   * they get none.
   */
  testID?: string;
  total?: number;
}

/** An amount as its share of a total. */
export function FinancialSummaryProgressBar({ amount, label, testID, total }: FinancialSummaryProgressBarProps) {
  const { styles } = useClaimsMicroappContext('financialSummaryProgressBar');
  const formatCurrencySafe = useFormatCurrencySafe();
  return (
    <View style={styles.container}>
      <Text testID={testID} variant="bodyLarge">
        {label}
      </Text>
      <View style={styles.row}>
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.bar}>
          <LinearProgress
            accessibilityLabel={label}
            progress={amount && total ? amount / total : 0}
            testID={testID && `${testID}-progress`}
            thickness="thick"
          />
        </View>
        <Text emphasis numberOfLines={1} style={styles.amount} testID={testID && `${testID}-value`}>
          {formatCurrencySafe(amount)}
        </Text>
      </View>
    </View>
  );
}
