import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const pageStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 20 * scale, rowGap: 14 * scale },
    empty: { rowGap: 20 * scale },
    illustration: { alignSelf: 'center', marginTop: 20 * scale, width: 180 * scale },
  });

export const documentCardStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    card: { marginBottom: 0, paddingBottom: 4 * scale, rowGap: 6 * scale },
    header: { alignItems: 'flex-start', columnGap: 10 * scale, flexDirection: 'row', flexWrap: 'wrap' },
    title: { flexBasis: '70%', flexGrow: 1 },
    actions: { borderTopColor: colorScheme.lightGray, borderTopWidth: 1, marginTop: 6 * scale, paddingTop: 4 * scale },
  });
