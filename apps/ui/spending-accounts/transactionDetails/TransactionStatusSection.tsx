import { Avatar, Text, useLargeText } from '@microapps/ui';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/** What the claim means for the member. */
export function TransactionStatusSection({ whatYouPay }: { whatYouPay: number }) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionStatusSection');
  const isLarge = useLargeText();
  return (
    <View style={[styles.container, isLarge && styles.stacked]} testID={testId`transactionStatus-description`}>
      <Avatar icon="file-document" size="md" testID={testId`statusIconContainer`} />
      <View style={styles.statusContent} testID={testId`statusContent`}>
        <View style={styles.statusHeaderSubtext} testID={testId`statusHeaderSubtext`}>
          <Text variant="bodyLargeEmphasis">
            {whatYouPay < 0 ? content.totalRefundedForThisClaim : content.totalYouOweForThisClaim}
            {formatCurrency(Math.abs(whatYouPay))}
          </Text>
          <Text>{content.planCoveredPartOfCost}</Text>
        </View>
      </View>
    </View>
  );
}
