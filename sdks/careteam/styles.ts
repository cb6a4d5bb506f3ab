/*
 * Builds the styles of both screens from one theme, under the same section names as the content,
 * so one key picks both.
 */
import type { Theme } from '@core/host';

import { careTeamLandingStyles } from './screens/CareTeamLanding/careTeamLandingStyles';
import { careTeamProviderDetailStyles } from './screens/CareTeamProviderDetail/careTeamProviderDetailStyles';

export const defaultStyles = (theme: Theme) => ({
  careTeamLanding: careTeamLandingStyles(theme),
  careTeamProviderDetail: careTeamProviderDetailStyles(theme),
});

export type CareTeamStyles = ReturnType<typeof defaultStyles>;
