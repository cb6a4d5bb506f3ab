/*
 * Builds the styles of the reimbursement screen and its form from the host's theme. Spacing grows
 * with the theme's scale: at 1.5 the card's row gap is 6, while the line under the subheading
 * stays 2 thick.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const editReimbursementStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    rootContainer: { flex: 1 },
    card: { rowGap: 4 * scale },
    linkContainer: { columnGap: 24 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    // The drawer has insets of its own.
    modalContent: { paddingHorizontal: 0, paddingTop: 0 },
    modalHeader: { marginBottom: 16 * scale, rowGap: 12 * scale },
    heading: { color: colorScheme.secondary },
    lineStyle: { borderBottomColor: colorScheme.lightGray, borderBottomWidth: 2, paddingBottom: 12 * scale },
  });
