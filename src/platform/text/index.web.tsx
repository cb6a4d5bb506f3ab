import type { ComponentProps } from 'react';
import { PixelRatio, StyleSheet, Text } from 'react-native';

// CSS would not let a text in a row shrink below its longest word.
const { asOnPhone } = StyleSheet.create({ asOnPhone: { minWidth: 0 } });

/** A phone applies the member's text size by itself; react-native-web does not. */
export function NativeText({
  allowFontScaling = true,
  maxFontSizeMultiplier,
  style,
  ...props
}: ComponentProps<typeof Text>) {
  const scale = allowFontScaling ? Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier || Infinity) : 1;
  if (scale === 1) return <Text {...props} style={[asOnPhone, style]} />;

  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scaled = { fontSize: fontSize && fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
  return <Text {...props} style={[asOnPhone, style, scaled]} />;
}
