/*
 * Builds the text gradient's style sheet from the theme colors: the text may fill its parent's
 * width, and the gradient passes through unchanged.
 */
import type { ComponentsColors } from '../../theming/componentsColors';
import type { Gradient } from '../../theming/palette';
import type { TextPart } from '../../theming/types';

interface TextGradientSheet {
  text: TextPart;
  gradientColors: Gradient;
}

export const makeTextGradientStyles = ({ textGradient }: ComponentsColors): { textGradient: TextGradientSheet } => ({
  textGradient: { text: { maxWidth: '100%' }, gradientColors: textGradient.gradient },
});
