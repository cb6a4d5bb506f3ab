import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

// What the entries of a sheet style. An icon is an entry of `Texts`: `fontSize` is its size.
export type Views<Names extends string> = Record<Names, ViewStyle>;
export type Texts<Names extends string> = Record<Names, TextStyle>;
export type Images<Names extends string> = Record<Names, ImageStyle>;
