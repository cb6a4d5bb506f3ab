/*
 * Builds the `ctaCard` sheet from the theme's colors, with the default drawings stored beside the
 * styles so that an override can replace either. The card's own padding is set to zero so that the
 * footer's color can reach the edges; header and footer bring their own padding instead.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronRightIcon, CloseIcon, InfoIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled, spacing, square, touchTargetAround } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import type { IconStyle, Overrides, TextPart } from '../../theming/types';
import { CARD_RADIUS, type CardSheet } from '../Card/cardStyles';

/**
 * Capitalized entries are components, which JSX can render straight from the sheet as
 * `<styles.FooterIcon />`; the others style a part.
 */
export interface CtaCardSheet {
  container: ViewStyle;
  /**
   * Handed to `Card` as overrides of its sheet, so it names just the entries that differ.
   */
  card: Overrides<CardSheet>;
  headerContainer: ViewStyle;
  iconContainer: ViewStyle;
  icon: IconStyle;
  /**
   * Centers itself although the header aligns to the top: a short title sits level with the icon,
   * while a long one makes the row taller and leaves the icon at the top.
   */
  textContainer: ViewStyle;
  titleText: TextPart;
  subtitleText: TextPart;
  /**
   * Needs its top margin because the header row aligns its children to the top.
   */
  rightIcon: IconStyle;
  RightIcon: IconComponent;
  /**
   * Repeats the card's radius on its bottom corners, because with no card padding it touches them
   * and square corners would stick out.
   */
  footerContainer: ViewStyle;
  footerContentContainer: ViewStyle;
  footerText: TextPart;
  footerIcon: IconStyle;
  FooterIcon: IconComponent;
  /**
   * Built around the same 16 as `footerDismissIcon`, so change both sizes together.
   */
  footerDismissContainer: ViewStyle;
  footerDismissIcon: IconStyle;
  FooterDismissIcon: IconComponent;
}

export const makeCtaCardStyles = ({ ctaCard }: ComponentsColors): { ctaCard: CtaCardSheet } => ({
  ctaCard: {
    container: {},
    card: { container: { padding: 0 } },
    headerContainer: { alignItems: 'flex-start', flexDirection: 'row', padding: spacing.u20 },
    iconContainer: {
      ...round(40),
      ...centered,
      backgroundColor: ctaCard.iconBackground,
      elevation: 5,
      overflow: 'hidden',
      shadowColor: fendraColors.BLACK,
      shadowOffset: { width: 0, height: 5 },
      shadowOpacity: 0.08,
      shadowRadius: 10,
    },
    icon: { ...square(24), color: ctaCard.icon },
    textContainer: { alignSelf: 'center', flex: 1, marginHorizontal: spacing.u15, rowGap: scaled(4) },
    titleText: { color: ctaCard.titleText },
    subtitleText: { color: ctaCard.subtitleText },
    rightIcon: { ...square(20), color: ctaCard.rightIcon, marginTop: spacing.u10 },
    RightIcon: ChevronRightIcon,
    footerContainer: {
      backgroundColor: ctaCard.footerBackground,
      borderBottomLeftRadius: CARD_RADIUS,
      borderBottomRightRadius: CARD_RADIUS,
      justifyContent: 'center',
      minHeight: scaled(42),
      paddingHorizontal: spacing.u15,
    },
    footerContentContainer: { alignItems: 'center', flexDirection: 'row', paddingVertical: scaled(9) },
    footerText: { color: ctaCard.footerText, flex: 1 },
    footerIcon: { ...square(18), color: ctaCard.footerForeground, marginRight: scaled(7) },
    FooterIcon: InfoIcon,
    footerDismissContainer: { ...touchTargetAround(16), marginLeft: scaled(18) },
    footerDismissIcon: { ...square(16), color: ctaCard.footerForeground },
    FooterDismissIcon: CloseIcon,
  },
});
