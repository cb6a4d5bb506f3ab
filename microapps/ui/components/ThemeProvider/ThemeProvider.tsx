import { isWebPage } from '@microapps/runtime/device';
import { type ReactNode, useEffect, useMemo } from 'react';

import { consoleLog, isDefined } from '@core/utils';

import { buildTheme, ComponentsThemeContext, defaultTheme, themes } from '../../theme';
import { SnackbarProvider } from '../Snackbar/SnackbarProvider';

/** The theme of a key, and what a phone changes in it. An unknown key gives the default theme. */
export function themeOf(themeKey: string | undefined, table = themes) {
  const base = themeKey ? table[themeKey] : undefined;
  if (!base) return defaultTheme;
  return buildTheme([base, isWebPage() ? undefined : table[`${themeKey}-native`]].filter(isDefined));
}

/** Draws everything below it in a theme, and shows the snackbars that it asks for. */
export function ThemeProvider({ children, themeKey }: { children?: ReactNode; themeKey?: string }) {
  const theme = useMemo(() => themeOf(themeKey), [themeKey]);

  useEffect(() => {
    if (themeKey && !themes[themeKey]) {
      consoleLog.warn(`Theme for themeKey "${themeKey}" not found, using default theme`);
    }
  }, [themeKey]);

  return (
    <ComponentsThemeContext value={theme}>
      <SnackbarProvider>{children}</SnackbarProvider>
    </ComponentsThemeContext>
  );
}
