/*
 * Gathers the style sheets for the care gap card and screens under one key each. The type is taken
 * from the function, so a sheet added here is typed at once.
 */
import type { Theme } from '@core/host';

import { careGapCardStyles } from './components/careGapCardStyles';
import { careGapLandingStyles } from './screens/CareGapLanding/careGapLandingStyles';
import { careGapMessagesModalStyles, careGapTabsStyles } from './screens/CareGapTabs/careGapTabsStyles';

export const defaultStyles = (theme: Theme) => ({
  careGapCard: careGapCardStyles(theme),
  careGapLanding: careGapLandingStyles(theme),
  careGapMessagesModal: careGapMessagesModalStyles(theme),
  careGapTabs: careGapTabsStyles(theme),
});

export type CareGapStyles = ReturnType<typeof defaultStyles>;
