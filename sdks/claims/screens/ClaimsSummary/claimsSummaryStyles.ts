import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const claimsSummaryStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    claimsContainer: { backgroundColor: colorScheme.lighterGray, flex: 1 },
    icon: { color: colorScheme.primary, height: 20 * scale, width: 20 * scale },
    textColor: { color: colorScheme.darkestGray },
    footerContainer: { padding: layout.paddingHorizontal, paddingBottom: 80 * scale, rowGap: 6 * scale },
    listItemContainer: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      borderBottomColor: colorScheme.lightGray,
      borderBottomWidth: 1,
      columnGap: 8 * scale,
      flexDirection: 'row',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 14 * scale,
    },
    // An amount that needs more than its share of the line, as in large text, drops below the facts.
    factsAndAmount: { alignItems: 'center', flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 * scale },
    facts: { flexBasis: '60%', flexGrow: 1, rowGap: 4 * scale },
    primaryText: { color: colorScheme.primary },
    onDateText: { color: colorScheme.darkGray },
    whatYouPayContainer: { alignItems: 'flex-end', flexShrink: 1, marginLeft: 'auto' },
  });
