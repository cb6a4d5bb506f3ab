import { mapBrandingToStyles } from '@context/shared/theme';
import { fendraColorScheme } from '@context/shared/theme/colorSchemes';
import { tolvaColors } from '@context/tolva/colors';
import { Business } from '@core/models';
import { deepmergeReplaceArray } from '@core/utils';
import { makeStyles } from '@ui';

/** The styles of a Tolva brand, by name, or else of the commercial line's main brand. */
export function brandStyles(brand: string | null) {
  const overrides = Object.entries(tolvaColors).find(([name]) => name === brand)?.[1];
  const colorScheme = deepmergeReplaceArray(fendraColorScheme, overrides);
  return makeStyles(mapBrandingToStyles(overrides ? Business.TOLVA : Business.COMMERCIAL, { colorScheme }));
}
