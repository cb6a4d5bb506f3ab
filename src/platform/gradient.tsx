/*
 * Wraps the native gradient so that a list of one color, or of none, is accepted too: `['red']`
 * runs from red to red, and `[]` from transparent to transparent.
 */
import {
  LinearGradient as NativeGradient,
  type LinearGradientProps as NativeGradientProps,
} from 'expo-linear-gradient';
import type { ColorValue } from 'react-native';

export interface LinearGradientProps extends Omit<NativeGradientProps, 'colors'> {
  /** A single color paints the whole view. */
  colors: readonly ColorValue[];
}

export function LinearGradient({
  colors: [first = 'transparent', second = first, ...rest],
  ...props
}: LinearGradientProps) {
  return <NativeGradient {...props} colors={[first, second, ...rest]} />;
}
