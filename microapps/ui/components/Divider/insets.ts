import type { ViewStyle } from 'react-native';

type InsetMode = 'middle' | 'none' | (string & {});
export type Inset = InsetMode | boolean;

export function resolveInsetMode(inset: Inset | undefined, insetAmount: number | undefined): InsetMode {
  if (inset === undefined) return insetAmount === undefined ? 'none' : 'middle';
  if (inset === false) return 'none';
  return inset === true ? 'middle' : inset;
}

export function getInsetStyle(
  mode: InsetMode,
  orientation: 'horizontal' | 'vertical',
  amount: number,
): ViewStyle | undefined {
  if (mode === 'none') return undefined;
  if (orientation === 'vertical') return mode === 'middle' ? { marginVertical: amount } : { marginTop: amount };
  return mode === 'middle' ? { marginHorizontal: amount } : { marginStart: amount };
}
