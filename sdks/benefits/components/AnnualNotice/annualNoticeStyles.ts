/*
 * Theme-dependent style that makes text inside a sentence look like a link.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const annualNoticeOfChangeDocumentsStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    linkText: { color: colorScheme.primary, textDecorationLine: 'underline' },
  });
