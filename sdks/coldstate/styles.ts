/*
 * Builds the styles of the cold-state screens from the host's theme, one key for each screen or
 * shared part.
 */
import type { Theme } from '@core/host';

import { menuContainerStyles } from './components/menuContainerStyles';
import { appLanguageStyles } from './screens/AppLanguage/appLanguageStyles';
import { appUnavailableStyles } from './screens/AppUnavailable/appUnavailableStyles';
import { menuLandingStyles } from './screens/MenuLanding/menuLandingStyles';

export const defaultStyles = (theme: Theme) => ({
  appLanguage: appLanguageStyles(theme),
  appUnavailable: appUnavailableStyles(theme),
  menuContainer: menuContainerStyles(theme),
  menuLanding: menuLandingStyles(theme),
  supportPage: { column: { gap: 16 * theme.scale } },
});

/**
 * Derived from the function, so a key added above is in the type at once.
 */
export type ColdStateStyles = ReturnType<typeof defaultStyles>;
