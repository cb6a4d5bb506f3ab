import { type ComponentRef, createContext, type Ref, use } from 'react';
import { StyleSheet, type TextProps as NativeTextProps } from 'react-native';

import { NativeText } from '@platform/text';

import { ComponentsContext, useStyles } from '../../theming/ComponentsContext';
import type { TextPart } from '../../theming/types';
import { FontWeight } from '../../theming/typography';
import { useReachableInAlert } from '../Alert/AlertContext';
import { fontFace } from './fontFace';
import { getTextPreset, withoutPresetFlags, type TextPreset, type TextPresetFlags } from './textPresets';

export interface TextProps extends NativeTextProps, TextPresetFlags {
  bold?: boolean;
  /** For a preset that is data; otherwise set its flag. */
  preset?: TextPreset;
  ref?: Ref<ComponentRef<typeof NativeText>>;
  styles?: TextPart;
}

// Any larger, and a long word of a heading no longer fits a line of a small phone.
const MAX_SCALE: Partial<Record<TextPreset, number>> = { h1: 1.5, h2: 1.7, h3: 2.4 };

/** The font of the enclosing text, if there is one. */
const ParentFontContext = createContext<string | undefined>(undefined);

export function Text({ bold, children, preset, style, styles, ...props }: TextProps) {
  useReachableInAlert(Boolean(props.onPress));
  const parentFont = use(ParentFontContext);
  const { textColors } = use(ComponentsContext);
  const chosenPreset = preset ?? getTextPreset(props);
  const presetStyle = useStyles(chosenPreset ?? 'text');

  // A phrase inside a sentence keeps the look of the sentence unless it names a preset.
  const part: TextPart = {
    ...(chosenPreset || !parentFont ? presetStyle : undefined),
    ...(bold ? { fontWeight: FontWeight.SemiBold } : undefined),
    ...styles,
    ...StyleSheet.flatten(style),
  };
  const { accessibilityRole, ellipsizeMode, maxFontSizeMultiplier, numberOfLines, ...textStyle } = part;
  const legibleColor = textColors?.get(textStyle.color);
  const drawnStyle = { ...textStyle, ...fontFace(textStyle, parentFont), ...(legibleColor && { color: legibleColor }) };

  return (
    <NativeText
      accessibilityRole={accessibilityRole ?? (props.onPress ? 'link' : undefined)}
      ellipsizeMode={ellipsizeMode}
      maxFontSizeMultiplier={maxFontSizeMultiplier ?? (chosenPreset && MAX_SCALE[chosenPreset])}
      numberOfLines={numberOfLines}
      {...withoutPresetFlags(props)}
      style={drawnStyle}
    >
      {typeof children === 'object' ? (
        <ParentFontContext value={drawnStyle.fontFamily ?? parentFont}>{children}</ParentFontContext>
      ) : (
        children
      )}
    </NativeText>
  );
}
