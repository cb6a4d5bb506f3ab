/*
 * Lays out a set of special toggles as one radio group. The item whose value is identical to the
 * group's value is drawn as selected, and a press passes that item's value and index to the
 * caller, who holds the choice.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { SpecialToggle } from './SpecialToggle';

interface SpecialToggleGroupProps<Value> {
  disabled?: boolean;
  items: readonly { label: ReactNode; value: Value }[];
  /**
   * Also called for a press on the item already selected, as nothing here compares the two.
   */
  onValueChange?: (value: Value, index: number) => void;
  styles?: StyleOverrides<'specialToggleGroup'>;
  /**
   * Matched with ===, so an object must be the very one in items; an equal copy selects nothing.
   */
  value?: Value;
}

export function SpecialToggleGroup<Value>({
  disabled,
  items,
  onValueChange,
  styles: overrides,
  value,
}: SpecialToggleGroupProps<Value>) {
  const styles = useStyles('specialToggleGroup', overrides);
  return (
    <View role="radiogroup" style={styles.container}>
      {items.map((item, index) => {
        // Makes a string key from a value of any JSON type and keeps 1 and "1" apart. Values with
        // the same JSON would share a key, so they must differ in content. It also ends the testID
        // when the label is not a string: the value 7 gives "specialToggle:7".
        const key = JSON.stringify(item.value);
        return (
          <View key={key} style={styles.itemWrapper}>
            <SpecialToggle
              accessibilityRole="radio"
              disabled={disabled}
              label={item.label}
              onPress={() => onValueChange?.(item.value, index)}
              selected={item.value === value}
              styles={styles.specialToggle}
              testID={`specialToggle:${typeof item.label === 'string' ? item.label : key}`}
            />
          </View>
        );
      })}
    </View>
  );
}
