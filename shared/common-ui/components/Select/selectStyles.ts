/*
 * Builds the select's sheet: styles of its own for the field row and the drawer's header, and
 * overrides for the drawer, text input and wheel it is made of. The nested overrides are passed
 * down to those components, so a change to one of their sheets can show here too.
 */
import type { ColorValue, ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing } from '../../theming/metrics';
import type { Overrides, TextPart } from '../../theming/types';
import type { DrawerSheet } from '../Drawer/drawerStyles';
import type { InputSheet } from '../Input/textInputStyles';
import type { WheelPickerSheet } from '../WheelPicker/wheelPickerStyles';

export interface SelectSheet {
  container: ViewStyle;
  /**
   * Hides the drawer's handle and removes its side padding, so the wheel spans the full width; the
   * header row brings its own padding.
   */
  drawer: Overrides<DrawerSheet>;
  field: ViewStyle;
  /** The field is drawn with the text input's sheet. */
  input: Overrides<InputSheet>;
  /**
   * Kept apart from the input's overrides because the field picks between them while drawing; the
   * normal fill goes in as the accessory icon's color.
   */
  inputIcon: Record<'fillDisabled' | 'fillError', ColorValue>;
  modalButtonDone: ViewStyle;
  modalButtonDoneText: TextPart;
  modalHeaderContainer: ViewStyle;
  modalHeaderText: TextPart;
  wheelPicker: Overrides<WheelPickerSheet>;
}

/**
 * One constant feeds both the wheel's rows and its height, so they have to change together.
 */
const ROW_HEIGHT = scaled(MIN_TOUCH_TARGET);

/**
 * The wheel shows seven rows. Its height is rounded down to a whole number: rows of 44.5 would
 * make 311.5, which becomes 311.
 */
export const makeSelectStyles = ({ select }: ComponentsColors): { select: SelectSheet } => ({
  select: {
    container: {},
    drawer: {
      drawerContainer: {
        container: { backgroundColor: select.modalContainer.background, paddingHorizontal: 0 },
        handle: { display: 'none' },
      },
    },
    field: { alignItems: 'center', columnGap: spacing.u10, flexDirection: 'row' },
    input: { accessoryIcon: { color: select.inputIcon.fill } },
    inputIcon: { fillDisabled: select.inputIcon.fillDisabled, fillError: select.inputIcon.fillError },
    modalButtonDone: {
      ...centered,
      backgroundColor: select.modalContainer.background,
      borderRadius: MIN_TOUCH_TARGET / 2,
      minHeight: MIN_TOUCH_TARGET,
      paddingHorizontal: spacing.u20,
    },
    modalButtonDoneText: { color: select.modalButtonDoneText.text },
    modalHeaderContainer: {
      alignItems: 'center',
      backgroundColor: select.modalHeaderContainer.background,
      columnGap: spacing.u10,
      flexDirection: 'row',
      justifyContent: 'flex-end',
      paddingHorizontal: spacing.u20,
      paddingVertical: spacing.u10,
    },
    modalHeaderText: { color: select.modalHeaderText.text, flex: 1 },
    wheelPicker: {
      ITEM_HEIGHT: ROW_HEIGHT,
      container: { height: Math.floor(7 * ROW_HEIGHT) },
      overlaySelected: { borderColor: select.wheelPicker.overlaySelected.border },
    },
  },
});
