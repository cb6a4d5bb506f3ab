/*
 * Shows one order as a card: number and status tag, date, prescriptions and, where they apply, a
 * payment warning and a tracking link. Wording and colour are both looked up by the order's
 * status, and optional facts are left out instead of shown empty.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { formatDate, formatLabel } from '@core/format';
import { AppUrl, Icon } from '@core/models';
import { Card, InlineAlert, Link, Tag, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import type { PharmacyOrder } from '../../services/types';

/**
 * Typed as a `Record` over the order's statuses, so a new status fails to compile until it has a
 * colour.
 */
const STATUS_COLORS: Record<PharmacyOrder['status'], ComponentProps<typeof Tag>['color']> = {
  CANCELED: 'lightGray',
  FUTURE_FILL: 'info',
  IN_PROGRESS: 'info',
  MOVED: 'lightGray',
  PAYMENT_HOLD: 'error',
  PICKED: 'success',
  READY_TO_PICK: 'success',
  SHIPPED: 'success',
  UNAVAILABLE: 'lightGray',
  VOIDED: 'lightGray',
};

export function OrderCard({ order }: { order: PharmacyOrder }) {
  const { content, getIconNode, styles: sheets } = usePharmacyContext();
  const texts = content.orders;
  const styles = sheets.ordersDetail;
  const linkTo = usePharmacyLinks();
  // `trackingUrl` is a constant, so the check that it is present also holds inside the press
  // callback. It is a full web address, not an `AppUrl`, and so goes to `handleLinkNavigation`
  // instead of `linkTo`.
  const { orderNumber, status, trackingUrl } = order;
  // Also used in the tracking link's accessibility label, because several cards can show the same
  // "Track shipment" text.
  const title = formatLabel(texts.orderNumber, { orderNumber });
  // Drops `false` and empty parts before joining, so an order without two-day shipping shows its
  // date with no trailing dot.
  const joined = (...parts: (string | false)[]) => parts.filter(Boolean).join(' · ');

  return (
    <Card testID="pharmacy.orders.order">
      <View style={styles.header}>
        <Text h4 role="heading">
          {title}
        </Text>
        <Tag color={STATUS_COLORS[status]} label={content.statusDescription[status]} />
      </View>
      <Text bodySmall style={styles.date}>
        {joined(formatDate(order.orderDate), order.isTwoDayShipping && texts.twoDayShipping)}
      </Text>
      {order.prescriptions.map(({ drugName, isRefill, patientName, rxNumber }) => (
        <View key={rxNumber} style={styles.prescription}>
          <Text h5>{drugName}</Text>
          <Text bodySmall style={styles.note}>
            {joined(formatLabel(texts.prescription, { patientName, rxNumber }), isRefill && texts.refill)}
          </Text>
        </View>
      ))}
      {order.hasPaymentProblem && (
        <View style={styles.paymentProblem}>
          <InlineAlert networkRelated={false} type="error">
            <Text bodySmall>{texts.paymentHold}</Text>
            <Link label={content.pharmacyLanding.makePayment} onPress={linkTo(AppUrl.OUTSTANDING_BALANCE)} />
          </InlineAlert>
        </View>
      )}
      {trackingUrl ? (
        <Link
          accessibilityLabel={`${texts.trackShipment}: ${title}`}
          icon={getIconNode(Icon.IN_TRANSIT)}
          label={texts.trackShipment}
          onPress={() => handleLinkNavigation(trackingUrl)}
        />
      ) : null}
    </Card>
  );
}
