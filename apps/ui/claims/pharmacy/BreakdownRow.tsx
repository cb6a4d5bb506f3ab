import { CardComponent, Divider, Text } from '@microapps/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useFormatCurrencySafe } from '../money/useFormatCurrencySafe';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface BreakdownRowData {
  label: string;
  amount?: number;
  message?: string;
  primary?: boolean;
  showBorder?: boolean;
}

export function BreakdownRow({ amount, label, message, primary = false, showBorder = false }: BreakdownRowData) {
  const { styles, testId } = useClaimsMicroappContext('breakdownRow');
  const formatCurrencySafe = useFormatCurrencySafe();
  const variant = primary ? 'bodyLarge' : 'bodyMedium';
  return (
    <>
      <View style={styles.row}>
        <Text emphasis={primary} style={styles.label} testID={testId`label-${label}`} variant={variant}>
          {label}
        </Text>
        {amount !== undefined && (
          <Text emphasis={primary} style={styles.amount} testID={testId`value`} variant={variant}>
            {formatCurrencySafe(amount)}
          </Text>
        )}
      </View>
      {message ? (
        <Text color="Schemes/On Surface Variant" testID={testId`message-${message}`} variant="bodySmall">
          {message}
        </Text>
      ) : null}
      {showBorder && <Divider />}
    </>
  );
}

/** Amounts that belong together. */
export function InfoCard({ children, rows = [] }: { children?: ReactNode; rows?: readonly BreakdownRowData[] }) {
  const { styles } = useClaimsMicroappContext('breakdownRow');
  return (
    <CardComponent backgroundColor="Schemes/Surface Container" style={styles.card}>
      {rows.map((row) => (
        <BreakdownRow key={row.label} {...row} />
      ))}
      {children}
    </CardComponent>
  );
}
