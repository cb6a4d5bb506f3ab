/*
 * Defines the card's base style and the layers that its flags switch on. Padding and the negative
 * margins of full-content sections come from one helper, so a size can't change one without the
 * other. The remaining layers change layout, outline or colors and leave the padding alone.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import type { Layered } from '../../theming/types';

/**
 * The names serve both as flags in `Card` and as keys of the sheet, so a new one needs a layer in
 * `makeCardStyles`.
 */
export const cardVariants = [
  'small',
  'medium',
  'large',
  'noPadding',
  'row',
  'center',
  'flat',
  'shaded',
  'inverted',
] as const;

export type CardSheet = Layered<
  {
    container: ViewStyle;
    fullContentContainer: ViewStyle;
    fullContentHeaderContainer: ViewStyle;
    fullContentFooterContainer: ViewStyle;
  },
  (typeof cardVariants)[number]
>;

/**
 * Exported for strips that touch the card's corners without going through `CardContent`, such as
 * the `ctaCard` footer.
 */
export const CARD_RADIUS = scaled(12);

const topCorners = { borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS };
const bottomCorners = { borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS };

// The full-content sections reach the card's edges by cancelling its padding.
const padded = (padding: number) => ({
  container: { padding },
  fullContentContainer: { marginHorizontal: -padding },
  fullContentHeaderContainer: { ...topCorners, marginBottom: padding, marginTop: -padding },
  fullContentFooterContainer: { ...bottomCorners, marginBottom: -padding, marginTop: padding },
});

/**
 * Medium is the base itself, which is why its layer below is empty.
 */
const medium = padded(scaled(16));

/**
 * For `large` the container is padded by 24, a section gets side margins of -24, and a header
 * section also gets -24 above and 24 below, the last as a gap to the content. With `noPadding`
 * these all become 0.
 */
export const makeCardStyles = ({ card }: ComponentsColors): { card: CardSheet } => {
  // Clears both `elevation` and `shadowOpacity`, because Android draws its shadow from the first
  // and iOS from the second.
  const outlined = { borderColor: card.shaded.border, borderWidth: 1, elevation: 0, shadowOpacity: 0 };

  // `container` and `fullContentContainer` spread their `medium` part again, since a repeated key
  // replaces the whole object and would lose the padding or the margins.
  return {
    card: {
      ...medium,
      container: {
        ...medium.container,
        backgroundColor: card.base.background,
        borderRadius: CARD_RADIUS,
        elevation: 3,
        marginBottom: spacing.u15,
        shadowColor: fendraColors.BLACK,
        shadowOffset: { width: 0, height: 2 },
        shadowOpacity: 0.13,
        shadowRadius: 10,
      },
      fullContentContainer: { ...medium.fullContentContainer, alignSelf: 'stretch', overflow: 'hidden' },
      small: padded(scaled(12)),
      medium: {},
      large: padded(scaled(24)),
      noPadding: padded(0),
      row: { container: { alignItems: 'center', flexDirection: 'row' } },
      center: { container: centered },
      flat: { container: outlined },
      shaded: { container: { ...outlined, backgroundColor: card.shaded.background } },
      inverted: { container: { backgroundColor: card.inverted.background } },
    },
  };
};
