/*
 * Builds the sheet shared by `CheckBox` and `CheckMark`: a bordered box, its check icon, and the
 * layers for state and variant.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { CheckIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, scaled, square, touchTargetAround } from '../../theming/metrics';
import type { IconStyle, Layered } from '../../theming/types';

export const checkBoxVariants = ['inverted'] as const;
/**
 * Kept apart from the variants so that a variant can hold its own version of a state.
 */
export const checkBoxStates = ['checked', 'disabled'] as const;

type Parts = { touchTarget: ViewStyle; container: ViewStyle; icon: IconStyle; CheckIcon: IconComponent };

/**
 * The nesting allows `inverted.checked` beside the plain `checked`, but not the reverse,
 * `checked.inverted`.
 */
export type CheckBoxSheet = Layered<Layered<Parts, (typeof checkBoxStates)[number]>, (typeof checkBoxVariants)[number]>;

/**
 * A checked box changes just its background, taken from `inverted.checked` on dark surfaces; the
 * border keeps its color. Disabled sets nothing but the opacity, so it combines with any of the
 * other looks.
 */
export const makeCheckBoxStyles = ({
  checkbox: { base, inverted },
}: ComponentsColors): { checkbox: CheckBoxSheet } => ({
  checkbox: {
    touchTarget: touchTargetAround(24),
    container: {
      ...square(24),
      ...centered,
      backgroundColor: base.background,
      borderColor: base.border,
      borderRadius: scaled(6),
      borderWidth: 2,
    },
    icon: { ...square(16), color: base.iconFill },
    CheckIcon,
    inverted: {
      container: { backgroundColor: inverted.background, borderColor: inverted.border },
      icon: { color: inverted.iconFill },
      checked: { container: { backgroundColor: inverted.checked.background } },
    },
    checked: { container: { backgroundColor: base.checked.background } },
    disabled: { container: { opacity: 0.4 } },
  },
});
