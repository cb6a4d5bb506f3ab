/*
 * Builds the claim form's styles from the theme. The icon and the spacing follow `scale`, while
 * the icon button keeps a fixed minimum, so a small scale can't shrink its touch area.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET } from '@ui';

export const claimFormStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    icon: { color: colorScheme.primary, height: 25 * scale, width: 25 * scale },
    iconButton: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    wheelPickerContainer: { flexDirection: 'row', marginBottom: 16 * scale },
    wheel: { flex: 1 },
  });
