/*
 * Sets the detail screen's top padding, scaled by the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const careTeamProviderDetailStyles = ({ scale }: Theme) =>
  StyleSheet.create({ content: { paddingTop: 20 * scale } });
