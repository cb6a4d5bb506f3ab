/*
 * Builds the sheet behind both chips from the chip colours. The base parts describe the filter
 * with its delete button, and the chipButton layer swaps the label and background colours for the
 * pressable one. The icon component travels in the sheet too, so it can be overridden like a
 * style.
 */
import type { ViewStyle } from 'react-native';

import type { IconComponent } from '../../icons/createIcon';
import { CloseIcon } from '../../icons/drawings';
import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, MIN_TOUCH_TARGET, round, scaled, spacing, square, touchTargetAround } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';

export type ChipSheet = Layered<
  {
    /**
     * Wraps the pressable chip only. Its vertical padding extends the pressable area to the
     * minimum, and an equal negative margin cancels the room this takes: for a minimum of 44 and a
     * height of 30, padding 7 and margin -7.
     */
    touchTarget: ViewStyle;
    container: ViewStyle;
    deleteButton: ViewStyle;
    iconContainer: ViewStyle;
    icon: IconStyle;
    label: TextPart;
    DeleteIcon: IconComponent;
  },
  'chipButton'
>;

/**
 * A minimum, since a long label may wrap; as the radius it keeps the ends fully round up to twice
 * this height.
 */
const HEIGHT = scaled(30);

export const makeChipStyles = ({ chip }: ComponentsColors): { chip: ChipSheet } => ({
  chip: {
    touchTarget: {
      alignSelf: 'flex-start',
      marginVertical: (HEIGHT - MIN_TOUCH_TARGET) / 2,
      maxWidth: '100%',
      paddingVertical: (MIN_TOUCH_TARGET - HEIGHT) / 2,
    },
    container: {
      alignItems: 'center',
      alignSelf: 'flex-start',
      backgroundColor: chip.background,
      borderRadius: HEIGHT,
      elevation: 4,
      flexDirection: 'row',
      marginBottom: spacing.u5,
      marginRight: spacing.u5,
      maxWidth: '100%',
      minHeight: HEIGHT,
      shadowColor: chip.shadow,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 1,
      shadowRadius: 5,
    },
    deleteButton: touchTargetAround(26),
    iconContainer: { ...round(22), ...centered, backgroundColor: chip.iconBackground, marginRight: scaled(4) },
    icon: square(12),
    label: { color: chip.label, flexShrink: 1, marginHorizontal: spacing.u10 },
    DeleteIcon: CloseIcon,
    chipButton: { container: { backgroundColor: chip.label }, label: { color: chip.background } },
  },
});
