/*
 * Builds the selector's sheet, in which the wrapping parts are laid over the normal ones for large
 * text and the selected parts over an item and its label.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';

type SelectorSheet = Record<'container' | 'item' | 'selectedItem' | 'wrappingContainer' | 'wrappingItem', ViewStyle> &
  Record<'label' | 'selectedLabel', TextPart>;

/**
 * The gaps of 1 let what lies behind show as dividers, and the hidden overflow clips the outer
 * items to the rounded ends. flex 1 gives the items equal widths from a basis of zero, which would
 * never wrap, so wrappingItem sets the basis back to the content's width.
 */
export const makeSelectorStyles = ({ selector }: ComponentsColors): { selector: SelectorSheet } => ({
  selector: {
    container: {
      borderRadius: MIN_TOUCH_TARGET / 2,
      columnGap: 1,
      flexDirection: 'row',
      marginBottom: spacing.u30,
      overflow: 'hidden',
    },
    item: {
      ...centered,
      backgroundColor: selector.item.background,
      flex: 1,
      minHeight: MIN_TOUCH_TARGET,
      padding: spacing.u5,
    },
    label: { color: selector.label.text, marginBottom: 0, textAlign: 'center' },
    selectedItem: { backgroundColor: selector.selectedItem.background },
    selectedLabel: { color: selector.selectedLabel.text },
    wrappingContainer: { flexWrap: 'wrap', rowGap: 1 },
    wrappingItem: { flexBasis: 'auto', paddingHorizontal: spacing.u10 },
  },
});
