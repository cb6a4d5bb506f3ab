import type { Theme } from '@core/host';
import type { GetIcon } from '@core/models';
import { deepmergeReplaceArray, mapValues } from '@core/utils';
import { InlineBoundary, SCALE_FACTOR, ScreenBoundary, spacing, typography } from '@ui';

import { type BrandingContext, ImageAsset } from '../branding';
import type { AppContent } from '../content';
import { fendraColorScheme } from './colorSchemes';
import { createHeaders } from './headers/createHeaders';

interface ThemeSource {
  branding: BrandingContext;
  getAppContent: () => AppContent;
  getIcon: GetIcon;
}

export function createTheme({ branding, getAppContent, getIcon }: ThemeSource): Theme {
  const colorScheme = deepmergeReplaceArray(fendraColorScheme, branding.colorSchemeOverrides);
  const tokens = { colorScheme, layout: { paddingHorizontal: spacing.u20 }, scale: SCALE_FACTOR };
  return {
    ...tokens,
    errorBoundary: { inline: InlineBoundary, screen: ScreenBoundary },
    headers: createHeaders({
      ...tokens,
      background: branding.getImage(ImageAsset.SCREEN_HEADER_INTERNAL_BACKGROUND),
      getBackLabel: () => getAppContent().header.backButtonAccessibilityLabel,
      getIcon,
      logo: branding.getImage(ImageAsset.BRAND_LOGO),
    }),
    mapMarker: { default: colorScheme.primary, legendText: colorScheme.darkGray, selected: colorScheme.dataVis6 },
    typography: mapValues(typography, (preset) => ({ ...preset, color: colorScheme.darkestGray })),
  };
}
