/*
 * Styles for the two denial screens: spacing and code colour for the reasons, and row spacing for
 * the appeal page.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const claimDenialReasonStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    itemContainer: { marginBottom: 6 * scale, rowGap: 6 * scale },
    denialCodeText: { color: colorScheme.dataVis7 },
  });

export const claimDeniedAppealStyles = ({ scale }: Theme) => StyleSheet.create({ container: { rowGap: 14 * scale } });
