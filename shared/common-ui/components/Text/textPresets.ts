/**
 * Lists the text presets once and derives from that list their types, the lookup by flag and the
 * records built per preset. A name added here therefore also needs its style and colors in the
 * theme.
 */
export const textPresets = [
  'body',
  'bodySmall',
  'caption',
  'caption2',
  'dataHuge',
  'dataLarge',
  'dataNormal',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'navigation',
  'text',
] as const;

export type TextPreset = (typeof textPresets)[number];

export type TextPresetFlags = Partial<Record<TextPreset, boolean>>;

export const isPreset = (name: string): name is TextPreset => textPresets.some((preset) => preset === name);

/**
 * With several flags set, the order of the list decides: `h1` wins over `h2`.
 */
export const getTextPreset = (props: TextPresetFlags) => textPresets.find((preset) => props[preset]);

export function withoutPresetFlags<Props extends TextPresetFlags>(props: Props) {
  return Object.fromEntries(Object.entries(props).filter(([name]) => !isPreset(name))) as Omit<Props, TextPreset>;
}

/** A record with one entry per preset, under the preset's name plus `suffix`. */
export function mapPresets<Suffix extends string, Value>(suffix: Suffix, toValue: (preset: TextPreset) => Value) {
  // For example, `h1` with the suffix `Inverted` becomes `h1Inverted`.
  const entries = textPresets.map((preset) => [`${preset}${suffix}`, toValue(preset)]);
  return Object.fromEntries(entries) as Record<`${TextPreset}${Suffix}`, Value>;
}
