/*
 * Styles the rule as a bottom border of the platform's hairline width, with a margin of 8 above
 * and below.
 */
import { StyleSheet } from 'react-native';

import type { ColorScheme } from '../theming/colors';
import type { Views } from '../theming/types';

export const defaultStyles = (colors: ColorScheme): Views<'horizontalRule'> => ({
  horizontalRule: {
    borderBottomColor: colors.horizontalSeparators,
    borderBottomWidth: StyleSheet.hairlineWidth,
    marginVertical: 8,
  },
});
