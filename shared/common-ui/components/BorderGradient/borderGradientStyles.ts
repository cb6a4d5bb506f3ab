/*
 * Supplies the default gradient from the theme and places the SVG layer outside the layout flow,
 * where it takes no touches; `container` is empty and serves overrides.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import type { Gradient } from '../../theming/palette';

interface BorderGradientSheet {
  container: ViewStyle;
  borderContainer: ViewStyle;
  gradientColors: Gradient;
}

export const makeBorderGradientStyles = ({
  borderGradient,
}: ComponentsColors): { borderGradient: BorderGradientSheet } => ({
  borderGradient: {
    container: {},
    borderContainer: { pointerEvents: 'none', position: 'absolute' },
    gradientColors: borderGradient.gradient,
  },
});
