import { createContext, type ReactNode, use, useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { keysOf } from '@core/utils';

import type { Theme } from './buildTheme';
import { backgroundTextColors, type ColorName } from './colors';
import { useComponentsTheme } from './ComponentsThemeContext';

interface SurfaceColor {
  backgroundColor: ColorName;
  textColor: ColorName;
}

const SurfaceColorContext = createContext<SurfaceColor | undefined>(undefined);

/** The surface that a component stands on, so that its text and icons can be read. */
export const useSurfaceColorContext = () => use(SurfaceColorContext);

const backgroundNames = keysOf(backgroundTextColors);
const namesByValue = new WeakMap<Theme['colors'], Map<unknown, ColorName>>();

function getColorValueToKeyMap(colors: Theme['colors']) {
  const names = namesByValue.get(colors) ?? new Map(backgroundNames.map((name) => [colors[name], name]));
  namesByValue.set(colors, names);
  return names;
}

interface Surface {
  /** The name of a theme color. */
  backgroundColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** The background's name, its style, and the surface that it makes if its text color is known. */
export function useSurfaceColorContextSetup({ backgroundColor, style }: Surface) {
  const { colors } = useComponentsTheme();
  const styleColor = StyleSheet.flatten(style)?.backgroundColor;
  const effectiveBackgroundColor = backgroundColor ?? getColorValueToKeyMap(colors).get(styleColor);
  const textColor = effectiveBackgroundColor && backgroundTextColors[effectiveBackgroundColor];

  return {
    effectiveBackgroundColor,
    contextValue: useMemo(
      () =>
        effectiveBackgroundColor && textColor ? { backgroundColor: effectiveBackgroundColor, textColor } : undefined,
      [effectiveBackgroundColor, textColor],
    ),
    enhancedStyle: backgroundColor ? [{ backgroundColor: colors[backgroundColor] }, style] : style,
  };
}

/** Without a value the outer surface stays in effect. */
export function SurfaceColorContextWrapper({
  children,
  contextValue,
}: {
  children?: ReactNode;
  contextValue: SurfaceColor | undefined;
}) {
  const outer = useSurfaceColorContext();
  return <SurfaceColorContext value={contextValue ?? outer}>{children}</SurfaceColorContext>;
}

/** For what is declared inside a surface and drawn above it. */
export function SurfaceColorReset({ children }: { children?: ReactNode }) {
  return <SurfaceColorContext value={undefined}>{children}</SurfaceColorContext>;
}
