/*
 * Holds the card's base look and its two layers, including override sheets for the Card and
 * NotificationBadge nested within it. Colors come from the theme's listItemCard group.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronRightIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { CardSheet } from '../Card/cardStyles';
import type { NotificationBadgeSheet } from '../NotificationBadge/notificationBadgeStyles';

/**
 * Each name here has a layer of the same name in the sheet and a param in ListItemCard; a new one
 * needs all three.
 */
export const listItemCardStates = ['disabled'] as const;
export const listItemCardVariants = ['inverted'] as const;

type ListItemCardSheet = Layered<
  {
    LinkIcon: IconComponent;
    card: Overrides<CardSheet>;
    container: ViewStyle;
    contentContainer: ViewStyle;
    descriptionText: TextPart;
    labelText: TextPart;
    linkIcon: IconStyle;
    linkIconContainer: ViewStyle;
    notificationBadge: Overrides<NotificationBadgeSheet>;
  },
  (typeof listItemCardStates | typeof listItemCardVariants)[number]
>;

/**
 * The outer container carries the space below the card, so the inner card's own margin is set to 0
 * to avoid adding to it. Elevation and shadowOpacity are both cleared because Android draws its
 * shadow from the first and iOS from the second. The text column's flex of 1 pushes the badge and
 * icon to the end of the row. The disabled opacity sits on the outer container and so fades
 * everything inside.
 */
export const makeListItemCardStyles = ({
  listItemCard: colors,
}: ComponentsColors): { listItemCard: ListItemCardSheet } => ({
  listItemCard: {
    LinkIcon: ChevronRightIcon,
    card: {
      container: {
        alignItems: 'center',
        backgroundColor: colors.background,
        elevation: 0,
        shadowOpacity: 0,
        flexDirection: 'row',
        marginBottom: 0,
        minHeight: scaled(50),
      },
    },
    container: { marginBottom: spacing.u15 },
    contentContainer: { flex: 1 },
    descriptionText: { color: colors.description, marginTop: scaled(4) },
    labelText: { color: colors.text, marginBottom: 0 },
    linkIcon: { ...square(20), color: colors.icon },
    linkIconContainer: { marginLeft: spacing.u5 },
    notificationBadge: { container: { alignSelf: 'center', marginHorizontal: scaled(8) } },
    disabled: { container: { opacity: 0.7 } },
    inverted: { labelText: { color: colors.inverted.text } },
  },
});
