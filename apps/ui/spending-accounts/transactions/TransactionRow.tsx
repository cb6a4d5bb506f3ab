/*
 * Shows a label and its value as two texts in one container. Both arrive as finished strings, so a
 * date has to be formatted by the caller, and an empty value still keeps its label.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

export function TransactionRow({ label, value }: { label: string; value: string }) {
  const { styles, testId } = useSpendingAccountsContext('transactionRow');
  return (
    <View style={styles.container} testID={testId`transactionRow`}>
      <View style={styles.transactionItem} testID={testId`transactionItem`}>
        <Text style={styles.transactionItemTitleText} testID={testId`transactionItemTitle`} variant="bodyLarge">
          {label}
        </Text>
        <Text style={styles.transactionItemSubhead} testID={testId`transactionItemContent`}>
          {value}
        </Text>
      </View>
    </View>
  );
}
