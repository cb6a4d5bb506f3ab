/*
 * Styles of the sign-in banner, made from the theme. Spacing and icons follow `scale` but the
 * arrow's touch area doesn't: at 1.5 the icon measures 36 instead of 24, within the same
 * `MIN_TOUCH_TARGET`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const idCardColdStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'center',
      backgroundColor: colorScheme.lightestGray,
      borderRadius: 12 * scale,
      columnGap: 12 * scale,
      flexDirection: 'row',
      padding: 14 * scale,
    },
    bannerText: { flex: 1, rowGap: 2 * scale },
    icon: { color: colorScheme.primary, height: 24 * scale, width: 24 * scale },
    arrow: { alignItems: 'center', height: MIN_TOUCH_TARGET, justifyContent: 'center', width: MIN_TOUCH_TARGET },
  });
