/*
 * Builds the default sheets of two blocks that share one raised card as their root, so a change to
 * that card shows in both.
 */
import type { ColorScheme } from '../theming/colors';
import { shadowStyles } from '../theming/shadowStyles';
import { centered } from '../theming/shapes';
import type { Images, Texts, Views } from '../theming/types';

/**
 * The shadow is spread first, so a key repeated below it would win over the shadow's own.
 */
const raisedCard = (colors: ColorScheme) =>
  ({
    ...shadowStyles(colors),
    alignItems: 'center',
    backgroundColor: colors.activityCard.background,
    borderRadius: 10,
    gap: 15,
    padding: 20,
  }) as const;

/**
 * The image fills its container, and contain fits the picture into those 240 by 90 without
 * cropping it.
 */
export const defaultEmptyStateBlockStyles = (
  colors: ColorScheme,
): Views<'buttonContainer' | 'imageContainer' | 'rootContainer'> & Texts<'text'> & Images<'image'> => ({
  buttonContainer: { width: '100%' },
  image: { height: '100%', resizeMode: 'contain', width: '100%' },
  imageContainer: { ...centered, height: 90, maxWidth: '100%', width: 240 },
  rootContainer: raisedCard(colors),
  text: { textAlign: 'center' },
});

/**
 * The card centres its children; alignSelf takes the title and the bullets out of that and puts
 * them at the start edge.
 */
export const defaultZeroDataBlockStyles = (
  colors: ColorScheme,
): Views<'rootContainer'> & Texts<'bullets' | 'title'> => ({
  bullets: { alignSelf: 'flex-start' },
  rootContainer: raisedCard(colors),
  title: { alignSelf: 'flex-start', marginTop: 50, textAlign: 'center' },
});
