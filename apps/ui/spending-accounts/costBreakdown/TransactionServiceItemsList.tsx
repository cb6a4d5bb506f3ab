/*
 * Renders codes for the table view, singly for a procedure or as a row of items for explanation
 * codes. The list hands each item its position, and a press sends the whole list with that
 * position upwards, so the receiver knows the neighbours of the pressed code too.
 */
import { Text } from '@microapps/ui';
import { View } from 'react-native';

import { useSpendingAccountsContext } from '../useSpendingAccountsContext';
import { CodeLink } from './TransactionServiceItem';
import type { OnCodePress, ServiceCode } from './types';

type RenderType = 'code' | 'display' | 'text';

interface TransactionServiceItemCodeProps {
  item?: ServiceCode;
  /**
   * True by default, so that a code standing alone gets no comma.
   */
  lastIndex?: boolean;
  onCodePress: () => void;
  renderType: RenderType;
}

export function TransactionServiceItemCode({
  item,
  lastIndex = true,
  onCodePress,
  renderType,
}: TransactionServiceItemCodeProps) {
  const { styles } = useSpendingAccountsContext('transactionServiceItemCode');
  if (!item) return null;
  // A link needs a code to show. In a list of C1 and C2 the first link ends in a comma and the
  // second does not; an item without a code falls through to plain text even when the render type
  // is code.
  if (renderType === 'code' && item.code) {
    return <CodeLink code={item.code} onPress={onCodePress} suffix={lastIndex ? '' : ','} />;
  }
  return <Text style={styles.serviceItem}>{item.display ?? item.text}</Text>;
}

interface TransactionServiceItemsListProps {
  items?: ServiceCode[];
  onCodePress: OnCodePress;
  renderType: RenderType;
}

export function TransactionServiceItemsList({ items, onCodePress, renderType }: TransactionServiceItemsListProps) {
  const { content, styles } = useSpendingAccountsContext('transactionServiceItemsList');
  // toServiceRow gives undefined instead of an empty list, and that is what brings up this text.
  // An empty array would pass and draw an empty container.
  if (!items) return <Text>{content.notAvailable}</Text>;
  return (
    <View style={styles.serviceItemsContainer}>
      {items.map((item, index) => (
        <TransactionServiceItemCode
          item={item}
          key={`${item.code ?? ''}-${item.display ?? ''}`}
          lastIndex={index === items.length - 1}
          onCodePress={() => onCodePress(items, index)}
          renderType={renderType}
        />
      ))}
    </View>
  );
}
