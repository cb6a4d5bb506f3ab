/*
 * Shows the amount the member owes or gets back for a claim, followed by a sentence explaining it.
 * The sign of whatYouPay picks the wording, and the amount is then printed without its sign.
 */
import { Avatar, Text, useLargeText } from '@microapps/ui';
import type { AccountTransaction } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { explainWhatYouOwe } from '../transactions/accountPayment';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

interface TransactionStatusSectionProps {
  transaction: AccountTransaction;
  /**
   * Negative means a refund: -25 gives the refund wording with 25 formatted as currency, while 25
   * gives the owing wording. Zero counts as owing. explainWhatYouOwe receives the signed value, so
   * the sign must not be stripped before this point.
   */
  whatYouPay: number;
}

/** What the claim means for the member. */
export function TransactionStatusSection({ transaction, whatYouPay }: TransactionStatusSectionProps) {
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
          <Text>{explainWhatYouOwe(transaction, whatYouPay, content)}</Text>
        </View>
      </View>
    </View>
  );
}
