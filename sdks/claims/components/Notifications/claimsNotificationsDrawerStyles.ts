/*
 * Builds the styles of the letters and their drawer. `as const` keeps 'flex-end' a literal type
 * instead of a plain string.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const claimsNotificationsDrawerStyles = ({ colorScheme, scale }: Theme) => ({
  link: { container: { alignSelf: 'flex-end' } } as const,
  ...StyleSheet.create({
    notificationSection: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1, marginBottom: 14 * scale },
    textContainer: { rowGap: 4 * scale },
    status: { marginTop: 12 * scale },
  }),
});
