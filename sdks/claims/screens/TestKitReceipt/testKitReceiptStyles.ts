/*
 * Builds the test-kit receipt styles; the negative top margin draws the add link closer to the
 * last brand.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const onlineClaimCovidClaimReceiptStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    addBrand: { alignItems: 'flex-start', marginBottom: 12 * scale, marginTop: -12 * scale },
    infoText: { color: colorScheme.darkGray },
  });
