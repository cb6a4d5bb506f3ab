/*
 * Orders lists by a number and lets the member pick the direction. SortBar holds no state: the
 * caller owns the order, receives the picked one through onChange and passes the same order to
 * sortByValue.
 */
import { SelectList } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';

type Order = 'ascending' | 'descending';

interface SortBarProps {
  labels: Record<Order, string>;
  onChange: (order: Order) => void;
  order: Order;
}

const ORDERS = ['descending', 'ascending'] as const;

/** Chooses whether the highest or the lowest value comes first. */
export function SortBar({ labels, onChange, order }: SortBarProps) {
  const { sortableList: styles } = useStyles().earnRewards;
  const { sort } = useContent().rewards;
  const items = ORDERS.map((value) => ({ label: labels[value], value }));
  return (
    <View style={styles.sortContainer}>
      <View style={styles.selectListRootContainer}>
        <SelectList
          fieldLabel={sort}
          items={items}
          onSelectItem={(item) => item && onChange(item.value)}
          selectedItem={items.find(({ value }) => value === order)}
        />
      </View>
    </View>
  );
}

/** A sorted copy. */
export function sortByValue<Item>(items: readonly Item[], order: Order, valueOf: (item: Item) => number): Item[] {
  const direction = order === 'ascending' ? 1 : -1;
  // The spread leaves the caller's array as it was, since sort works in place. Descending, 5 and
  // 25 give (5 - 25) * -1 = 20, so 25 comes first; equal values give zero and keep their given
  // order.
  return [...items].sort((a, b) => (valueOf(a) - valueOf(b)) * direction);
}
