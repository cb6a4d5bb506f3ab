/*
 * Builds the style sheet shared by the detail screen, its contact buttons and its office drawers.
 * Lengths are multiplied by the theme's scale, so proportions hold when the scale changes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Four contacts at 22% need 88% of the row, which leaves 12% for three gaps; a fifth would not
 * fit. They grow to share what is left, and wrap when their labels need more room. The map needs a
 * set height, and its hidden overflow is what clips it to the rounded corners.
 */
export const resourceDetailStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    content: { rowGap: 22 * scale },
    section: { rowGap: 4 * scale },
    muted: { color: colorScheme.darkGray },
    openNow: { color: colorScheme.primary },
    contacts: { columnGap: 8 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 * scale },
    contact: { alignItems: 'center', flexGrow: 1, maxWidth: '100%', minWidth: '22%', rowGap: 6 * scale },
    contactIcon: { color: colorScheme.white, height: 24 * scale, width: 24 * scale },
    drawer: { rowGap: 14 * scale },
    day: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    map: { borderRadius: 12 * scale, height: 295 * scale, overflow: 'hidden' },
    marker: { color: colorScheme.primary, height: 32 * scale, width: 32 * scale },
    address: { alignItems: 'center', columnGap: 10 * scale, flexDirection: 'row' },
    addressIcon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    addressText: { color: colorScheme.primary, flex: 1 },
  });
