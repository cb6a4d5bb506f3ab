import type { ComponentProps } from 'react';
import { PixelRatio, StyleSheet, Text, TextInput, type TextProps } from 'react-native';

import { straightenApostrophes } from './typed';

// CSS would not let a text in a row shrink below its longest word.
const { asOnPhone } = StyleSheet.create({ asOnPhone: { minWidth: 0 } });

/** A phone applies the member's text size by itself; react-native-web does not. */
function scaledFont({
  allowFontScaling = true,
  maxFontSizeMultiplier,
  style,
}: Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier' | 'style'>) {
  const scale = allowFontScaling ? Math.min(PixelRatio.getFontScale(), maxFontSizeMultiplier || Infinity) : 1;
  if (scale === 1) return undefined;

  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return { fontSize: fontSize && fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
}

export function NativeText(props: ComponentProps<typeof Text>) {
  return <Text {...props} style={[asOnPhone, props.style, scaledFont(props)]} />;
}

export function NativeTextInput({ onChangeText, ...props }: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      {...props}
      onChangeText={(text) => onChangeText?.(straightenApostrophes(text))}
      style={[asOnPhone, props.style, scaledFont(props)]}
    />
  );
}
