/*
 * Builds the styles for the list of stored accounts from the host's theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The two-digit suffixes are alpha bytes, 29 being 41 of 255 or about 16 percent, and they need
 * theme colors of six hex digits. containerNoBorder only takes back the line under a row, so it
 * has to come after container in a style array.
 */
export const storedUsernameStyles = ({ colorScheme: { black, gray, white }, scale }: Theme) =>
  StyleSheet.create({
    list: {
      backgroundColor: `${black}29`,
      borderColor: `${white}47`,
      borderRadius: 20 * scale,
      borderWidth: 1,
      marginBottom: 20 * scale,
      paddingLeft: 16 * scale,
      paddingRight: 8 * scale,
    },
    container: { alignItems: 'center', borderBottomColor: `${gray}66`, borderBottomWidth: 1, flexDirection: 'row' },
    containerNoBorder: { borderBottomWidth: 0 },
    account: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 14 * scale, paddingVertical: 16 * scale },
    avatar: { backgroundColor: `${white}24`, borderRadius: 32 * scale, padding: 9 * scale },
    accountIcon: { color: white, height: 29 * scale, width: 29 * scale },
    texts: { flex: 1, gap: 4 * scale },
    text: { color: white },
    remove: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    removeIcon: { color: white, height: 22 * scale, width: 22 * scale },
  });
