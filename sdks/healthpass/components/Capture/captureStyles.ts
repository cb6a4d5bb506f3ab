/*
 * Builds the styles of the photo review and the permission popup from the theme, so that colours
 * and sizes follow the host.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The touch target is a minimum and is not scaled, while the icon is: at a scale of 1.5 it
 * measures 42, and the button grows if that exceeds the minimum.
 */
export const reviewYourPhotoStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    header: {
      alignItems: 'center',
      flexDirection: 'row',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 12 * scale,
    },
    title: { flex: 1 },
    close: { alignItems: 'center', justifyContent: 'center', minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    closeIcon: { color: colorScheme.primary, height: 28 * scale, width: 28 * scale },
    content: { rowGap: 20 * scale },
    photo: { aspectRatio: 1.1, backgroundColor: colorScheme.lightestGray, borderRadius: 10 * scale, width: '100%' },
    hint: { textAlign: 'center' },
    processing: { alignItems: 'center', justifyContent: 'center', rowGap: 12 * scale },
  });

export const permissionsModalStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    link: { color: colorScheme.primary, textDecorationLine: 'underline' },
    message: { marginBottom: 12 * scale, textAlign: 'center' },
  });
