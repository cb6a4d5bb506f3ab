/*
 * Spaces out the billing terms in proportion to the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const billingTermsStyles = ({ scale }: Theme) =>
  StyleSheet.create({ termContainer: { marginBottom: 6 * scale, rowGap: 6 * scale } });
