/*
 * Sizes the invitation page by the theme's scale. The growing question pushes the controls down,
 * and their minimum height limits the jump when the loading indicator replaces them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const dependentStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    controls: { justifyContent: 'center', marginTop: 16 * scale, minHeight: 160 * scale },
    link: { alignSelf: 'center' },
    page: { flexGrow: 1 },
    question: {
      alignItems: 'center',
      flexGrow: 1,
      gap: 20 * scale,
      justifyContent: 'center',
      paddingBottom: 24 * scale,
    },
    text: { color: colorScheme.darkestGray, textAlign: 'center' },
  });
