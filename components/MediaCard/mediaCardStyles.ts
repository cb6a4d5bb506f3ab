/*
 * Builds the sheets of the three media cards with one function. Each layout hands it two
 * fragments, one for the picture's area and one for the whole card, and gets back the same set of
 * style names, so the components need not know which layout they draw.
 */
import type { ViewStyle } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import { centered, circle, softShadow } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

export type MediaCardSheet = Views<
  | 'contentContainer'
  | 'iconContainer'
  | 'iconSelected'
  | 'iconUnselected'
  | 'imageContainer'
  | 'rootContainer'
  | 'rootContainerSuppressShadow'
> &
  Texts<'category' | 'iconContentSelected' | 'iconContentUnselected' | 'title'> &
  Images<'image'>;

/** `imageContainer` lies in the card's top right corner, and so do the play mask and the bookmark over it. */
function mediaCard(
  { mediaCard: colors, shadow, toggleableIcon }: ColorScheme,
  imageContainer: ViewStyle,
  layout: ViewStyle,
): MediaCardSheet {
  // Both root styles start from this, so hiding the shadow changes neither size nor colour.
  const card = { backgroundColor: colors.background, borderRadius: 10, ...layout };
  // Shared by both states, so the bookmark keeps its size when toggled.
  const icon = { ...centered, ...circle(34) };
  // The fragment for the picture's area is spread last and can replace the defaults before it.
  // `title` is empty, which leaves the heading its own look.
  return {
    category: { fontSize: 12, letterSpacing: 1 },
    contentContainer: { flex: 1, gap: 4, padding: 12 },
    iconContainer: { position: 'absolute', right: 6, top: 6 },
    iconContentSelected: { color: toggleableIcon.selected.icon },
    iconContentUnselected: { color: colors.bookmark },
    iconSelected: { ...icon, backgroundColor: toggleableIcon.selected.background },
    iconUnselected: { ...icon, backgroundColor: colors.background },
    image: { height: '100%', width: '100%' },
    imageContainer: { backgroundColor: colors.placeholder, overflow: 'hidden', ...imageContainer },
    rootContainer: { ...card, ...softShadow(shadow, 0.5, 2), elevation: 3 },
    rootContainerSuppressShadow: card,
    title: {},
  };
}

/**
 * Rounds just the upper corners, because the texts follow directly below the picture.
 */
const onTop = { borderTopLeftRadius: 10, borderTopRightRadius: 10, width: '100%' } as const;

/**
 * The picture's height must be a plain number in each layout: `MediaCard` converts it for the play
 * mask, and a percentage would become NaN.
 */
export const horizontal = (colors: ColorScheme) =>
  mediaCard(colors, { borderRadius: 10, height: 110, width: 120 }, { minHeight: 110 });

export const small = (colors: ColorScheme) => mediaCard(colors, { ...onTop, height: 110 }, { width: 165 });

/**
 * Sets no width for the card, so its parent decides, while the small card is fixed at 165.
 */
export const vertical = (colors: ColorScheme) => mediaCard(colors, { ...onTop, height: 190 }, {});
