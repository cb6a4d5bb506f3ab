import type { Theme } from '@core/host';

import { cardSheets } from './styles/cards';
import { landingSheets } from './styles/landing';
import { progressSheets } from './styles/progress';
import { summarySheets } from './styles/summary';

export const defaultStyles = (theme: Theme) => ({
  // One line for each group of sheets.
  ...cardSheets(theme),
  ...landingSheets(theme),
  ...progressSheets(theme),
  ...summarySheets(theme),
});

export type BenefitsStyles = ReturnType<typeof defaultStyles>;
