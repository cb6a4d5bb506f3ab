/*
 * Defines the styles of the action items card and of the items in it. The builder splits the
 * palette into the item's colors and the card's own, and returns one sheet in which `actionItem`
 * is nested. ActionItemsCard uses the outer parts and hands the nested sheet to each ActionItem,
 * while the card and badge entries are overrides for those shared components.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { BellIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, round, scaled, spacing, square, touchTargetAround } from '../../theming/metrics';
import type { IconStyle, Overrides, TextPart } from '../../theming/types';
import type { CardSheet } from '../Card/cardStyles';
import type { NotificationBadgeSheet } from '../NotificationBadge/notificationBadgeStyles';

/**
 * Given to ActionItem as a prop, so an item looks up no sheet of its own.
 */
export interface ActionItemSheet {
  container: ViewStyle;
  /**
   * Has a width but no height: the container's `stretch` makes it as tall as the item's content.
   */
  bar: ViewStyle;
  contentContainer: ViewStyle;
  textContainer: ViewStyle;
  text: TextPart;
  /**
   * Built from the same 16 as `dismissIcon`, so the two have to change together.
   */
  dismissButton: ViewStyle;
  dismissIcon: IconStyle;
}

interface ActionItemsCardSheet {
  container: ViewStyle;
  card: Overrides<CardSheet>;
  headerContainer: ViewStyle;
  headerIconContainer: ViewStyle;
  headerIcon: IconStyle;
  /**
   * A component drawn as a tag by the card, which lets the sheet decide the icon.
   */
  HeaderIcon: IconComponent;
  headerTextContainer: ViewStyle;
  titleText: TextPart;
  noItemsText: TextPart;
  viewAllContainer: ViewStyle;
  viewAllText: TextPart;
  notificationBadge: Overrides<NotificationBadgeSheet>;
  actionItemsContainer: ViewStyle;
  actionItem: ActionItemSheet;
}

/**
 * Without `as const` the values would widen to string and no longer fit ViewStyle where this is
 * spread.
 */
const row = { alignItems: 'center', flexDirection: 'row' } as const;

/**
 * Items have a side margin of 3.5, which makes a gap of 7 between neighbours, and the list's
 * margin of -3.5 takes the outer ones away so that the items line up with the header. A `minWidth`
 * of 35% puts two items on a row, since 2 × 35 = 70 fits and 3 × 35 = 105 does not; `flex: 1` lets
 * them fill it, so a last item left alone takes the full width.
 */
export const makeActionItemsCardStyles = ({
  actionItemsCard: { actionItem, ...card },
}: ComponentsColors): { actionItemsCard: ActionItemsCardSheet } => ({
  actionItemsCard: {
    container: {},
    card: { container: { padding: scaled(14) } },
    headerContainer: row,
    headerIconContainer: { ...round(40), ...centered, backgroundColor: card.iconBackground, marginRight: scaled(8) },
    headerIcon: { ...square(22), color: card.icon },
    HeaderIcon: BellIcon,
    headerTextContainer: { flex: 1 },
    titleText: { accessibilityRole: 'header', color: card.titleText },
    noItemsText: { color: card.noActionItemsText },
    viewAllContainer: { ...row, minHeight: MIN_TOUCH_TARGET },
    viewAllText: { color: card.viewAllText },
    notificationBadge: {
      container: { alignSelf: 'center', backgroundColor: card.notificationBackground, marginLeft: scaled(8) },
      text: { color: card.notificationText },
    },
    actionItemsContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      marginHorizontal: scaled(-3.5),
      marginTop: scaled(8),
    },
    actionItem: {
      container: {
        alignItems: 'stretch',
        flex: 1,
        flexDirection: 'row',
        marginHorizontal: scaled(3.5),
        marginTop: scaled(6),
        minWidth: '35%',
      },
      bar: { backgroundColor: actionItem.border, borderRadius: 4, marginRight: 4, width: 4 },
      contentContainer: {
        ...row,
        backgroundColor: actionItem.background,
        borderRadius: 4,
        flex: 1,
        paddingHorizontal: spacing.u10,
      },
      textContainer: {
        flex: 1,
        justifyContent: 'center',
        minHeight: scaled(MIN_TOUCH_TARGET),
        paddingVertical: scaled(7),
      },
      text: { color: actionItem.text },
      dismissButton: { ...touchTargetAround(16), marginLeft: 0 },
      dismissIcon: { ...square(16), color: actionItem.dismissIcon },
    },
  },
});
