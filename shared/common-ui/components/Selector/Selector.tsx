/*
 * Draws a row of joined options that act as radio buttons or as checkboxes. The selection belongs
 * to the caller: a radio group reads it from selectedIndex, checkboxes from each item's selected
 * flag, and a press only reports the wanted change. With large text the row may wrap.
 */
import { View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface SelectorItem {
  accessibilityLabel?: string;
  /**
   * Also the React key, so labels must be unique within a selector.
   */
  label: string;
  /**
   * Called for checkboxes only; a radio group reports through the two handlers of the selector.
   */
  onValueChange?: (selected: boolean) => void;
  /** Ignored by a radio selector. */
  selected?: boolean;
}

export interface SelectorProps {
  items: readonly SelectorItem[];
  onIndexChange?: (index: number) => void;
  onValueChange?: (selected: boolean, index: number) => void;
  /**
   * Left undefined, no radio option is checked.
   */
  selectedIndex?: number;
  styles?: StyleOverrides<'selector'>;
  type?: 'checkbox' | 'radio';
}

export function Selector({
  items,
  onIndexChange,
  onValueChange,
  selectedIndex,
  styles: overrides,
  type = 'radio',
}: SelectorProps) {
  const styles = useStyles('selector', overrides);
  const hasLargeText = useHasLargeText();
  const isRadio = type === 'radio';

  const press = (item: SelectorItem, index: number, checked: boolean) => {
    // A radio option cannot be switched off by pressing it again, so no handler runs.
    if (isRadio && checked) return;
    if (isRadio) onIndexChange?.(index);
    else item.onValueChange?.(!checked);
    // Runs for both types after the specific handler. Pressing radio option 2 calls
    // onIndexChange(2) and then this with true and 2; pressing a checked checkbox at 0 gives false
    // and 0.
    onValueChange?.(!checked, index);
  };

  return (
    <View role={isRadio ? 'radiogroup' : 'group'} style={[styles.container, hasLargeText && styles.wrappingContainer]}>
      {items.map((item, index) => {
        const checked = isRadio ? index === selectedIndex : Boolean(item.selected);
        return (
          <Touchable
            aria-checked={checked}
            aria-label={item.accessibilityLabel ?? item.label}
            key={item.label}
            onPress={() => press(item, index, checked)}
            role={type}
            style={[styles.item, hasLargeText && styles.wrappingItem, checked && styles.selectedItem]}
          >
            <Text h5 style={checked && styles.selectedLabel} styles={styles.label}>
              {item.label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}
