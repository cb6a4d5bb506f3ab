/*
 * Makes two style sheets from the theme, one for the message rows with their swipe action and one
 * for the tabs screen around them. Fixed sizes are multiplied by `scale`, while the row's border
 * keeps the platform's hairline width.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * `texts` takes the width left between picture and arrow, so a long title wraps instead of pushing
 * the arrow out. The row's height is a minimum and grows with the text.
 */
export const careGapMessagesModalStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    row: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      gap: 14 * scale,
      minHeight: 68 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 14 * scale,
    },
    texts: { flex: 1, gap: 2 * scale },
    text: { color: colorScheme.darkestGray },
    sectionImage: { color: colorScheme.midDarkGray, height: 24 * scale, width: 24 * scale },
    arrow: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    swipeAction: {
      alignItems: 'center',
      backgroundColor: colorScheme.utility5,
      gap: 4 * scale,
      justifyContent: 'center',
      paddingHorizontal: 20 * scale,
    },
    swipeIcon: { color: colorScheme.secondary, height: 24 * scale, width: 24 * scale },
    swipeText: { color: colorScheme.secondary },
  });

/**
 * `flexGrow` lets short content fill the height of the list, while longer content still scrolls.
 */
export const careGapTabsStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    list: { flexGrow: 1 },
  });
