/*
 * Builds a full theme from the kit's default values and a list of partial layers. The layers are
 * merged in order, so a later one wins. Component tokens tied to a named color, dimension or
 * corner are then filled from the merged result, which lets a layer that changes one color reach
 * the tokens that name it. Last, the schemas parse the tokens and the typography.
 */
import { tokenEntries, tokenSets, type TokenSets, typography as textStyles } from '@models/lib/common/theme';

import { deepmerge, type DeepPartial, isPlainObject } from '@core/utils';

import { type ColorName, colors } from './colors';
import { borderRadius, type CornerName, type DimensionName, dimensions } from './dimensions';
import { tokens } from './tokens';
import { typography } from './typography';

type Values = typeof values;

/**
 * Tokens and typography are left out of the inferred shape because buildTheme returns them as the
 * schemas' parsed types, not as the raw defaults.
 */
export interface Theme extends Omit<Values, 'tokens' | 'typography'> {
  borderRadius: Record<CornerName, number>;
  colors: Record<ColorName, string>;
  dimensions: Record<DimensionName, number>;
  tokens: TokenSets;
  typography: ReturnType<typeof textStyles.parse>;
}

/**
 * What one layer may hold: any part of the defaults, at any depth.
 */
export type PartialTheme = DeepPartial<Values>;

/**
 * React Native draws the shadow fields on iOS and uses elevation on Android, so each level carries
 * both. The zero width makes the shadow fall straight down.
 */
const shadow = (height: number, shadowRadius: number, shadowOpacity: number, elevation: number) => ({
  elevation,
  shadowColor: colors['Schemes/Shadow'],
  shadowOffset: { height, width: 0 },
  shadowOpacity,
  shadowRadius,
});

/**
 * The position in the elevation list is the level, from 0, which is flat, to 5. Level 3, for
 * example, has a height of 4, a radius of 10, an opacity of 0.18 and an elevation of 6. Reordering
 * the list would change the look of whatever picks a level by number.
 */
const values = {
  borderRadius,
  colors,
  dimensions,
  effects: {
    elevation: [
      shadow(0, 0, 0, 0),
      shadow(1, 3, 0.14, 1),
      shadow(2, 6, 0.16, 3),
      shadow(4, 10, 0.18, 6),
      shadow(6, 14, 0.2, 8),
      shadow(8, 18, 0.22, 12),
    ],
  },
  tokens,
  typography,
};

/**
 * Walks down the path one key per call and writes the value at the last one. The path ['card',
 * 'title', 'color'] goes through record.card and its title, then sets color there. A step that is
 * missing or isn't a plain object is replaced by a new record; an existing one is written in
 * place, so its other fields stay.
 */
function setAt(record: Record<string, unknown>, [key = '', ...path]: string[], value: unknown): void {
  if (path.length === 0) {
    record[key] = value;
    return;
  }
  const inner = isPlainObject(record[key]) ? record[key] : {};
  record[key] = inner;
  setAt(inner, path, value);
}

/** Lays the layers over the default theme, and then gives each token that names a theme entry the entry's value. */
export function buildTheme(layers: readonly PartialTheme[]): Theme {
  // With no layers the reduce returns its starting value, the plain defaults.
  const theme = layers.reduce<Values>((merged, layer) => deepmerge(merged, layer), deepmerge(values, {}));
  // Built after the merge, so that lookups see the layers' values. The three records share one
  // map, so an entry name has to be unique across them: a corner would replace a color of the same
  // name.
  const entries = new Map<string, unknown>(
    [theme.colors, theme.dimensions, theme.borderRadius].flatMap((record) => Object.entries(record)),
  );
  const resolved: Record<string, unknown> = { ...theme.tokens };
  for (const [component, fields] of Object.entries(tokenEntries)) {
    for (const [field, entry] of Object.entries(fields)) {
      // A dotted field reaches into nested tokens. This write is unconditional: for a field listed
      // in tokenEntries, the entry's value replaces one that a layer set directly, so such a token
      // is changed through its entry.
      setAt(resolved, [component, ...field.split('.')], entries.get(entry));
    }
  }
  return { ...theme, tokens: tokenSets.parse(resolved), typography: textStyles.parse(theme.typography) };
}
