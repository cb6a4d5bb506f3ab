/*
 * Builds the finder's whole style object from a theme by merging the six area builders, and
 * derives its type from the result.
 */
import type { Theme } from '@core/host';

import { bookingStyles } from './booking';
import { careTeamStyles } from './careTeam';
import { detailsStyles } from './details';
import { landingStyles } from './landing';
import { resultsStyles } from './results';
import { searchStyles } from './search';

/**
 * The merge is shallow: a repeated top-level key replaces the earlier group entirely, so keys must
 * differ between areas.
 */
export const defaultStyles = (theme: Theme) => ({
  ...landingStyles(theme),
  ...searchStyles(theme),
  ...resultsStyles(theme),
  ...detailsStyles(theme),
  ...bookingStyles(theme),
  ...careTeamStyles(theme),
});

export type ProviderFinderStyles = ReturnType<typeof defaultStyles>;
