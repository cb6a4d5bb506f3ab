/*
 * Builds the styles of the recovery's closing step from the theme: the illustration and the card
 * around the username.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Sizes grow with the theme's scale: at 1.5 the illustration measures 132 * 1.5 = 198 on each
 * side.
 */
export const accountRecoveryForgotPasswordStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    illustration: { alignSelf: 'center', height: 132 * scale, marginVertical: 24 * scale, width: 132 * scale },
    card: {
      backgroundColor: colorScheme.utility5,
      borderRadius: 16 * scale,
      gap: 6 * scale,
      marginBottom: 12 * scale,
      padding: 20 * scale,
    },
    cardLabel: { color: colorScheme.darkestGray, textAlign: 'center' },
    username: { marginBottom: 0, textAlign: 'center' },
  });
