/*
 * Styles the radio button's row, its circle and the label in both arrangements, with the colours
 * taken from the scheme.
 */
import { system } from '@platform/system';

import type { ColorScheme } from '../theming/colors';
import { centered, circle } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

/**
 * The dot of 16 in the ring of 24 leaves a band of the unselected ground between dot and border.
 * selectedOuterStyles is laid over radioButtonShape and changes the border's colour alone.
 * showBottomBorder also holds the space-between that pushes label and circle to opposite ends, so
 * the ruled row depends on it for more than its line.
 */
export const defaultStyles = ({
  horizontalSeparators,
  radioButton,
}: ColorScheme): Views<
  'radioButtonFiller' | 'radioButtonShape' | 'rootContainer' | 'selectedOuterStyles' | 'showBottomBorder'
> &
  Texts<'buttonLabel' | 'label'> => ({
  buttonLabel: { paddingLeft: 10, paddingRight: 20 },
  label: { paddingRight: 10, paddingVertical: 8 },
  radioButtonFiller: { ...circle(16), backgroundColor: radioButton.backgroundSelected },
  radioButtonShape: {
    ...centered,
    ...circle(24),
    backgroundColor: radioButton.backgroundUnselected,
    borderColor: radioButton.borderUnselected,
    borderWidth: system.select({ android: 2, ios: 2.2 }),
  },
  // With large text the row grows.
  rootContainer: { alignItems: 'center', flexDirection: 'row', minHeight: 50 },
  selectedOuterStyles: { borderColor: radioButton.borderSelected },
  showBottomBorder: {
    borderBottomColor: horizontalSeparators,
    borderBottomWidth: 1,
    justifyContent: 'space-between',
  },
});
