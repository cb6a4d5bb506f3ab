/*
 * Draws the claim's dated steps as a stepper, vertical on mobile and horizontal elsewhere. The
 * dates come from the getTimelineDates function passed in, and toClaimTimeline turns them into
 * steps with a status. The whole card is left out when too few steps remain.
 */
import { HorizontalCard, Stepper, Text } from '@microapps/ui';
import type { TransactionDetails } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { toClaimTimeline } from './claimTimeline';
import type { TimelineDate } from './useTransactionDetailsSummary';

interface TransactionTimelineSectionProps {
  getTimelineDates: (transaction: TransactionDetails) => TimelineDate[];
  transaction: TransactionDetails;
}

/** How the claim behind a transaction has gone. One date alone is no timeline. */
export function TransactionTimelineSection({ getTimelineDates, transaction }: TransactionTimelineSectionProps) {
  const { content, isMobile, styles, testId } = useSpendingAccountsContext('transactionTimelineSection');
  // Entries without a date are dropped before the count. With service yesterday, received today
  // and approved undated, two items remain: the first completed, the second current, as a step
  // dated today is not over yet. When all dates are past, no step is current.
  const items = toClaimTimeline(getTimelineDates(transaction));
  if (items.length < 2) return null;
  return (
    <HorizontalCard testID={testId`transactionTimeline`} variant="outlined">
      <View style={styles.container}>
        <Text heading={4} testID={testId`transactionTimelineTitle`} variant="titleMedium">
          {content.transactionTimeline}
        </Text>
        <View style={styles.timelineDivider} />
        <View style={styles.timelineStepperContainer}>
          <Stepper items={items} orientation={isMobile ? 'vertical' : 'horizontal'} testID={testId`stepper`} />
        </View>
      </View>
    </HorizontalCard>
  );
}
