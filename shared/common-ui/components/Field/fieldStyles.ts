/*
 * Builds the field's style sheet from the theme colours: a set of base parts, then one partial
 * layer for each variant. `Field` passes the same variant list to `applyLayers` together with
 * flags of the same names, so a variant has to be named alike in the list, the sheet and those
 * flags.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, Overrides, TextPart } from '../../theming/types';
import { typography } from '../../theming/typography';
import type { FieldErrorSheet } from '../FieldError/fieldErrorStyles';
import type { ValidationDropdownSheet } from '../ValidationDropdown/validationDropdownStyles';

export const fieldVariants = ['checkbox', 'checkboxGroup', 'reverse', 'inverted', 'disabled'] as const;

export type FieldSheet = Layered<
  {
    container: ViewStyle;
    innerContainer?: ViewStyle;
    pressableLabelContainer?: ViewStyle;
    labelContainer: ViewStyle;
    label: TextPart;
    accessoryIcon: IconStyle;
    accessoryEndContainer: ViewStyle;
    fieldError: Overrides<FieldErrorSheet>;
    validationDropdown: Overrides<ValidationDropdownSheet>;
  },
  (typeof fieldVariants)[number]
>;

/**
 * Shared by the single check box and the group, where label and box stand in one row. `as const`
 * keeps values such as 'row' as literals, since a plain string would not fit the style types.
 */
const labelBesideBox = {
  innerContainer: { alignItems: 'center', flexDirection: 'row' },
  labelContainer: { flex: 1, marginRight: spacing.u10 },
  pressableLabelContainer: {
    flex: 1,
    justifyContent: 'center',
    minHeight: MIN_TOUCH_TARGET,
    paddingVertical: spacing.u5,
  },
  label: typography.body,
} as const;

/**
 * Spreading is shallow, so `checkboxGroup` has to spread the shared `innerContainer` again, or its
 * own would drop the row direction. `reverse` moves the gap to the other side by setting
 * `marginRight` back to 0. `inverted` sets just the colour of the bottom border, whose width comes
 * from `checkboxGroup`.
 */
export const makeFieldStyles = ({ field: { base, inverted } }: ComponentsColors): { field: FieldSheet } => ({
  field: {
    container: { marginBottom: spacing.u20 },
    pressableLabelContainer: { flexShrink: 1 },
    labelContainer: { alignItems: 'center', flexDirection: 'row' },
    label: { color: base.label },
    accessoryIcon: { ...square(20), color: base.accessoryIcon },
    accessoryEndContainer: { marginLeft: spacing.u10 },
    fieldError: { container: { flexDirection: 'row' }, label: { flexShrink: 1 } },
    validationDropdown: {},
    checkbox: labelBesideBox,
    checkboxGroup: {
      ...labelBesideBox,
      container: { marginBottom: 0 },
      innerContainer: {
        ...labelBesideBox.innerContainer,
        borderBottomColor: base.checkboxGroup.borderColor,
        borderBottomWidth: 1,
        minHeight: scaled(50),
      },
    },
    reverse: {
      innerContainer: { flexDirection: 'row-reverse' },
      labelContainer: { marginLeft: spacing.u10, marginRight: 0 },
    },
    inverted: {
      innerContainer: { borderBottomColor: inverted.checkboxGroup.borderColor },
      label: { color: inverted.label },
    },
    disabled: { label: { opacity: 0.5 } },
  },
});
