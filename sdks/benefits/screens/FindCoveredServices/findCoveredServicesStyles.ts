/*
 * Sets the space above the no-results card, scaled with the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const benefitSectionStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    noDataContainer: { marginTop: 16 * scale },
  });
