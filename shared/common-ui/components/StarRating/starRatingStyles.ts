/*
 * Styles the row of stars, colored with the theme's link icon color. The touch minimum belongs to
 * `starButton`, used only for input, so small stars stay easy to press; StarRating adds the icon's
 * size itself.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled } from '../../theming/metrics';
import type { IconStyle } from '../../theming/types';

export interface StarRatingSheet {
  container: ViewStyle;
  starButton: ViewStyle;
  icon: IconStyle;
}

export const makeStarRatingStyles = ({ link }: ComponentsColors): { starRating: StarRatingSheet } => ({
  starRating: {
    container: { alignItems: 'center', columnGap: scaled(2), flexDirection: 'row' },
    starButton: { ...centered, minHeight: MIN_TOUCH_TARGET, minWidth: MIN_TOUCH_TARGET },
    icon: { color: link.iconEnd },
  },
});
