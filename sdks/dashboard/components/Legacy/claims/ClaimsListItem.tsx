/*
 * Draws one claim as a pressable row with a status icon, the patient, the details and, if known,
 * the amount to pay. What the row says comes from useClaimsListItem; the layout here depends on
 * the text size.
 */
import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Icon } from '@core/models';
import type { Claim } from '@sdks/claims/contract';
import { Text, Touchable, useHasLargeText } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { useClaimsListItem } from './useClaimsListItem';

const STATUS_ICONS = { approved: Icon.CHECKED, denied: Icon.CANCEL, pending: Icon.CLOCK };

export function ClaimsListItem({ claim, claimIndex }: { claim: Claim; claimIndex: number }) {
  const { getIcon, styles } = useDashboardContext('claimsListItem');
  const { amount, content, details, onPress, patientName, status } = useClaimsListItem(claim);
  const hasLargeText = useHasLargeText();

  // Compared with undefined so that an amount of 0 is still shown. With large text this block
  // moves under the details instead of standing beside them.
  const cost = amount !== undefined && (
    <View style={!hasLargeText && styles.cost}>
      <Text h5 style={styles.amount}>
        {formatCurrency(amount)}
      </Text>
      <Text caption style={styles.detail}>
        {content.youPay}
      </Text>
    </View>
  );

  // An unknown status gets the document icon with the pending style, and the divider is left off
  // the first row.
  return (
    <Touchable
      onPress={onPress}
      role="link"
      style={[styles.row, claimIndex > 0 && styles.divider]}
      testID="dashboard.claims.item"
    >
      {getIcon(status ? STATUS_ICONS[status] : Icon.DOCUMENT, { style: [styles.icon, styles[status ?? 'pending']] })}
      <View style={styles.texts}>
        <Text h5>{patientName}</Text>
        <Text caption style={styles.detail}>
          {details.join(hasLargeText ? '\n' : ' · ')}
        </Text>
        {hasLargeText && cost}
      </View>
      {!hasLargeText && cost}
      {getIcon(Icon.CHEVRON_RIGHT_ROUND, { style: styles.arrow })}
    </Touchable>
  );
}
