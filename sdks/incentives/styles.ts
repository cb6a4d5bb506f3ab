import type { Theme } from '@core/host';

import { incentivesPlanSelectionStyles } from './screens/IncentivesPlanSelection/incentivesPlanSelectionStyles';
import { incentivesScreenStyles } from './screens/IncentivesScreen/incentivesScreenStyles';

export const defaultStyles = (theme: Theme) => ({
  incentives: incentivesScreenStyles(theme),
  incentivesPlanSelection: incentivesPlanSelectionStyles(theme),
});

export type IncentivesStyles = ReturnType<typeof defaultStyles>;
