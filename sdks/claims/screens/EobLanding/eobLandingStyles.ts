/*
 * Builds the landing card's margins and gaps from the theme, multiplying each by `scale` except
 * the alert's zero margin.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const eobLandingStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    cardContainer: { marginBottom: 20 * scale, marginTop: 14 * scale, paddingBottom: 6 * scale, rowGap: 14 * scale },
    headerText: { marginBottom: 20 * scale },
    inlineAlertContainer: { marginBottom: 0 },
  });
