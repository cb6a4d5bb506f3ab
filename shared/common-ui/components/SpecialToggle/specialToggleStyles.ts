/*
 * Builds the styles of a toggle row and of a group of such rows from the theme's colors. The base
 * parts hold size and layout, while the layers named after a state or a variant hold what changes
 * on top of them: colors, opacity, a shadow. Both factories depend only on their argument and the
 * shared metrics, so another set of colors needs just another call.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';

/**
 * The names are also the keys of the layers in the sheet below, so a new one here can be given
 * styles there.
 */
export const specialToggleStates = ['disabled', 'selected', 'unselected'] as const;
export const specialToggleVariants = ['radio', 'withShadow'] as const;

type SpecialToggleSheet = Layered<
  { checkMark: IconStyle; circle: ViewStyle; container: ViewStyle; label: TextPart },
  (typeof specialToggleStates | typeof specialToggleVariants)[number]
>;

interface SpecialToggleGroupSheet {
  container: ViewStyle;
  itemWrapper: ViewStyle;
  specialToggle: Overrides<SpecialToggleSheet>;
}

/**
 * Colors for one state. The type is taken from `unselected`, so the colors of `selected` must
 * offer the same fields; its check mark color is read separately.
 */
const paint = (colors: ComponentsColors['specialToggle']['unselected']) => ({
  circle: { backgroundColor: colors.circleBackground, borderColor: colors.circleBorder },
  container: { backgroundColor: colors.background },
  label: { color: colors.label },
});

/**
 * The undefined `marginBottom` of the label is a key that is set: spread over another style, as
 * Text does with its `styles`, it removes that style's margin, which leaving the key out would not
 * do. The radius of 21 in `radio` is half of the circle's 42.
 */
export const makeSpecialToggleStyles = ({
  specialToggle: { disabled, selected, shadow, unselected },
}: ComponentsColors): { specialToggle: SpecialToggleSheet } => ({
  specialToggle: {
    checkMark: { ...square(24), color: selected.checkMark },
    circle: { ...round(42), ...centered, borderWidth: 2, marginRight: spacing.u10 },
    container: {
      alignItems: 'center',
      borderRadius: spacing.u30,
      flexDirection: 'row',
      marginBottom: spacing.u10,
      padding: spacing.u10,
    },
    label: { flexShrink: 1, marginBottom: undefined },
    disabled: { container: { opacity: disabled.opacity } },
    selected: paint(selected),
    unselected: paint(unselected),
    radio: { checkMark: { backgroundColor: selected.checkMark, borderRadius: scaled(21) } },
    withShadow: { container: { boxShadow: `0 8px 10px ${shadow}` } },
  },
});

/**
 * The empty `specialToggle` means that a group changes nothing in its toggles by default.
 */
export const makeSpecialToggleGroupStyles = ({
  specialToggleGroup,
}: ComponentsColors): { specialToggleGroup: SpecialToggleGroupSheet } => ({
  specialToggleGroup: {
    container: { marginBottom: spacing.u5 },
    itemWrapper: { borderBottomColor: specialToggleGroup.border, borderBottomWidth: 1, marginBottom: spacing.u10 },
    specialToggle: {},
  },
});
