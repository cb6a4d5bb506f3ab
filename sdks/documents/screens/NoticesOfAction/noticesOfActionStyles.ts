import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const noticesOfActionStyles = ({ scale }: Theme) =>
  StyleSheet.create({ banner: { marginBottom: 0 }, list: { rowGap: 14 * scale } });

// Each row is tall enough that the touch targets of the tooltips do not overlap.
export const noticesCardStyles = ({ scale }: Theme) =>
  StyleSheet.create({ label: { justifyContent: 'center', minHeight: 38 * scale } });
