/*
 * Builds the styles of the identification list, its sizes and offsets multiplied by the theme's
 * scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const selectIdentificationTypeStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    link: { marginTop: 16 * scale },
    illustration: { height: 42 * scale, width: 60 * scale },
    rule: { left: 72 * scale },
  });
