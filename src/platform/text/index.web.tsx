import type { ComponentProps, ReactNode } from 'react';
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

const NUMBER_WITH_HYPHENS = /(\d+(?:-\d+)+)/;

/** A phone moves "800-555-0142" to the next line as a whole. Chromium would break it at a hyphen. */
function holdNumbers(children: ReactNode): ReactNode {
  if (typeof children !== 'string' || !NUMBER_WITH_HYPHENS.test(children)) return children;
  return children.split(NUMBER_WITH_HYPHENS).map((part, index) =>
    index % 2 === 0 ? (
      part
    ) : (
      <span key={index} style={{ display: 'inline-block', textDecorationLine: 'inherit' }}>
        {part}
      </span>
    ),
  );
}

export function NativeText({ children, ...props }: ComponentProps<typeof Text>) {
  return (
    <Text {...props} style={[asOnPhone, props.style, scaledFont(props)]}>
      {holdNumbers(children)}
    </Text>
  );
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
