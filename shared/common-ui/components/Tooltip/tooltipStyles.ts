/*
 * Styles the tooltip's icon, its label and the text in its drawer. The sheet also carries the icon
 * component itself, so a theme override can swap the drawing. The variants shrink the icon to suit
 * the text size or close the gap that a missing icon would leave.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { InfoIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

/**
 * `Tooltip` passes a parameter of the same name for each of these to turn the layer on.
 */
export const tooltipVariants = ['body', 'bodySmall', 'noIcon'] as const;

type TooltipSheet = Layered<
  {
    Icon: IconComponent;
    accessoryStart: IconStyle;
    bodyText: TextPart;
    childrenContainer: ViewStyle;
    container: ViewStyle;
    icon: IconStyle;
    label: TextPart;
    touchableContainer: ViewStyle;
  },
  (typeof tooltipVariants)[number]
>;

// The touch area reaches beyond the icon without pushing the text around it apart.
const OVERHANG = (MIN_TOUCH_TARGET - scaled(18)) / 2;

/**
 * The padding of `touchableContainer` enlarges the pressable area and the equal negative margin
 * takes that space back from the layout. With a minimum target of 44 and an icon of 18, for
 * example, `OVERHANG` would be (44 - 18) / 2 = 13 on each side. Change the padding and the margin
 * together, or the neighbors will shift.
 */
export const makeTooltipStyles = ({ tooltip }: ComponentsColors): { tooltip: TooltipSheet } => ({
  tooltip: {
    Icon: InfoIcon,
    accessoryStart: { ...square(18), color: tooltip.accessoryIcon, marginRight: spacing.u5 },
    bodyText: { color: tooltip.bodyText, minHeight: scaled(120) },
    childrenContainer: { flexShrink: 1, marginRight: scaled(6) },
    container: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
    icon: { ...square(18), color: tooltip.icon },
    label: { color: tooltip.label, flexShrink: 1, marginBottom: 0, marginRight: scaled(6) },
    touchableContainer: {
      ...centered,
      flexDirection: 'row',
      flexShrink: 1,
      margin: -OVERHANG,
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
      padding: OVERHANG,
    },
    body: { icon: square(16) },
    bodySmall: { icon: square(14) },
    noIcon: { childrenContainer: { marginRight: 0 }, label: { marginRight: 0 } },
  },
});
