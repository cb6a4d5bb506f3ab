/*
 * Draws one service line as an accordion whose closed header already shows what the member pays.
 * Whether it is open is decided by the parent: the item reports a toggle by its index and waits
 * for a new expanded value. Inside, the codes come first, then one row for each financial column
 * in the order of availableColumns.
 */
import { Accordion, Text } from '@microapps/ui';
import { ServiceType } from '@models/lib/spending-accounts';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { TransactionServiceItem } from './TransactionServiceItem';
import { type Column, isFinancialField, isReduction, type OnCodePress } from './types';
import type { LineItem } from './useTransactionSummary';

interface TransactionAccordionItemProps {
  availableColumns: readonly Column[];
  expanded: boolean;
  formatCurrencySafe: (amount: number | undefined) => string;
  index: number;
  item: LineItem;
  onCodePress: OnCodePress;
  onItemToggle: (index: number) => void;
  serviceType?: ServiceType;
  showColumn: (key: string) => boolean;
  title: string;
}

/** One service of a claim. */
export function TransactionAccordionItem({
  availableColumns,
  expanded,
  formatCurrencySafe,
  index,
  item,
  onCodePress,
  onItemToggle,
  serviceType,
  showColumn,
  title,
}: TransactionAccordionItemProps) {
  const { content, styles, testId } = useSpendingAccountsContext('transactionAccordionItem');
  // Codes need a column of their own, a service other than vision and at least one entry. Without
  // the length check a line with no codes would show the label beside an empty space.
  const showsCodes = showColumn('code') && serviceType !== ServiceType.Vision && item.code.length > 0;
  return (
    <Accordion
      expanded={expanded}
      headerRight={formatCurrencySafe(item.whatYouPay)}
      onExpandedChange={(isWanted) => {
        // onItemToggle receives only the index, not the wanted state. A report that merely repeats
        // the current state is therefore dropped, so that it is not passed on as a request to
        // change.
        if (isWanted !== expanded) onItemToggle(index);
      }}
      style={styles.cardContent}
      testID={testId`card-content-${index}`}
      title={title}
      variant="compact"
    >
      <View style={styles.borderedList}>
        {showsCodes && (
          <View style={[styles.detailRow, styles.codeRow]}>
            <Text style={styles.detailLabel}>{content.code}</Text>
            <View style={styles.codeValueContainer}>
              {item.code.map((code, position) => (
                <TransactionServiceItem
                  item={code}
                  key={code.code}
                  onCodePress={() => onCodePress(item.code, position)}
                  type="code"
                />
              ))}
            </View>
          </View>
        )}
        {availableColumns.map(
          ([key, label]) =>
            isFinancialField(key) && (
              <View key={key} style={styles.detailRow}>
                <Text style={styles.detailLabel}>{label}</Text>
                <View style={styles.detailValue}>
                  <Text style={isReduction(key) && styles.discountText}>{formatCurrencySafe(item[key])}</Text>
                </View>
              </View>
            ),
        )}
      </View>
    </Accordion>
  );
}
