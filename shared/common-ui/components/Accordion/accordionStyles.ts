/*
 * Defines the accordion's style sheet and the names of the layers that can change it. The base
 * entries describe a closed, enabled accordion with a header row, and an entry named after a
 * variant or state holds just what differs from them. Accordion passes the same names as params to
 * applyLayers, and Link and the icons receive their parts from the result.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { ChevronDownIcon, ChevronUpIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import type { LinkSheet } from '../Link/linkStyles';

/**
 * A new name here also needs a param in Accordion and a matching entry in the sheet. `as const`
 * keeps the names as literals, from which AccordionSheet takes its layer keys.
 */
export const accordionVariants = ['fullWidth', 'singleLine', 'inverted'] as const;
export const accordionStates = ['expanded', 'disabled'] as const;

export type AccordionSheet = Layered<
  {
    container: ViewStyle;
    headerContainer: ViewStyle;
    labelsContainer: ViewStyle;
    label: TextPart;
    description: TextPart;
    accessoryIcon: IconStyle;
    icon: IconStyle;
    /**
     * A `minHeight` given here is also the height to which Accordion cuts closed content that
     * stays drawn. The base sheet sets none.
     */
    contentContainer: ViewStyle;
    /**
     * Handed to the Link that replaces the header row under `singleLine`.
     */
    link: Overrides<LinkSheet>;
    /**
     * A component and not a style, which lets the `expanded` layer swap the chevron.
     */
    Icon: IconComponent;
  },
  (typeof accordionVariants | typeof accordionStates)[number]
>;

/**
 * `fullWidth` sets side padding of its own because Accordion pulls the container out over the
 * scroll view's padding, and the text would otherwise touch the edge. In `singleLine` the
 * `paddingTop` holds despite `padding: 0`, as the more specific key wins in React Native.
 */
export const makeAccordionStyles = ({ accordion }: ComponentsColors): { accordion: AccordionSheet } => ({
  accordion: {
    container: { borderBottomWidth: 1, borderColor: accordion.container.border },
    headerContainer: {
      alignItems: 'center',
      backgroundColor: accordion.headerContainer.background,
      columnGap: scaled(12),
      flexDirection: 'row',
      minHeight: scaled(56),
      paddingVertical: scaled(12),
    },
    labelsContainer: { flex: 1, rowGap: scaled(4) },
    label: { color: accordion.label.text },
    description: { color: accordion.description },
    accessoryIcon: { ...square(24), color: accordion.icon },
    icon: { ...square(20), color: accordion.icon },
    contentContainer: {
      backgroundColor: accordion.contentContainer.background,
      borderColor: accordion.contentContainer.border,
      padding: spacing.u15,
    },
    link: { label: { color: accordion.link.baseLabel }, iconEnd: { icon: { color: accordion.link.iconEnd } } },
    Icon: ChevronDownIcon,
    fullWidth: {
      headerContainer: { paddingHorizontal: spacing.u20 },
      contentContainer: { paddingHorizontal: spacing.u20 },
    },
    singleLine: {
      container: { borderBottomWidth: 0 },
      contentContainer: { backgroundColor: accordion.singleLine.contentContainer, padding: 0, paddingTop: spacing.u5 },
    },
    inverted: {
      container: { borderColor: accordion.inverted.border },
      headerContainer: { backgroundColor: accordion.inverted.background },
      label: { color: accordion.inverted.text },
      description: { color: accordion.inverted.text },
      accessoryIcon: { color: accordion.inverted.icon },
      icon: { color: accordion.inverted.icon },
      contentContainer: { backgroundColor: accordion.inverted.background },
    },
    expanded: { Icon: ChevronUpIcon },
    disabled: { icon: { opacity: 0.4 } },
  },
});
