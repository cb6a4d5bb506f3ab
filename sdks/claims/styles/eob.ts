/*
 * Builds the styles of the EOB screens and the e-mail form from the theme, under keys that the
 * index merges with the other groups.
 */
import type { Theme } from '@core/host';

import { emailFormStyles } from '../components/Email/emailFormStyles';
import { eobLandingStyles } from '../screens/EobLanding/eobLandingStyles';
import { eobDetailsStyles, eobsSummaryStyles } from '../screens/EobsSummary/eobsSummaryStyles';

export const eobStyles = (theme: Theme) => ({
  emailForm: emailFormStyles(theme),
  eobDetails: eobDetailsStyles(theme),
  eobLanding: eobLandingStyles(theme),
  eobsSummary: eobsSummaryStyles(theme),
});
