import {
  StyleSheet,
  View,
  type AccessibilityRole,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { drawings } from './drawings';
import type { IconNames } from './IconNames';

interface IconProps {
  /** Without one the icon is decoration, and a screen reader passes it by. */
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  color?: ColorValue;
  name: IconNames;
  size?: number;
  /** As for a glyph: `fontSize` and `color`. The props of those names win. */
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const DEFAULT_SIZE = 24;

export function Icon({ accessibilityLabel, accessibilityRole = 'image', color, name, size, style, testID }: IconProps) {
  const {
    color: styleColor,
    fontFamily: _family,
    fontSize = DEFAULT_SIZE,
    fontWeight: _weight,
    letterSpacing: _spacing,
    lineHeight: _lineHeight,
    ...frame
  } = StyleSheet.flatten(style) ?? {};
  const Drawing = drawings[name];
  const side = size ?? fontSize;
  const traits = accessibilityLabel
    ? { accessibilityLabel, accessibilityRole, accessible: true }
    : { 'aria-hidden': true };

  return (
    <View {...traits} style={frame} testID={testID}>
      <Drawing style={{ color: color ?? styleColor, height: side, width: side }} />
    </View>
  );
}
