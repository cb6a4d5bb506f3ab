/*
 * Holds the carousel's looks in three forms: a themed sheet, a fixed addition for buttons placed
 * below the slides, and sizes computed from the measured width. Swiper puts the computed styles
 * first, the themed ones after them and the addition last, so the later ones win.
 */
import { StyleSheet, type ColorValue, type ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, round, scaled, scaledIfWhole, spacing, square } from '../../theming/metrics';

type SwiperSheet = Record<
  | 'buttonContainer'
  | 'buttonIcon'
  | 'buttonsContainer'
  | 'cardWrapper'
  | 'container'
  | 'cover'
  | 'paginationContainer'
  | 'paginationDot'
  | 'paginationDotActive',
  ViewStyle
> & { buttonFill: ColorValue };

/**
 * `buttonsContainer` fills the area of the slides and pushes its two children to opposite edges.
 * `buttonFill` is a bare color and not a style, since the arrows take it as a prop.
 */
export const makeSwiperStyles = ({ backdrop, swiper }: ComponentsColors): { swiper: SwiperSheet } => ({
  swiper: {
    buttonContainer: {
      ...centered,
      backgroundColor: swiper.button.background,
      borderRadius: MIN_TOUCH_TARGET / 2,
      boxShadow: `0 1px 3px ${backdrop.backdrop}`,
      height: MIN_TOUCH_TARGET,
      margin: spacing.u5,
      width: MIN_TOUCH_TARGET,
    },
    buttonFill: swiper.button.fill,
    buttonIcon: square(20),
    buttonsContainer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    cardWrapper: { paddingBottom: 10, paddingTop: 5 },
    container: { marginBottom: spacing.u20, overflow: 'hidden' },
    cover: { ...StyleSheet.absoluteFill, backgroundColor: swiper.inactiveSlide, borderRadius: scaled(8) },
    paginationContainer: { ...centered, flexDirection: 'row', flexWrap: 'wrap', paddingVertical: spacing.u10 },
    paginationDot: { ...round(8), backgroundColor: swiper.dotInactive, marginHorizontal: scaled(4) },
    paginationDotActive: { backgroundColor: swiper.dotActive },
  },
});

/**
 * The height of a button with its margin above and below.
 */
const BUTTON_ROOM = MIN_TOUCH_TARGET + 2 * spacing.u5;

/**
 * The slides get free room at the bottom, where the buttons then sit. The negative top margin
 * pulls the dots up into that same room, and the side margins keep them between the buttons.
 */
export const buttonsBelow = StyleSheet.create({
  buttonsContainer: { alignItems: 'flex-end' },
  cardWrapper: { paddingBottom: BUTTON_ROOM },
  paginationContainer: {
    alignContent: 'center',
    height: BUTTON_ROOM,
    marginHorizontal: BUTTON_ROOM,
    marginTop: -BUTTON_ROOM,
    paddingVertical: 0,
  },
});

/**
 * A width of 360 with a `cardSpacing` of 10 gives slides of 340; a width too small for both sides
 * gives 0 and not a negative size. The negative margin widens the container beyond its parent's
 * padding.
 */
export const getComputedStyles = ({
  cardSpacing,
  expandMargins,
  width,
}: Record<'cardSpacing' | 'expandMargins' | 'width', number>) => ({
  cardWrapper: { width: Math.max(0, width - 2 * cardSpacing) },
  container: { marginHorizontal: -scaledIfWhole(expandMargins) },
});
