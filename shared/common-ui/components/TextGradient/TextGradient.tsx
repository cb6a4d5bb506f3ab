/*
 * Spreads a gradient over a text by giving each letter its own color. The letters are nested in
 * one Text, which supplies the shared style.
 */
import { Text as Letter } from 'react-native';

import { textOf } from '@platform/text/textOf';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import type { Gradient } from '../../theming/palette';
import { colorAt } from '../../utils/color';
import { Text, type TextProps } from '../Text/Text';

export interface TextGradientProps extends Omit<TextProps, 'styles'> {
  gradientColors?: Gradient;
  styles?: StyleOverrides<'textGradient'>;
}

/** Colors real text letter by letter, so that it still wraps, scales and is spoken, which vector text does not. */
export function TextGradient({ children, gradientColors, styles: overrides, ...props }: TextGradientProps) {
  const styles = useStyles('textGradient', overrides);
  // `Array.from` splits by code point, so a simple emoji is not cut into two broken halves.
  const letters = Array.from(textOf(children));
  // Five letters sit at 0, 0.25, 0.5, 0.75 and 1. The minimum of 1 puts a single letter at 0
  // instead of dividing by zero.
  const colorOf = (index: number) =>
    colorAt(gradientColors ?? styles.gradientColors, index / Math.max(1, letters.length - 1));

  return (
    <Text {...props} styles={styles.text}>
      {letters.map((letter, index) => (
        <Letter key={index} style={{ color: colorOf(index) }}>
          {letter}
        </Letter>
      ))}
    </Text>
  );
}
