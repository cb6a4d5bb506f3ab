/*
 * Builds the menu frame's styles from the host's theme, so colours and sizes follow it.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

/**
 * The icon grows with the scale, from 26 at 1 to 39 at 1.5, while the button never gets smaller
 * than MIN_TOUCH_TARGET. The titles take the remaining width, which keeps the button at the far
 * end.
 */
export const menuContainerStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    closeButton: {
      alignItems: 'flex-end',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    closeIcon: { color: colorScheme.white, height: 26 * scale, width: 26 * scale },
    container: { backgroundColor: colorScheme.coldState.menu.background, flex: 1 },
    header: {
      alignItems: 'flex-start',
      flexDirection: 'row',
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 16 * scale,
    },
    text: { color: colorScheme.white, marginBottom: 0 },
    titles: { flex: 1, gap: 4 * scale, paddingTop: 4 * scale },
  });
