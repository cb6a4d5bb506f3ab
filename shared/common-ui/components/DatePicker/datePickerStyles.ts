import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

export const dayStates = ['today', 'disabled', 'selected'] as const;

export type DatePickerSheet = Layered<
  Record<'arrowButton' | 'button' | 'container' | 'day' | 'dayCircle' | 'header' | 'week', ViewStyle> &
    Record<'dayName' | 'dayText' | 'monthText', TextPart> & { arrow: IconStyle },
  (typeof dayStates)[number]
>;

export const makeDatePickerStyles = ({
  textSelect: colors,
  textInput,
}: ComponentsColors): { datePicker: DatePickerSheet } => ({
  datePicker: {
    arrow: { ...square(24), color: colors.label.text },
    arrowButton: { ...centered, height: MIN_TOUCH_TARGET, width: MIN_TOUCH_TARGET },
    button: { marginTop: spacing.u15 },
    container: {},
    day: { ...centered, alignSelf: 'stretch', minHeight: MIN_TOUCH_TARGET },
    dayCircle: {
      ...centered,
      borderColor: 'transparent',
      borderRadius: scaled(19),
      borderWidth: 1,
      height: scaled(38),
      maxWidth: '100%',
      width: scaled(38),
    },
    dayName: {
      color: textInput.base.placeholderText,
      flex: 1,
      maxFontSizeMultiplier: 1.3,
      numberOfLines: 1,
      paddingVertical: spacing.u5,
      textAlign: 'center',
    },
    dayText: { maxFontSizeMultiplier: 1.5 },
    header: { alignItems: 'center', flexDirection: 'row' },
    monthText: { flex: 1, textAlign: 'center' },
    week: { flexDirection: 'row' },
    disabled: { dayText: { color: colors.disabledLabel.text } },
    selected: {
      dayCircle: { backgroundColor: colors.selectedItem.background },
      dayText: { color: colors.selectedLabel.text, fontWeight: '600' },
    },
    today: { dayCircle: { borderColor: colors.item.border } },
  },
});
