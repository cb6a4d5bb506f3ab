/*
 * Builds the navigation row's sheet from the theme's colors: base styles for the parts, the two
 * trailing icon components, and partial layers keyed by variant name. The variant list types those
 * layers and is also what the row passes on when it resolves them, so the names have to agree in
 * both places. The `inverted` layer changes colors only, which leaves sizes and placement to the
 * base.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronRightIcon, ExternalLinkIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { CircleSheet } from '../Circle/circleStyles';

/**
 * `withLink` and `inverted` both set the icon's color, so a row with both flags depends on which
 * of the two layers wins.
 */
export const navigationLinkVariants = ['withIcon', 'multiline', 'withLink', 'inverted'] as const;

export type NavigationLinkSheet = Layered<
  {
    container: ViewStyle;
    icon: IconStyle;
    labelsContainer: ViewStyle;
    labelText: TextPart;
    subtitleText: TextPart;
    linkText: TextPart;
    /**
     * Overrides for the nested circle's own sheet rather than a plain view style, hence the
     * `container` level in the values.
     */
    actionIconCircle: Overrides<CircleSheet>;
    actionIcon: IconStyle;
    linkIcon: IconStyle;
    /**
     * Used after `linkIcon` in the same style array, so its size of 18 replaces the 20 while the
     * color still comes from `linkIcon`.
     */
    linkIconExternal: IconStyle;
    /**
     * Placed absolutely along the bottom edge, so it takes no room in the flex row. With an icon
     * its left end moves in by 36, which is the icon's 24 plus the column gap of 12, and the line
     * starts where the labels do.
     */
    borderBottom: ViewStyle;
    LinkIcon: IconComponent;
    ExternalLinkIcon: IconComponent;
  },
  (typeof navigationLinkVariants)[number]
>;

/**
 * Fill and border get the same color, so the border does not stand out as a ring.
 */
const circle = (color: string) => ({ container: { backgroundColor: color, borderColor: color } });

export const makeNavigationLinkStyles = ({
  navigationLink: { base, inverted },
}: ComponentsColors): { navigationLink: NavigationLinkSheet } => ({
  navigationLink: {
    container: {
      alignItems: 'center',
      columnGap: scaled(12),
      flexDirection: 'row',
      minHeight: scaled(56),
      paddingVertical: scaled(12),
    },
    icon: { ...square(24), color: base.iconFill },
    labelsContainer: { flex: 1, rowGap: scaled(4) },
    labelText: { color: base.labelText },
    subtitleText: { color: base.subtitleText },
    linkText: { color: base.linkText, marginTop: scaled(4) },
    actionIconCircle: circle(base.actionIconCircle),
    actionIcon: { ...square(14), color: base.actionIconFill },
    linkIcon: { ...square(20), color: base.linkIconFill },
    linkIconExternal: square(18),
    borderBottom: {
      borderBottomColor: base.borderColor,
      borderBottomWidth: StyleSheet.hairlineWidth,
      bottom: 0,
      left: 0,
      position: 'absolute',
      right: 0,
    },
    LinkIcon: ChevronRightIcon,
    ExternalLinkIcon,
    withIcon: { borderBottom: { left: scaled(36) } },
    multiline: { container: { paddingVertical: spacing.u15 } },
    withLink: { icon: { alignSelf: 'flex-start', color: base.withLinkIconFill } },
    inverted: {
      icon: { color: inverted.iconFill },
      labelText: { color: inverted.labelText },
      subtitleText: { color: inverted.subtitleText },
      linkText: { color: inverted.linkText },
      actionIconCircle: circle(inverted.actionIconCircle),
      actionIcon: { color: inverted.actionIconFill },
      linkIcon: { color: inverted.linkIconFill },
      borderBottom: { borderBottomColor: inverted.borderBottom },
    },
  },
});
