/*
 * Draws one transaction as a card: status, number, summary and, when open, the details. Whether it
 * is open is the caller's state, which comes in as expanded and is changed through onToggle; the
 * details close through that same callback. The record supplies the status and claim number, the
 * row data the formatted date and computed amount, so both must describe the same transaction.
 */
import { Button, Icon, OpenedContent, StackedCard, Text } from '@microapps/ui';
import type { AccountTransaction } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { TransactionDetails } from '../transactionDetails/TransactionDetails';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { NeedReviewAlert } from './NeedReviewAlert';
import { TransactionInfo } from './TransactionInfo';
import type { TransactionRowData } from './transactionRows';
import { asksForReceipt, getStatusColor, getStatusIcon, getStatusLabelFromContent } from './transactionStatus';

interface TransactionCardProps {
  expanded: boolean;
  onToggle: () => void;
  /** For a transaction that the vendor's site alone tells more about. */
  onViewTransactionDetails?: () => void;
  /**
   * Governs the receipt alert only; the link to the partner site depends on
   * onViewTransactionDetails.
   */
  ssoEnabled: boolean;
  transaction: AccountTransaction;
  transactionData: TransactionRowData;
}

export function TransactionCard({
  expanded,
  onToggle,
  onViewTransactionDetails,
  ssoEnabled,
  transaction,
  transactionData,
}: TransactionCardProps) {
  const { content, styles, testId, theme } = useSpendingAccountsContext('transactionCard');
  const analyticsProperties = useAccountAnalytics();
  const { claimNumber, status, supportingInfo } = transaction;
  // Taking both ids out leaves the fields that are spread into TransactionInfo.
  const { id, transactionId, ...info } = transactionData;
  // The claim number wins, and only null or undefined falls through to the transaction's own id.
  // The row id is never shown as a number, since it may be a made-up one such as row-2.
  const number = claimNumber ?? transactionId;
  // Undefined when there is no number. The header then leaves it out, and the button's
  // accessibility label falls back to the description.
  const name = number && `${claimNumber ? content.claimNumber : content.transactionNumber} ${number}`;

  const toggleLabel = expanded ? content.hideDetailsButton : content.showDetailsButton;
  // Details in the record win, so the button toggles the card even when onViewTransactionDetails
  // is given. Without them it leads to the partner site if that callback exists; with neither,
  // action is undefined and no button is drawn. Only the toggle gets aria-expanded, as the link
  // opens nothing inside the card.
  const action = supportingInfo?.hasDetails
    ? { icon: expanded ? 'chevron-up' : 'chevron-down', label: toggleLabel, onPress: onToggle }
    : onViewTransactionDetails && {
        icon: 'arrow-top-right',
        label: content.viewOnPartnerSite,
        onPress: onViewTransactionDetails,
        role: 'link' as const,
      };

  return (
    <StackedCard testID={testId`card`} variant="outlined">
      <StackedCard.Content style={styles.cardContent}>
        <View style={styles.transactionHeader}>
          <View style={styles.transactionStatus}>
            <Icon color={getStatusColor(status, theme)} name={getStatusIcon(status)} size={20} />
            <Text style={styles.statusLabel} variant="titleSmall">
              {getStatusLabelFromContent(status, content)}
            </Text>
          </View>
          {name ? (
            <View style={styles.transactionClaimNumberContainer}>
              <Text style={styles.transactionClaimNumber}>{name}</Text>
            </View>
          ) : null}
        </View>
        {asksForReceipt(status) && ssoEnabled && (
          <View style={styles.needReceiptSection}>
            <NeedReviewAlert />
          </View>
        )}
        <View style={expanded ? styles.expandedContentWrapper : styles.collapsedContentWrapper}>
          <TransactionInfo {...info} expanded={expanded} />
          {expanded && (
            <OpenedContent byPress>
              <TransactionDetails onClose={onToggle} transaction={transaction} transactionId={transactionId ?? id} />
            </OpenedContent>
          )}
        </View>
        {action && (
          <View style={[styles.actionsContainer, expanded && styles.expandedActionsContainer]}>
            <Button
              {...action}
              accessibilityLabel={`${action.label}, ${name || info.description}`}
              analyticsProperties={analyticsProperties}
              aria-expanded={supportingInfo?.hasDetails ? expanded : undefined}
              testID={testId`action`}
              variant="text"
            />
          </View>
        )}
      </StackedCard.Content>
    </StackedCard>
  );
}
