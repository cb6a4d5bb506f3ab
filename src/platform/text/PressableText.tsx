import type { ComponentProps } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';

import { Pressable } from '../pressable';

/** The styles that give a text its place among others. */
const PLACING =
  /^(alignSelf|bottom|end|flex(Basis|Grow|Shrink)?|left|m(argin|ax|in)\w*|position|right|start|top|width|zIndex)$/;

function splitStyle(style: ComponentProps<typeof Text>['style']) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isPlacing: boolean): TextStyle =>
    Object.fromEntries(entries.filter(([name]) => PLACING.test(name) === isPlacing));
  return { look: pick(false), place: pick(true) };
}

/** An iPhone's VoiceOver presses a text where it was first drawn, even after a scroll. A view it presses where it is. */
export function PressableText({
  accessibilityHint,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  'aria-disabled': ariaDisabled,
  'aria-expanded': ariaExpanded,
  'aria-label': ariaLabel,
  disabled,
  onLongPress,
  onPress,
  ref,
  role,
  style,
  testID,
  ...props
}: ComponentProps<typeof Text>) {
  const { look, place } = splitStyle(style);
  return (
    <Pressable
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      accessibilityState={accessibilityState}
      aria-disabled={ariaDisabled}
      aria-expanded={ariaExpanded}
      aria-label={ariaLabel}
      disabled={disabled}
      onLongPress={onLongPress}
      onPress={onPress}
      ref={ref}
      role={role}
      style={place}
      testID={testID}
    >
      <Text {...props} style={look} />
    </Pressable>
  );
}
