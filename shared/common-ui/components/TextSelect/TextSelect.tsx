/*
 * Shows a list of choices as a grid of touchable cells, for one choice or for several. The items
 * are cut into rows, and each cell reports its item with its position in the whole list. The
 * selection is not kept here: it comes in through the props, so a press changes the picture only
 * once the parent passes a new selection.
 */
import { View } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

export interface TextSelectItem {
  accessibilityLabel?: string;
  disabled?: boolean;
  label: string;
  /**
   * Serves as the React key and is what the selection is compared with, so two items with the same
   * value would be selected together.
   */
  value: number | string;
}

interface TextSelectProps<Item extends TextSelectItem> {
  columns?: number;
  items: readonly Item[];
  multiSelect?: boolean;
  onSelect?: (item: Item, index: number) => void;
  /**
   * Read only without `multiSelect`; `selectedValues` is read only with it.
   */
  selectedValue?: Item['value'];
  selectedValues?: readonly Item['value'][];
  styles?: StyleOverrides<'textSelect'>;
  testID?: string;
}

export function TextSelect<Item extends TextSelectItem>({
  columns = 4,
  items,
  multiSelect,
  onSelect,
  selectedValue,
  selectedValues = [],
  styles: overrides,
  testID,
}: TextSelectProps<Item>) {
  const styles = useStyles('textSelect', overrides);
  // Six items in four columns give ceil(6 / 4) = 2 rows, items 0 to 3 and items 4 to 5. An empty
  // list gives no rows.
  const rows = Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

  const renderItem = (item: Item, index: number, isLast: boolean) => {
    const { accessibilityLabel, disabled, label, value } = item;
    const selected = multiSelect ? selectedValues.includes(value) : value === selectedValue;
    return (
      // A button cannot be "selected" in a browser's accessibility tree; a radio or a check box can be checked.
      <Touchable
        aria-checked={selected}
        aria-label={accessibilityLabel ?? label}
        disabled={disabled}
        key={value}
        onPress={() => onSelect?.(item, index)}
        role={multiSelect ? 'checkbox' : 'radio'}
        style={[
          styles.item,
          isLast && styles.itemLast,
          selected && styles.selectedItem,
          disabled && styles.disabledItem,
        ]}
        testID={testID && `${testID}-item-${index}`}
      >
        <Text
          bodySmall
          style={[selected && styles.selectedLabel, disabled && styles.disabledLabel]}
          styles={styles.label}
        >
          {label}
        </Text>
      </Touchable>
    );
  };

  // A short row is narrowed so that its cells stay as wide as those above: two items in four
  // columns take 50% of the width. The index is rebuilt from the row, so column 1 of row 1 is item
  // 1 * 4 + 1 = 5.
  return (
    <View role={multiSelect ? 'group' : 'radiogroup'} style={styles.container} testID={testID}>
      {rows.map((row, rowIndex) => (
        <View
          key={rowIndex}
          style={[
            styles.row,
            { width: `${(row.length / columns) * 100}%` },
            rowIndex < rows.length - 1 && styles.rowMarginBottom,
          ]}
        >
          {row.map((item, column) => renderItem(item, rowIndex * columns + column, column === row.length - 1))}
        </View>
      ))}
    </View>
  );
}
