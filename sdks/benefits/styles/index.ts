/*
 * Merges the groups of sheets into one object for a theme and derives its type from the result.
 */
import type { Theme } from '@core/host';

import { cardSheets } from './cards';
import { detailSheets } from './details';
import { landingSheets } from './landing';
import { progressSheets } from './progress';
import { searchSheets } from './search';
import { summarySheets } from './summary';

/**
 * Keys must be unique across the groups: on a clash the later spread replaces the earlier sheet
 * whole.
 */
export const defaultStyles = (theme: Theme) => ({
  // One line for each group of sheets.
  ...cardSheets(theme),
  ...detailSheets(theme),
  ...landingSheets(theme),
  ...progressSheets(theme),
  ...searchSheets(theme),
  ...summarySheets(theme),
});

export type BenefitsStyles = ReturnType<typeof defaultStyles>;
