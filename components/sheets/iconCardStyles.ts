/*
 * Gives the icon cards their sheets in four sizes and one dark layer. Each size passes its icon
 * box and its container's layout to one shared builder, which adds the colors and the shadow.
 * `darkStyles` is no full sheet: it sets only colors and needs a size beneath it.
 */
import type { ColorScheme } from '../theming/colors';
import { shadowStyles } from '../theming/shadowStyles';
import { centered, square } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

type IconCardSheet = Views<'iconContainer' | 'rootContainer'> & Texts<'content' | 'icon' | 'title'>;

/**
 * `rootContainer` is spread last, so a size can replace the shadow, ground or padding set before
 * it. The icon is half as large as its box: 32 gives a `fontSize` of 16, and 50 gives 25.
 */
const iconCard = (colors: ColorScheme, iconSize: number, rootContainer: IconCardSheet['rootContainer']) => ({
  content: { color: colors.typography.bodyCopy },
  icon: { color: colors.primary, fontSize: iconSize / 2 },
  iconContainer: { ...centered, ...square(iconSize) },
  rootContainer: { ...shadowStyles(colors), backgroundColor: 'white', padding: 10, ...rootContainer },
  title: { color: colors.typography.h5 },
});

export const smallStyles = (colors: ColorScheme): IconCardSheet =>
  iconCard(colors, 32, { alignItems: 'center', flexDirection: 'row' });

export const mediumStyles = (colors: ColorScheme): IconCardSheet =>
  iconCard(colors, 50, { ...centered, height: 150, width: 161 });

export const largeScrollStyles = (colors: ColorScheme): IconCardSheet =>
  iconCard(colors, 50, { ...centered, height: 150, width: 180 });

export const largeHorizontalStyles = (colors: ColorScheme): IconCardSheet =>
  iconCard(colors, 50, { alignItems: 'center', borderRadius: 10, flexDirection: 'row', height: 95 });

/** Laid over any size. */
export const darkStyles = {
  content: { color: 'white' },
  rootContainer: { backgroundColor: '#026aea' },
  title: { color: 'white' },
};
