/*
 * Defines the link's base look and one partial layer for each flag that Link passes on. A layer
 * names just the parts it changes: inverted, for instance, holds two colors and no sizes.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import type { ComponentsColors } from '../../theming/componentsColors';
import { MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';
import type { TextPreset } from '../Text/textPresets';

/**
 * These names must match both the layer keys in the sheet and the params that Link passes.
 */
export const linkVariants = ['iconEnd', 'small', 'large', 'inverted'] as const;
export const linkStates = ['disabled'] as const;

/**
 * `Icon` is optional and unset in the default sheet; a theme that sets it gives an icon to links
 * that bring none.
 */
export type LinkSheet = Layered<
  { container: ViewStyle; icon: IconStyle; label: TextPart; textPreset: TextPreset; Icon?: IconComponent },
  (typeof linkVariants | typeof linkStates)[number]
>;

/**
 * The column gap separates icon and label whichever comes first, so neither needs a margin of its
 * own. The label may shrink within the row's full width, which lets long text wrap beside the
 * icon. Icon squares go from 20 in the base to 16 for iconEnd and small, and 22 for large.
 */
export const makeLinkStyles = ({ link }: ComponentsColors): { link: LinkSheet } => ({
  link: {
    container: {
      alignItems: 'center',
      columnGap: scaled(6),
      flexDirection: 'row',
      maxWidth: '100%',
      minHeight: MIN_TOUCH_TARGET,
      minWidth: MIN_TOUCH_TARGET,
    },
    icon: { ...square(20), color: link.icon },
    label: { color: link.baseLabel, flexShrink: 1 },
    textPreset: 'h5',
    iconEnd: { icon: { ...square(16), color: link.iconEnd } },
    small: { icon: square(16), label: { fontWeight: '600' }, textPreset: 'bodySmall' },
    large: {
      container: { columnGap: spacing.u10 },
      icon: { ...square(22), color: link.largeIcon },
      label: { color: link.largeLabel },
      textPreset: 'h4',
    },
    inverted: { icon: { color: link.inverted.icon }, label: { color: link.inverted.label } },
    disabled: { container: { opacity: 0.5 } },
  },
});
