/*
 * Builds the style sheet of the validation list from three theme colours, one each for rules that
 * are met, not met and not yet judged. The box and its shadow use fixed palette colours instead.
 * Icons and texts of the same state share one colour.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { BulletIcon, FailIcon, SuccessIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import type { IconStyle, TextPart } from '../../theming/types';

export interface ValidationDropdownSheet {
  container: ViewStyle;
  itemContainer: ViewStyle;
  icon: IconStyle;
  /**
   * Laid over `icon`, so it must come later in the style array. It is a smaller mark with a wider
   * margin: 7 + 19 makes 26, as does 16 plus a margin of 10, which keeps the messages in line when
   * the icons change.
   */
  inputEmptyIcon: IconStyle;
  validIcon: IconStyle;
  invalidIcon: IconStyle;
  text: TextPart;
  /**
   * Used for the bullet as well as the text, because `inputEmptyIcon` has no colour of its own.
   */
  inputEmpty: TextPart;
  valid: TextPart;
  invalid: TextPart;
  BulletIcon: IconComponent;
  OkayIcon: IconComponent;
  CancelIcon: IconComponent;
}

export const makeValidationDropdownStyles = ({
  validationDropdown: { inputEmpty, invalid, valid },
}: ComponentsColors): { validationDropdown: ValidationDropdownSheet } => ({
  validationDropdown: {
    container: {
      backgroundColor: fendraColors.WHITE,
      borderColor: fendraColors.GRAY_E4E4E4,
      borderRadius: spacing.u10,
      borderTopWidth: 0,
      borderWidth: 1,
      elevation: scaled(5),
      marginTop: spacing.u5,
      padding: spacing.u10,
      shadowColor: fendraColors.BLACK,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.15,
      shadowRadius: 2,
    },
    itemContainer: { flexDirection: 'row', marginVertical: scaled(3) },
    icon: { ...square(16), marginRight: spacing.u10 },
    inputEmptyIcon: { ...square(7), marginRight: scaled(19), marginTop: spacing.u5 },
    validIcon: { color: valid },
    invalidIcon: { color: invalid },
    text: { flexShrink: 1 },
    inputEmpty: { color: inputEmpty },
    valid: { color: valid },
    invalid: { color: invalid },
    BulletIcon,
    OkayIcon: SuccessIcon,
    CancelIcon: FailIcon,
  },
});
