import type { Theme } from '@core/host';

import { newsStyles } from './news';

/** A sheet for each part of `useMyHealthDashboardContext`. */
export const defaultStyles = (theme: Theme) => ({
  // One line for each group of screens.
  ...newsStyles(theme),
});

export type MyHealthDashboardStyles = ReturnType<typeof defaultStyles>;
