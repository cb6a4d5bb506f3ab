/*
 * Shows a scrolling wheel of rows with a fixed band over the middle, and reports the row chosen.
 * The caller holds the value: `choose` passes a new one up, and the wheel follows the index found
 * for it on the next render. Scroll handling is left to `useWheel`, which works in multiples of
 * the row height, so the row height, the snap interval and the padding must all come from the same
 * number.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { clamp } from '@core/utils';
import { LinearGradient } from '@platform/gradient';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { useWheel } from './useWheel';

export interface WheelItem<Value> {
  disabled?: boolean;
  label: string;
  /**
   * Compared with `===`, so an object is found only if the caller passes the same reference as
   * `value`.
   */
  value: Value;
}

interface WheelPickerProps<Value> {
  accessibilityLabel?: string;
  id?: string;
  items: readonly WheelItem<Value>[];
  onValueChange: (value: Value, index: number) => void;
  styles?: StyleOverrides<'wheelPicker'>;
  testID?: string;
  value: Value;
}

/**
 * The lower fade runs from BOTTOM to TOP, which mirrors the upper one with the same list of
 * colours.
 */
const TOP = { x: 0, y: 0 };
const BOTTOM = { x: 0, y: 1 };

/** A row is chosen by turning the wheel or by pressing it; to assistive technology it is a group of radio buttons. */
export function WheelPicker<Value>({
  accessibilityLabel,
  id,
  items,
  onValueChange,
  styles: overrides,
  testID,
  value,
}: WheelPickerProps<Value>) {
  const styles = useStyles('wheelPicker', overrides);
  const { fontScale } = useWindowDimensions();
  // Rows grow with the system's text size, but never shrink and at most double: a height of 40
  // becomes 52 at scale 1.3 and 80 at scale 3.
  const rowHeight = Math.round(styles.ITEM_HEIGHT * clamp(fontScale, 1, 2));
  // A value that matches no item gives -1, which becomes 0: the first row is shown as chosen,
  // though `onValueChange` was not called for it.
  const selectedIndex = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  );

  // The answer tells the wheel whether to stay. On false, for a disabled row or an index past the
  // list, a turn scrolls back to the selected row and a press does nothing.
  const choose = (index: number) => {
    const item = items[index];
    if (!item || item.disabled) return false;
    onValueChange(item.value, index);
    return true;
  };
  // `onRowPress` is for the rows; what remains, including the ref, goes to the scroll view.
  const { onRowPress, ...wheel } = useWheel({ choose, rowHeight, selectedIndex });

  // The padding lets the first and last rows reach the band. With a container of 200 and rows of
  // 40 it is 80, so row 0 sits in the middle at offset 0 and row 3 at offset 120.
  return (
    <View aria-label={accessibilityLabel} id={id} role="radiogroup" style={styles.container} testID={testID}>
      <ScrollView
        {...wheel}
        contentContainerStyle={{ paddingVertical: (Number(styles.container.height) - rowHeight) / 2 }}
        decelerationRate="fast"
        nestedScrollEnabled
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
      >
        {items.map(({ disabled, label }, index) => (
          <Touchable
            aria-checked={index === selectedIndex}
            disabled={disabled}
            key={index}
            onPress={() => onRowPress(index)}
            role="radio"
            style={[styles.item, { height: rowHeight }]}
          >
            <Text
              body
              bold={index === selectedIndex}
              style={disabled && index !== selectedIndex && styles.itemTextDisabled}
              styles={styles.itemText}
            >
              {label}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <View style={styles.overlay}>
        <LinearGradient colors={styles.fadeGradient} end={BOTTOM} start={TOP} style={styles.overlayFade} />
        <View style={[styles.overlaySelected, { height: rowHeight }]} />
        <LinearGradient colors={styles.fadeGradient} end={TOP} start={BOTTOM} style={styles.overlayFade} />
      </View>
    </View>
  );
}
