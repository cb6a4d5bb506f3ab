import type { PartialTheme } from './buildTheme';

/** The color with the given share of white mixed in. */
function tint(color: string, share: number): string {
  const channels = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  const mixed = channels.map((channel) => Math.round(channel + (255 - channel) * share));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

/** A brand is its two colors, both dark enough for white text. */
function brand(primary: string, secondary: string): PartialTheme {
  return {
    colors: {
      'Schemes/Primary': primary,
      'Schemes/Primary Container': tint(primary, 0.9),
      'Schemes/On Primary Container': secondary,
      'Schemes/Secondary': secondary,
      'Schemes/Secondary Container': secondary,
      'Schemes/Inverse Primary': tint(primary, 0.65),
      'Schemes/Palettes/Secondary 10': tint(secondary, 0.9),
      'Extended Colors/DataViz/Color 1': secondary,
      'Extended Colors/DataViz/Color 2': tint(primary, 0.5),
    },
    tokens: {
      emptyState: { iconColor: secondary, shapeColor: tint(primary, 0.9) },
      screenError: { ghostBackgroundColor: tint(primary, 0.9), iconColor: secondary },
      stepper: { currentActiveBlue: primary },
    },
  };
}

/**
 * By theme key. A key with "-native" appended holds what a phone changes in the theme of that key.
 */
export const themes: Partial<Record<string, PartialTheme>> = {
  arvelle: brand('#006C90', '#003359'),
  brevant: {},
  brisel: brand('#AC202B', '#7A161E'),
  melvane: brand('#2E5CC0', '#1A3673'),
  plimsa: brand('#00708A', '#002D74'),
  serrant: brand('#006AAC', '#084266'),
  zentrova: brand('#006C99', '#004B6B'),
};
