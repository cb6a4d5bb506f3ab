import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const markAsDoneDrawerStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    body: { gap: 10 * scale, marginBottom: 20 * scale },
    timeRow: { alignItems: 'center', flexDirection: 'row', gap: 6 * scale },
    timeIcon: { color: colorScheme.darkGray, height: 16 * scale, width: 16 * scale },
    timeText: { color: colorScheme.darkGray, flexShrink: 1 },
  });
