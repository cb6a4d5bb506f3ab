import type { Theme } from '@core/host';

import { badgeSheets } from './badges';
import { newsStyles } from './news';
import { planStyles } from './plans';
import { programStyles } from './programs';
import { questionnaireStyles } from './questionnaires';
import { trackingStyles } from './tracking';

/** A sheet for each part of `useMyHealthDashboardContext`. */
export const defaultStyles = (theme: Theme) => ({
  // One line for each group of screens.
  ...newsStyles(theme),
  ...programStyles(theme),
  ...questionnaireStyles(theme),
  ...planStyles(theme),
  ...trackingStyles(theme),
  ...badgeSheets(theme),
});

export type MyHealthDashboardStyles = ReturnType<typeof defaultStyles>;
