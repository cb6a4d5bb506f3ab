/*
 * Derives the avatar's colours from the theme; selected serves both circle and text, so it sets
 * both colours.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const memberAvatarStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    inactive: { backgroundColor: 'transparent' },
    initialsText: { color: colorScheme.white },
    inverted: { color: colorScheme.primary },
    selected: { backgroundColor: colorScheme.primary, color: colorScheme.white },
  });
