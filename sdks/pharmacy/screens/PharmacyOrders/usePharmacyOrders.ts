/*
 * Loads the orders and holds the query that narrows and sorts them. Each render filters the full
 * list afresh, so orders stays complete while shownOrders follows the query.
 */
import { useState } from 'react';

import { matchesSearch } from '@core/format';
import { useAsyncResource } from '@core/sdk';

import { usePharmacyContext } from '../../PharmacyContext';
import type { PharmacyOrder } from '../../services/types';

export const ALL_STATUSES = 'ALL';

export interface OrderQuery {
  order: 'newestFirst' | 'oldestFirst';
  search: string;
  status: PharmacyOrder['status'] | typeof ALL_STATUSES;
}

/**
 * The status has to fit first; after that, one hit in the order number or in a drug name is
 * enough.
 */
function matches({ orderNumber, prescriptions, status }: PharmacyOrder, query: OrderQuery): boolean {
  if (query.status !== ALL_STATUSES && query.status !== status) return false;
  return [orderNumber, ...prescriptions.map(({ drugName }) => drugName)].some((text) =>
    matchesSearch(text, query.search),
  );
}

export function usePharmacyOrders() {
  const { pharmacyService } = usePharmacyContext();
  const [readOrders] = useAsyncResource(pharmacyService.getOrders);
  const [query, setQuery] = useState<OrderQuery>({ order: 'newestFirst', search: '', status: ALL_STATUSES });
  const orders = readOrders();
  const shownOrders = orders.filter((order) => matches(order, query));
  // The orders adapter sorts newest first, so reversing gives the other order. filter has made a
  // new array, so the loaded orders are not turned round with it.
  if (query.order === 'oldestFirst') shownOrders.reverse();

  return {
    onQueryChange: (change: Partial<OrderQuery>) => setQuery({ ...query, ...change }),
    orders,
    query,
    shownOrders,
  };
}
