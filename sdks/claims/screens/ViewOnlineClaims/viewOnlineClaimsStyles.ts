import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const viewOnlineClaimsStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { rowGap: 14 * scale },
    card: { marginBottom: 0, rowGap: 8 * scale },
    latestNote: {
      borderTopColor: colorScheme.lightGray,
      borderTopWidth: 1,
      marginTop: 4 * scale,
      paddingTop: 12 * scale,
    },
    accordion: { borderBottomWidth: 0 },
    submittedText: { color: colorScheme.darkerGray },
  });
