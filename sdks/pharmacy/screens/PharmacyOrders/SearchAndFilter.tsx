/*
 * Shows the search box, the order count and a drawer with the sort and status choices. The query
 * belongs to the parent: each control displays one part of it and sends its change through
 * onQueryChange, and the new value comes back as a prop. Only the drawer's visibility is kept
 * here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Drawer, Field, Link, Radio, SearchInput, Text } from '@ui';

import { usePharmacyContext } from '../../PharmacyContext';
import type { PharmacyOrder } from '../../services/types';
import { ALL_STATUSES, type OrderQuery } from './usePharmacyOrders';

interface SearchAndFilterProps {
  /**
   * Gets just the fields that change, such as { search: 'flu' }, so the receiver has to merge them
   * into the full query.
   */
  onQueryChange: (change: Partial<OrderQuery>) => void;
  orders: PharmacyOrder[];
  query: OrderQuery;
}

/**
 * These values double as keys of content.orders for the labels, and as const keeps them literal so
 * that they fit OrderQuery['order'].
 */
const ORDERS = ['newestFirst', 'oldestFirst'] as const;

export function SearchAndFilter({ onQueryChange, orders, query }: SearchAndFilterProps) {
  const { content, getIconNode, styles } = usePharmacyContext();
  const { filterSort, orderSearch, placedOrders } = content.pharmacyLanding;
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  // Closing neither applies nor undoes a choice, since each radio press has already gone to
  // onQueryChange.
  const close = () => setIsDrawerVisible(false);

  // The status choices come from the orders passed in. The Set drops repeats and keeps the order
  // of first appearance, so orders with statuses A, B, A give "all", A, B; an empty list leaves
  // just "all".
  const statuses: { label: string; value: OrderQuery['status'] }[] = [
    { label: content.orders.allStatuses, value: ALL_STATUSES },
    ...[...new Set(orders.map(({ status }) => status))].map((value) => ({
      label: content.statusDescription[value],
      value,
    })),
  ];

  return (
    <>
      <SearchInput
        onChangeText={(search) => onQueryChange({ search })}
        placeholder={orderSearch}
        testID="pharmacy.orders.search"
        value={query.search}
      />
      <View style={styles.searchAndFilter.summary}>
        <Text h5 testID="pharmacy.orders.placeOrder">
          {formatLabel(placedOrders, { orderCount: orders.length })}
        </Text>
        <Link
          small
          icon={getIconNode(Icon.SORTING_OPTIONS)}
          label={filterSort}
          onPress={() => setIsDrawerVisible(true)}
          styles={{ label: styles.searchAndFilter.filterLabel }}
          testID="pharmacy.orders.filterSort"
        />
      </View>
      <Drawer
        buttons={[{ onPress: close, title: content.orders.done }]}
        onRequestClose={close}
        title={filterSort}
        visible={isDrawerVisible}
      >
        <Field label={content.orders.sortBy}>
          <Radio
            items={ORDERS.map((value) => ({ label: content.orders[value], value }))}
            onValueChange={(order) => onQueryChange({ order })}
            value={query.order}
          />
        </Field>
        <Field label={content.orders.status}>
          <Radio items={statuses} onValueChange={(status) => onQueryChange({ status })} value={query.status} />
        </Field>
      </Drawer>
    </>
  );
}
