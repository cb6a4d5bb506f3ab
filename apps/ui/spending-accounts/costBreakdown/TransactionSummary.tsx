/*
 * Draws the breakdown as a stack of accordions, with the sums below when the caller asks for them.
 * useTransactionSummary holds the line items, their titles, the totals and the set of open items;
 * this component hands each accordion its share and sends toggles back to the hook. BreakdownProps
 * is also the base of the table view's props, so the two views take the same claim data and code
 * handler.
 */
import { Text } from '@microapps/ui';
import type { ClaimServiceDetails } from '@models/lib/spending-accounts';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { CostBreakdownHeader } from './CostBreakdownHeader';
import { TransactionAccordionItem } from './TransactionAccordionItem';
import { TransactionTotalsSection } from './TransactionTotalsSection';
import type { OnCodePress } from './types';
import { useTransactionSummary } from './useTransactionSummary';

export interface BreakdownProps {
  claimServiceDetails: ClaimServiceDetails;
  onCodePress: OnCodePress;
  viewTermsButton?: ReactNode;
}

/** A claim's costs, one service under the other. */
export function TransactionSummary({
  claimServiceDetails,
  onCodePress,
  showTotalRow = false,
  viewTermsButton,
}: BreakdownProps & { showTotalRow?: boolean }) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionSummary');
  // The rest object carries the column list, the column test and the currency formatter, and is
  // spread into both the accordions and the totals. Open items are remembered by index, so an
  // index must keep meaning the same line while the list is shown. The index is also part of the
  // React key, because two lines may name the same service.
  const { expandedItems, getTitle, handleItemToggle, hasCostBreakdownColumns, lineItems, totals, ...columns } =
    useTransactionSummary(claimServiceDetails);
  const { serviceType } = claimServiceDetails;
  // A claim with no cost columns shows nothing at all, not even the header.
  if (!hasCostBreakdownColumns) return null;
  return (
    <View style={styles.container} testID={testId`transaction-summary`}>
      <CostBreakdownHeader serviceType={serviceType} viewTermsButton={viewTermsButton}>
        <View style={styles.headerRow}>
          {[content.service, content.whatYouPay].map((label) => (
            <Text key={label} style={styles.headerLabel} variant="bodyMediumEmphasis">
              {label}
            </Text>
          ))}
        </View>
      </CostBreakdownHeader>
      <View style={styles.lineItemsContainer}>
        {lineItems.map((item, index) => (
          <TransactionAccordionItem
            {...columns}
            expanded={expandedItems.has(index)}
            index={index}
            item={item}
            key={`${item.service.code ?? item.service.display ?? 'item'}-${index}`}
            onCodePress={onCodePress}
            onItemToggle={handleItemToggle}
            serviceType={serviceType}
            title={getTitle(item)}
          />
        ))}
      </View>
      {showTotalRow && <TransactionTotalsSection {...columns} totals={totals} />}
    </View>
  );
}
