import type { Theme } from '@core/host';

import { cardSheets } from './styles/cards';
import { detailSheets } from './styles/details';
import { landingSheets } from './styles/landing';
import { progressSheets } from './styles/progress';
import { searchSheets } from './styles/search';
import { summarySheets } from './styles/summary';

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
