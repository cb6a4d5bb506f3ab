/*
 * Theme-based styles for a claim's status, a divider and inline links. Icon sizes, gaps and
 * margins grow with the theme's scale, but the divider's line stays 1 wide at any scale. The four
 * status colors are entries of their own, to be combined with the icon or text they tint.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const claimStatusStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
    icon: { height: 24 * scale, width: 24 * scale },
    approved: { color: colorScheme.dataVis3 },
    denied: { color: colorScheme.dataVis7 },
    neutral: { color: colorScheme.darkGray },
    pending: { color: colorScheme.utility3 },
  });

export const claimsDividerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { borderBottomColor: colorScheme.lightGray, borderBottomWidth: 1, marginVertical: 8 * scale },
  });

export const inlineLinkStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({ text: { color: colorScheme.primary, textDecorationLine: 'underline' } });
