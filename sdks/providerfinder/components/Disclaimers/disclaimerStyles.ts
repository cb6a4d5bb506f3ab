/*
 * Styles for disclaimer text, with the container's bottom margin scaled.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const disclaimerContentStyles = ({ scale }: Theme) =>
  StyleSheet.create({ container: { marginBottom: 15 * scale }, textMarginReset: { marginBottom: 0 } });
