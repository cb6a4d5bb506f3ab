/*
 * Spaces the landing screen's illustration and text with margins scaled by the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const quillonServiceCentersLandingStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    illustration: { alignSelf: 'center', marginBottom: 20 * scale },
    body: { marginBottom: 12 * scale },
  });
