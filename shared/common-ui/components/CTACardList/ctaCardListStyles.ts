/*
 * Builds the `ctaCardList` sheet from the theme's colors. Besides the heading's parts it carries
 * overrides for two nested components, `Card` and `NavigationLink`, which the list passes down to
 * restyle them without touching their own sheets.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Overrides, TextPart } from '../../theming/types';
import { typography } from '../../theming/typography';
import type { CardSheet } from '../Card/cardStyles';
import type { NavigationLinkSheet } from '../NavigationLink/navigationLinkStyles';

/**
 * `container` is empty by default and exists as a place for overrides.
 */
interface CtaCardListSheet {
  container: ViewStyle;
  card: Overrides<CardSheet>;
  headerContainer: ViewStyle;
  iconContainer: ViewStyle;
  icon: IconStyle;
  textContainer: ViewStyle;
  titleText: TextPart;
  subtitleText: TextPart;
  /**
   * Applied to every row alike, on top of the link's own sheet.
   */
  item: Overrides<NavigationLinkSheet>;
}

/**
 * The card's general padding is cleared and just the sides are padded, since heading and rows
 * bring their vertical space. The divider, though named `borderBottom`, is pinned to the top of
 * its row, so a line parts the heading from the first row. `left: 0` under `withIcon` starts the
 * line at the row's edge for rows with an icon too.
 */
export const makeCtaCardListStyles = ({ ctaCardList: list }: ComponentsColors): { ctaCardList: CtaCardListSheet } => ({
  ctaCardList: {
    container: {},
    card: { container: { backgroundColor: list.contentBackground, padding: 0, paddingHorizontal: spacing.u20 } },
    headerContainer: {
      alignItems: 'center',
      columnGap: spacing.u15,
      flexDirection: 'row',
      paddingVertical: spacing.u15,
    },
    iconContainer: { ...round(40), ...centered, backgroundColor: list.iconBackground },
    icon: { ...square(24), color: list.icon },
    textContainer: { flex: 1, rowGap: scaled(4) },
    titleText: { color: list.titleText },
    subtitleText: { color: list.subtitleText },
    item: {
      icon: { color: list.itemLeftIcon },
      labelText: { ...typography.body, color: list.itemText },
      linkIcon: { color: list.itemRightIcon },
      borderBottom: { borderBottomColor: list.divider, borderBottomWidth: 1, bottom: undefined, top: 0 },
      withIcon: { borderBottom: { left: 0 } },
    },
  },
});
