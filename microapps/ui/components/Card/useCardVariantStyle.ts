/*
 * Copies the tokens of the chosen card variant into a style object that stays the same until the
 * tokens or the variant change, and gives `undefined` when no variant is named.
 */
import type { TokenSets } from '@models/lib/common/theme';
import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';

export type CardVariant = 'elevated' | 'filled' | 'outlined';

export function useCardVariantStyle(
  tokens: TokenSets['card'],
  variant: CardVariant | undefined,
): ViewStyle | undefined {
  return useMemo(() => variant && { ...tokens[variant] }, [tokens, variant]);
}
