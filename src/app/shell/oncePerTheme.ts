import type { Theme } from '@core/host';

/** Builds a style sheet once for each theme, for components that render at every change of screen. */
export function oncePerTheme<Sheet>(build: (theme: Theme) => Sheet): (theme: Theme) => Sheet {
  const sheets = new WeakMap<Theme, Sheet>();
  return (theme) => {
    const sheet = sheets.get(theme) ?? build(theme);
    sheets.set(theme, sheet);
    return sheet;
  };
}
