/*
 * Shows the chosen item in a closed field and opens a drawer with a wheel to change it. The wheel
 * works with row numbers rather than the caller's values: an item's row carries its index and the
 * empty choice carries -1. Each turn goes through choose, which translates the number back and
 * tells the caller at once, so closing the drawer without Done undoes nothing. Done reports the
 * shown row if that is still needed, then calls onDonePress and closes.
 */
import { type Ref, use, useId, useState } from 'react';
import { Keyboard, View, type HostInstance } from 'react-native';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Drawer } from '../Drawer/Drawer';
import { FieldContext } from '../Field/FieldContext';
import { useLabelPress } from '../Field/useLabelPress';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { useAfterWheels } from '../WheelPicker/useAfterWheels';
import { WheelPicker, type WheelItem } from '../WheelPicker/WheelPicker';
import { SelectField } from './SelectField';

export type SelectItem<Value> = WheelItem<Value>;

export interface SelectProps<Value> {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  content?: ContentOverrides<'select'>;
  disabled?: boolean;
  doneText?: string;
  items: readonly SelectItem<Value>[];
  numberOfLines?: number;
  /** Lets the member go back to the empty choice. */
  onClear?: () => void;
  onClose?: () => void;
  onDonePress?: () => void;
  onOpen?: () => void;
  /** Called at each turn of the wheel. */
  onValueChange: (value: Value, index: number) => void;
  pickerTitle?: string;
  /** With `null` there is no empty choice. */
  placeholder?: string | null;
  ref?: Ref<HostInstance>;
  styles?: StyleOverrides<'select'>;
  testID?: string;
  /**
   * NoInfer makes the items alone decide the type, so a value that fits none of them is a type
   * error instead of widening Value.
   */
  value: NoInfer<Value> | null | undefined;
}

/**
 * The same number findIndex gives when nothing matches, so an unknown, null or undefined value
 * lands on the empty row by itself.
 */
const EMPTY = -1;

export function Select<Value>({
  accessibilityLabel,
  content: contentOverrides,
  disabled: disabledProp,
  doneText,
  items,
  onClear,
  onClose,
  onDonePress,
  onOpen,
  onValueChange,
  pickerTitle,
  placeholder,
  styles: overrides,
  value,
  ...fieldProps
}: SelectProps<Value>) {
  const { content, styles } = useComponentContext('select', overrides, contentOverrides);
  const field = use(FieldContext);
  const [isOpen, setOpen] = useState(false);
  const wheelId = useId();
  // An explicit false here wins over a disabled Field.
  const disabled = disabledProp ?? field.disabled;
  const name = accessibilityLabel ?? field.label ?? pickerTitle;
  // The two prefer different sources: with a field label "State" and a picker title "Choose a
  // state", the field is named "State" and the drawer is headed "Choose a state".
  const title = pickerTitle ?? name;

  // Compares by identity, so object values must be the same references as in items; among
  // duplicates the first match wins.
  const chosen = items.findIndex((item) => item.value === value);
  // Without an empty row the wheel has to rest on an item, so -1 becomes 0 while chosen stays -1.
  // That difference is what lets Done report the first item.
  const shown = placeholder === null ? Math.max(0, chosen) : chosen;
  // Without onClear the empty row can be left but not returned to: it is disabled as soon as an
  // item is chosen.
  const emptyRow = { disabled: !onClear && chosen !== EMPTY, label: placeholder || content.placeholder, value: EMPTY };
  // With a placeholder and three items the row values are -1, 0, 1 and 2.
  const rows = [
    ...(placeholder === null ? [] : [emptyRow]),
    ...items.map((item, index) => ({ ...item, value: index })),
  ];

  const choose = (index: number) => {
    // Keeps a wheel that settles on the current row from reporting it again.
    if (index === chosen) return;
    // The empty row's -1 finds no item, which sends it to onClear.
    const item = items[index];
    if (item) onValueChange(item.value, index);
    else onClear?.();
  };

  const open = () => {
    // The label's press also comes through here, past the field's own disabled state, so the check
    // is needed in this place.
    if (disabled) return;
    Keyboard.dismiss();
    setOpen(true);
    onOpen?.();
  };
  useLabelPress(open);

  // Shared by Done and by the drawer's own request to close, so onClose is called either way.
  const close = () => {
    setOpen(false);
    onClose?.();
  };

  const finish = useAfterWheels(() => {
    // Without an empty choice the first item is under the band from the start, and no turn reports it.
    choose(shown);
    onDonePress?.();
    close();
  });

  return (
    <View style={styles.container}>
      <SelectField
        {...fieldProps}
        aria-controls={isOpen ? wheelId : undefined}
        disabled={disabled}
        isOpen={isOpen}
        isPlaceholder={shown === EMPTY}
        name={name}
        onPress={open}
        styles={styles}
        text={items[shown]?.label ?? emptyRow.label}
      />
      <Drawer
        accessibilityLabel={title ?? emptyRow.label}
        hideDrawerHeader
        onRequestClose={close}
        scrollViewEnabled={false}
        styles={styles.drawer}
        visible={isOpen}
      >
        <View style={styles.modalHeaderContainer}>
          {title ? (
            <Text h3 role="heading" styles={styles.modalHeaderText}>
              {title}
            </Text>
          ) : null}
          <Touchable onPress={finish} style={styles.modalButtonDone} testID="select.done">
            <Text h5 styles={styles.modalButtonDoneText}>
              {doneText ?? content.done}
            </Text>
          </Touchable>
        </View>
        <WheelPicker
          accessibilityLabel={title}
          id={wheelId}
          items={rows}
          onValueChange={choose}
          styles={styles.wheelPicker}
          value={shown}
        />
      </Drawer>
    </View>
  );
}
