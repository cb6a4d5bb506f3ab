/*
 * Builds the default check box styles from the colours of a scheme.
 */
import type { ColorScheme } from '../theming/colors';
import { centered, square } from '../theming/shapes';
import type { Texts, Views } from '../theming/types';

export function defaultStyles({
  checkBox,
}: ColorScheme): Views<'iconContainerChecked' | 'iconContainerUnchecked' | 'rootContainer'> & Texts<'label'> {
  // Spread into both states, so the box keeps one size and border width and the row does not shift
  // when the state flips.
  const box = { ...centered, ...square(24), borderWidth: 2 };
  return {
    iconContainerChecked: {
      ...box,
      backgroundColor: checkBox.backgroundSelected,
      borderColor: checkBox.borderSelected,
    },
    iconContainerUnchecked: {
      ...box,
      backgroundColor: checkBox.backgroundUnselected,
      borderColor: checkBox.borderUnselected,
    },
    label: { paddingLeft: 10 },
    rootContainer: { alignItems: 'center', flexDirection: 'row', minHeight: 44 },
  };
}
