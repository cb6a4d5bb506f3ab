import type { TextProps, TextStyle, ViewStyle } from 'react-native';

/** An icon takes its size from `width` and `height`, and its color from `color`. */
export type IconStyle = ViewStyle & Pick<TextStyle, 'color'>;

/** A text part may carry the text's line limit and scaling cap; `Text` takes them out of its `styles`. */
export type TextPart = TextStyle &
  Pick<TextProps, 'numberOfLines' | 'ellipsizeMode' | 'maxFontSizeMultiplier' | 'accessibilityRole'>;

/** Any subset of a sheet. Parts, lists and drawings keep their own types. */
export type Overrides<T> = T extends readonly unknown[] | ((...args: never[]) => unknown)
  ? T
  : T extends object
    ? 'flexGrow' extends keyof T
      ? T
      : { [K in keyof T]?: Overrides<T[K]> }
    : T;

/** A sheet of `Parts` with one layer per variant or state, each changing some of those parts. */
export type Layered<Parts, Layer extends string> = Parts & Record<Layer, Overrides<Parts>>;
