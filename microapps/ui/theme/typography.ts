// The names under which the host registers its fonts. Each is a single face: asked for a weight on top, a system would
// embolden it again, so the weight stays regular.
const fonts = {
  display: 'Comfortaa-Bold',
  medium: 'SFProText-Medium',
  regular: 'SFProText-Regular',
  semibold: 'SFProText-Semibold',
};

/**
 * The face is chosen by its key in the table above, so a misspelled one fails the type check. For
 * example, style('medium', 14, 20) gives SFProText-Medium at size 14 on lines of 20. The weight is
 * kept as a literal, since a plain string is too wide for a font weight.
 */
const style = (font: keyof typeof fonts, fontSize: number, lineHeight: number) => ({
  fontFamily: fonts[font],
  fontSize,
  fontWeight: '400' as const,
  lineHeight,
});

/**
 * Each Emphasis entry repeats the size and line height of its plain twin, so emphasis changes the
 * face and not the line height. Change both together. Display and headline have a single face, so
 * there the twins are equal.
 */
export const typography = {
  displayLarge: style('display', 38, 46),
  displayMedium: style('display', 34, 42),
  displaySmall: style('display', 30, 38),
  headlineLarge: style('display', 28, 36),
  headlineMedium: style('display', 24, 32),
  headlineSmall: style('display', 22, 28),
  titleLarge: style('medium', 20, 26),
  titleMedium: style('medium', 16, 22),
  titleSmall: style('medium', 14, 20),
  labelLarge: style('medium', 14, 20),
  labelMedium: style('medium', 12, 16),
  labelSmall: style('medium', 11, 16),
  bodyLarge: style('regular', 16, 24),
  bodyMedium: style('regular', 14, 20),
  bodySmall: style('regular', 12, 16),

  displayLargeEmphasis: style('display', 38, 46),
  displayMediumEmphasis: style('display', 34, 42),
  displaySmallEmphasis: style('display', 30, 38),
  headlineLargeEmphasis: style('display', 28, 36),
  headlineMediumEmphasis: style('display', 24, 32),
  headlineSmallEmphasis: style('display', 22, 28),
  titleLargeEmphasis: style('semibold', 20, 26),
  titleMediumEmphasis: style('semibold', 16, 22),
  titleSmallEmphasis: style('semibold', 14, 20),
  labelLargeEmphasis: style('semibold', 14, 20),
  labelMediumEmphasis: style('semibold', 12, 16),
  labelSmallEmphasis: style('semibold', 11, 16),
  bodyLargeEmphasis: style('semibold', 16, 24),
  bodyMediumEmphasis: style('semibold', 14, 20),
  bodySmallEmphasis: style('semibold', 12, 16),
};
