/*
 * Turns the theme colors into the styles of the choice grid. Each row draws the outer frame and
 * each cell draws only the divider on its right, so neighbors never show a double line.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

/**
 * View parts and text parts are typed apart, so a text property cannot end up on a cell.
 */
type TextSelectSheet = Record<
  'container' | 'disabledItem' | 'item' | 'itemLast' | 'row' | 'rowMarginBottom' | 'selectedItem',
  ViewStyle
> &
  Record<'disabledLabel' | 'label' | 'selectedLabel', TextPart>;

/**
 * `itemLast` drops the divider where the row's own border already closes the frame. `overflow:
 * 'hidden'` clips the square cell backgrounds to the row's rounded corners, and `flex: 1` shares
 * the row's width equally among its cells.
 */
export const makeTextSelectStyles = ({ textSelect: colors }: ComponentsColors): { textSelect: TextSelectSheet } => ({
  textSelect: {
    container: { flexDirection: 'column' },
    disabledItem: { backgroundColor: colors.disabledItem.background, opacity: 0.5 },
    disabledLabel: { color: colors.disabledLabel.text },
    item: {
      ...centered,
      backgroundColor: colors.item.background,
      borderRightColor: colors.item.border,
      borderRightWidth: 1,
      flex: 1,
      minHeight: MIN_TOUCH_TARGET,
    },
    itemLast: { borderRightWidth: 0 },
    label: { color: colors.label.text, marginBottom: 0, textAlign: 'center' },
    row: {
      borderColor: colors.item.border,
      borderRadius: scaled(8),
      borderWidth: 1,
      flexDirection: 'row',
      overflow: 'hidden',
    },
    rowMarginBottom: { marginBottom: spacing.u15 },
    selectedItem: { backgroundColor: colors.selectedItem.background },
    selectedLabel: { color: colors.selectedLabel.text },
  },
});
