/*
 * Builds the context that shared components expect from a feature, with real icons and theme but
 * with calls that do nothing. The brand changes only the color scheme, which replaces the one that
 * createTheme supplies.
 */
import { createCommercialBranding } from '@context/commercial';
import { tavrinContent } from '@context/shared/content';
import { createTheme } from '@context/shared/theme';
import { iconMap } from '@context/shared/theme/iconMap';
import type { CommonContextValue } from '@core/host';
import type { GetIcon } from '@core/models';

import { brandColorScheme } from './brands';

const nothing = () => {};

/**
 * Made once for every brand, with a logger that stays silent.
 */
const branding = createCommercialBranding({ logger: { debug: nothing, error: nothing, info: nothing, warn: nothing } });

/**
 * Looks the drawing up by name and passes the props on unchanged.
 */
const getIcon: GetIcon = (name, props) => {
  const Drawing = iconMap[name];
  return <Drawing {...props} />;
};

/** What a feature would give the shared components. Nothing in the gallery is tracked or leads anywhere. */
export const featureContext = (brand: string | null): CommonContextValue => ({
  getIcon,
  getIconNode: getIcon,
  metrics: { startTrace: nothing, stopTrace: nothing, trackAction: nothing, trackState: nothing },
  navigationHandler: { canLinkTo: () => true, linkTo: nothing, requestHideChat: nothing },
  theme: {
    ...createTheme({ branding, getAppContent: () => tavrinContent.EN, getIcon }),
    colorScheme: brandColorScheme(brand),
  },
});
