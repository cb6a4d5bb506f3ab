/*
 * Builds the renewals style sheets from a theme and derives their type from the builder.
 */
import type { Theme } from '@core/host';

import { renewalsLandingStyles } from './screens/RenewalsLanding/renewalsLandingStyles';

export const defaultStyles = (theme: Theme) => ({ renewalsLanding: renewalsLandingStyles(theme) });

export type RenewalsStyles = ReturnType<typeof defaultStyles>;
