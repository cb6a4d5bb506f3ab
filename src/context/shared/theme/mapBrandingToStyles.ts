import type { Theme } from '@core/host';
import { Business } from '@core/models';
import { isPlainObject, lazyValues, mapValues, overlay, type DeepPartial } from '@core/utils';
import {
  colors,
  type ComponentsColors,
  defaultComponentsColors,
  gradients,
  legibleColor,
  lightenColor,
  nonFendraColors,
} from '@ui';

type Replacements = ReadonlyMap<unknown, string | readonly string[]>;

function recolor<T>(table: T, replacements: Replacements): T;
function recolor(value: unknown, replacements: Replacements): unknown {
  if (replacements.has(value)) return replacements.get(value);
  if (isPlainObject(value)) return mapValues(value, (entry) => recolor(entry, replacements));
  return value;
}

/**
 * The kit's color tables in a brand's colors. Each of the kit's own brand colors is swapped wherever it stands,
 * so a new kit component is branded without a line here.
 */
export function mapBrandingToStyles(business: Business, { colorScheme }: Pick<Theme, 'colorScheme'>): ComponentsColors {
  const { secondary } = colorScheme;
  // The kit sets white text on these two.
  const primary = legibleColor(colorScheme.primary);
  const utility1 = legibleColor(colorScheme.utility1);
  const replacements = new Map<unknown, string | readonly string[]>([
    [colors.PRIMARY, primary],
    [colors.BLUE_003389, utility1],
    [nonFendraColors.BLUE_MILD, primary],
    [nonFendraColors.BLUE_3C70CD, primary],
    [gradients.GRADIENT_PRIMARY, colorScheme.gradients.default],
    [gradients.GRADIENT_114181_TO_459DFF, colorScheme.gradients.default],
  ]);
  if (business === Business.TOLVA) {
    // Not all of the line's brands are blue, so the kit's blue accents follow the brand too.
    replacements.set(colors.BLUE_0899FF, primary);
    replacements.set(colors.BLUE_BED2F6, lightenColor(primary, 0.7));
    replacements.set(colors.BLUE_E6EFFF, lightenColor(primary, 0.9));
    replacements.set(gradients.GRADIENT_0069DA_TO_1DBCFF, colorScheme.gradients.default);
  }
  const recolored = lazyValues(defaultComponentsColors, (table) => recolor(table, replacements)) as ComponentsColors;
  return overlay(recolored, {
    accordion: business === Business.TOLVA ? { label: { text: primary } } : {},
    internalScreenHeader: { containerBackground: secondary },
    loadingIndicator: { primary, secondary },
    text: { h1: secondary, h2: secondary },
  } satisfies DeepPartial<ComponentsColors>);
}

/** Features use a brand's colors as they are given. Where one is too light for text, the kit draws this shade. */
export function mapBrandingToTextColors({ colorScheme }: Pick<Theme, 'colorScheme'>): ReadonlyMap<unknown, string> {
  const { primary, secondary, utility1 } = colorScheme;
  return new Map([primary, secondary, utility1].map((color) => [color, legibleColor(color)]));
}
