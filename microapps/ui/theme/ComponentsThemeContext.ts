import type { TokenSets } from '@models/lib/common/theme';
import { createContext, use, useMemo } from 'react';

import { deepmergeReplaceArray, type DeepPartial } from '@core/utils';

import type { Theme } from './buildTheme';
import { defaultTheme } from './defaultTheme';

type SetName = keyof TokenSets;

/** Any part of a component's tokens, for one use of it. */
export type TokenOverrides<N extends SetName> = DeepPartial<TokenSets[N]>;

type ComponentTheme<T> = Omit<Theme, 'tokens'> & { tokens: T };

export const ComponentsThemeContext = createContext<Theme | undefined>(undefined);

/** The theme, with the named component's tokens and the overrides laid over them. */
export function useComponentsTheme(): ComponentTheme<undefined>;
export function useComponentsTheme<N extends SetName>(
  name: N,
  overrides?: TokenOverrides<N>,
): ComponentTheme<TokenSets[N]>;
export function useComponentsTheme(name?: SetName, overrides?: object): ComponentTheme<object | undefined> {
  const theme = use(ComponentsThemeContext);
  if (!theme) throw new Error('useComponentsTheme must be used within a ComponentsThemeContext');
  return useMemo(() => {
    const tokens = name && theme.tokens[name];
    return {
      ...theme,
      tokens: tokens && overrides ? deepmergeReplaceArray<object, object>(tokens, overrides) : tokens,
    };
  }, [name, overrides, theme]);
}

/** The whole theme, for screens and their style sheets. */
export function useMicroappTheme(): { theme: Theme } {
  const theme = use(ComponentsThemeContext) ?? defaultTheme;
  return useMemo(() => ({ theme }), [theme]);
}
