/*
 * Builds the style sheets of the tax documents header and preference drawer, with row gaps
 * multiplied by the theme's scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const taxDocumentsHeaderStyles = ({ scale }: Theme) => StyleSheet.create({ container: { rowGap: 4 * scale } });

export const communicationPreferenceDrawerStyles = ({ scale }: Theme) =>
  StyleSheet.create({ body: { rowGap: 8 * scale } });
