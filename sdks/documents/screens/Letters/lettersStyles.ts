/*
 * Gives the letter sections their scaled spacing and inline links their colour and underline.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const lettersStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    section: { rowGap: 14 * scale },
    inlineLink: { color: colorScheme.primary, textDecorationLine: 'underline' },
  });
