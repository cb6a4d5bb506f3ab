/*
 * Shows a transaction's date and description, then the amount the member pays or gets back. On
 * mobile the two rows sit directly in their container, on desktop each gets a column wrapper;
 * expanded changes only the container styles.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { formatCurrency } from '@core/format';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { TransactionRow } from './TransactionRow';

interface TransactionInfoProps {
  description: string;
  expanded?: boolean;
  serviceDate: string;
  /**
   * The sign picks the label and is then dropped from the figure: -5 shows the refund label with
   * $5.00, while 5 or 0 gets the ordinary label.
   */
  whatYouPay: number;
}

export function TransactionInfo({ description, expanded = false, serviceDate, whatYouPay }: TransactionInfoProps) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionInfo');
  // Built ahead of the markup so that both layouts share the same elements and differ only in the
  // wrapper.
  const date = <TransactionRow label={content.serviceDate} value={serviceDate} />;
  const text = <TransactionRow label={content.description} value={description} />;
  return (
    <>
      <View style={expanded ? styles.containerExpanded : styles.container} testID={testId`infoContainer`}>
        <View style={isMobile ? styles.mobileRows : styles.desktopRow} testID={testId`allRowsInner`}>
          {isMobile ? date : <View style={styles.dateColumn}>{date}</View>}
          {isMobile ? text : <View style={styles.descriptionColumn}>{text}</View>}
        </View>
      </View>
      <View style={expanded ? styles.paySectionExpanded : styles.paySection} testID={testId`whatYouPaySection`}>
        <View style={styles.payChip} testID={testId`whatYouPayChip`}>
          <Text style={styles.payLabel} testID={testId`whatYouPayLabel`} variant="bodyLargeEmphasis">
            {whatYouPay < 0 ? content.yourRefundAmount : content.whatYouPay}
            {formatCurrency(Math.abs(whatYouPay))}
          </Text>
        </View>
      </View>
    </>
  );
}
