import { mapBrandingToStyles } from '@context/shared/theme';
import { fendraColorScheme } from '@context/shared/theme/colorSchemes';
import { tolvaColors } from '@context/tolva/colors';
import { Business } from '@core/models';
import { deepmergeReplaceArray } from '@core/utils';
import { makeStyles } from '@ui';

const tolvaOverrides = (brand: string | null) => Object.entries(tolvaColors).find(([name]) => name === brand)?.[1];

/** The colors of a Tolva brand, by name, or else of the commercial line's main brand. */
export const brandColorScheme = (brand: string | null) =>
  deepmergeReplaceArray(fendraColorScheme, tolvaOverrides(brand));

export function brandStyles(brand: string | null) {
  const business = tolvaOverrides(brand) ? Business.TOLVA : Business.COMMERCIAL;
  return makeStyles(mapBrandingToStyles(business, { colorScheme: brandColorScheme(brand) }));
}
