/*
 * Builds the style sheets of the feature from one theme and groups them under the names by which
 * the components read them from the context.
 */
import type { Theme } from '@core/host';

import { markAsDoneDrawerStyles } from './components/markAsDoneDrawerStyles';
import {
  preventiveCareGuideProviderStyles,
  preventiveCareGuideStyles,
  serviceDetailsHistoryStyles,
  serviceStatusLabelStyles,
} from './screens/PreventiveCareGuideDetails/preventiveCareGuideDetailsStyles';
import {
  preventiveCareGuideCardStatusButtonsStyles,
  preventiveCareGuideCardStyles,
  preventiveCareGuideHeaderStyles,
  whatsNewCardStyles,
} from './screens/PreventiveCareGuideLanding/preventiveCareGuideLandingStyles';

/**
 * Each call creates all the sheets anew for the theme it is given.
 */
export const defaultStyles = (theme: Theme) => ({
  markAsDoneDrawer: markAsDoneDrawerStyles(theme),
  preventiveCareGuide: preventiveCareGuideStyles(theme),
  preventiveCareGuideCard: preventiveCareGuideCardStyles(theme),
  preventiveCareGuideCardStatusButtons: preventiveCareGuideCardStatusButtonsStyles(theme),
  preventiveCareGuideHeader: preventiveCareGuideHeaderStyles(theme),
  preventiveCareGuideProvider: preventiveCareGuideProviderStyles(theme),
  serviceDetailsHistory: serviceDetailsHistoryStyles(theme),
  serviceStatusLabel: serviceStatusLabelStyles(theme),
  whatsNewCard: whatsNewCardStyles(theme),
});

/**
 * Derived from the function, so a new sheet or style key shows up in the type without a second
 * edit.
 */
export type PreventiveCareGuideStyles = ReturnType<typeof defaultStyles>;
