import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const addFamilyAccountsStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    container: { gap: 12 * scale, paddingBottom: 10 * scale },
    loading: { marginVertical: 60 * scale },
  });

export const addFamilyAccountCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    addCircle: { backgroundColor: colorScheme.white, borderColor: colorScheme.midDarkGray, borderStyle: 'dashed' },
    tag: { alignItems: 'flex-start', marginTop: 4 * scale },
    caption: { color: colorScheme.darkerGray },
    circle: { backgroundColor: colorScheme.white, borderColor: colorScheme.primary },
    icon: { color: colorScheme.primary, height: 22 * scale, width: 22 * scale },
    initials: { color: colorScheme.primary },
    name: { flex: 1 },
    pendingCircle: { backgroundColor: colorScheme.white, borderColor: colorScheme.midDarkGray },
    pendingText: { color: colorScheme.darkGray },
    row: {
      alignItems: 'center',
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: StyleSheet.hairlineWidth,
      flexDirection: 'row',
      gap: 14 * scale,
      paddingVertical: 12 * scale,
    },
  });
