/*
 * Lays the time picker's wheels side by side in the middle and adjusts the wheel's own sheet for
 * them: equal shares of the width up to a limit, and a themed border around the selected entry.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled } from '../../theming/metrics';
import type { Overrides } from '../../theming/types';
import type { WheelPickerSheet } from '../WheelPicker/wheelPickerStyles';

interface TimePickerSheet {
  container: ViewStyle;
  wheelPicker: Overrides<WheelPickerSheet>;
}

export const makeTimePickerStyles = ({ timePicker }: ComponentsColors): { timePicker: TimePickerSheet } => ({
  timePicker: {
    container: { flexDirection: 'row', justifyContent: 'center' },
    wheelPicker: {
      container: { flex: 1, maxWidth: scaled(90) },
      overlaySelected: { borderColor: timePicker.overlaySelected.border },
    },
  },
});
