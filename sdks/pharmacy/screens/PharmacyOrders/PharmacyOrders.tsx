/*
 * Shows the order list with search and filter controls, an empty state, a contact link and the
 * privacy disclaimer. The query comes from `usePharmacyOrders`: the controls report changes
 * through `onQueryChange`, and the list renders the orders the hook returns.
 */
import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { EmptyState, InputScroll, Link, LongList, Text } from '@ui';

import { PharmacyMenuHeader } from '../../components/PharmacyMenuHeader';
import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { OrderCard } from './OrderCard';
import { SearchAndFilter } from './SearchAndFilter';
import { usePharmacyOrders } from './usePharmacyOrders';

export function PharmacyOrders() {
  const { content, getIconNode, styles } = usePharmacyContext();
  const linkTo = usePharmacyLinks();
  // `orders` is the list before filtering and `shownOrders` the result. The empty state needs
  // both: no orders at all gives "You have no orders yet", while a query that excludes them all
  // gives "No orders match". Order numbers serve as list keys and must be unique.
  const { onQueryChange, orders, query, shownOrders } = usePharmacyOrders();

  return (
    <View style={styles.pharmacyLanding.container}>
      <PharmacyMenuHeader />
      <InputScroll>
        <SearchAndFilter onQueryChange={onQueryChange} orders={orders} query={query} />
        <LongList
          items={shownOrders}
          keyOf={({ orderNumber }) => orderNumber}
          renderItem={(order) => <OrderCard order={order} />}
        />
        {shownOrders.length === 0 && (
          <EmptyState title={orders.length === 0 ? content.orders.noOrders : content.orders.noMatches} />
        )}
        <Link
          iconEnd
          icon={getIconNode(Icon.ATTENTION)}
          label={content.pharmacyLanding.missingOrder}
          onPress={linkTo(AppUrl.CONTACT_US)}
          testID="pharmacy.orders.missingOrder"
        />
        <Text caption style={styles.pharmacyLanding.disclaimer} testID="pharmacy.orders.hipaaDisclaimer">
          {content.pharmacyLanding.hipaaDisclaimer}
        </Text>
      </InputScroll>
    </View>
  );
}
