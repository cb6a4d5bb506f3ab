/*
 * Builds the sheet for `ImageLink` from the brand's colors. The card gives up its padding so that
 * the picture can reach its edges, and the spacing moves to the text and the row instead.
 */
import type { ImageStyle, ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronRightIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Overrides, TextPart } from '../../theming/types';
import { CARD_RADIUS, type CardSheet } from '../Card/cardStyles';

interface ImageLinkSheet {
  /**
   * The icon itself, while `rightIcon` is its style.
   */
  RightIcon: IconComponent;
  card: Overrides<CardSheet>;
  container: ViewStyle;
  contentContainer: ViewStyle;
  /**
   * Positioned absolutely, so the picture's own size does not stretch the row.
   */
  image: ImageStyle;
  /**
   * Clips the picture to the card's radius on the left corners, as no padding keeps it off them.
   * The minimum height holds when the text is short.
   */
  imageContainer: ViewStyle;
  /**
   * Centers itself, because the row stretches its children.
   */
  rightIcon: IconStyle;
  subtitleText: TextPart;
  /**
   * Takes the width that the picture and the icon leave.
   */
  textContainer: ViewStyle;
  titleText: TextPart;
}

export const makeImageLinkStyles = ({ imageLink: colors }: ComponentsColors): { imageLink: ImageLinkSheet } => ({
  imageLink: {
    RightIcon: ChevronRightIcon,
    card: { container: { marginBottom: 0, padding: 0 } },
    container: { marginBottom: scaled(16) },
    // The row stretches the picture to the height of the text.
    contentContainer: { alignItems: 'stretch', flexDirection: 'row', paddingRight: scaled(16) },
    image: { height: '100%', position: 'absolute', width: '100%' },
    imageContainer: {
      ...centered,
      borderBottomLeftRadius: CARD_RADIUS,
      borderTopLeftRadius: CARD_RADIUS,
      minHeight: scaled(105),
      overflow: 'hidden',
      width: scaled(110),
    },
    rightIcon: { ...square(20), alignSelf: 'center', color: colors.rightIcon },
    subtitleText: { color: colors.subtitleText, marginBottom: 0, numberOfLines: 3, paddingTop: spacing.u5 },
    textContainer: {
      flex: 1,
      justifyContent: 'center',
      marginLeft: scaled(16),
      marginRight: scaled(8),
      paddingVertical: scaled(16),
    },
    titleText: { color: colors.titleText, marginBottom: 0, numberOfLines: 2 },
  },
});
