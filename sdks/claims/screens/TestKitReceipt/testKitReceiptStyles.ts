import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const onlineClaimCovidClaimReceiptStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    addBrand: { alignItems: 'flex-start', marginBottom: 12 * scale, marginTop: -12 * scale },
    // Pulled up into the margin of the field that it explains.
    infoText: { color: colorScheme.darkGray, marginBottom: 20 * scale, marginTop: -14 * scale },
  });
