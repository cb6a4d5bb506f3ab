/*
 * Draws a field with the labels of the chosen options and, while it is open, a DropdownMenu placed
 * against it. The caller owns the choice: it comes in through the props and goes back through
 * onChange, so nothing changes on screen until the caller passes a new value. The one state kept
 * here is the measured place of the field, which doubles as the open flag. A press closes the
 * keyboard, measures the field and so mounts the menu, which then calls back to choose or to
 * close.
 */
import { useId, useRef, useState } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { accessibility } from '@platform/accessibility';
import { closeKeyboard } from '@platform/keyboard';
import { Pressable } from '@platform/pressable';

import { MIN_TOUCH_TARGET, type TokenOverrides, useComponentsTheme } from '../../theme';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { FieldFrame } from '../TextInput/FieldFrame';
import { DropdownMenu, type MenuPlace } from './DropdownMenu';

export type DropdownValue = number | string;

export interface DropdownItem {
  disabled?: boolean;
  label: string;
  value: DropdownValue;
}

interface BaseProps {
  accessibilityLabel?: string;
  disabled?: boolean;
  error?: boolean;
  helperText?: string;
  items: readonly DropdownItem[];
  label?: string;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  tokens?: TokenOverrides<'dropdown'>;
}

interface SingleProps extends BaseProps {
  mode?: 'single';
  onChange: (value: DropdownValue) => void;
  value: DropdownValue | undefined;
}

interface MultiProps extends BaseProps {
  /** Several choices, each with a check box. */
  mode: 'multi';
  /**
   * Gets the whole new list, not just the option that was pressed.
   */
  onChange: (values: DropdownValue[]) => void;
  value: readonly DropdownValue[];
}

export type DropdownProps = MultiProps | SingleProps;

/**
 * Brings both modes to one list, so the rest of the field needs no case for each. Only undefined
 * means no choice; 0 and an empty string count as values.
 */
const chosenValues = (props: DropdownProps): readonly DropdownValue[] => {
  if (props.mode === 'multi') return props.value;
  return props.value === undefined ? [] : [props.value];
};

/** A field that opens a list of options. */
export function Dropdown(props: DropdownProps) {
  const { disabled = false, error = false, items, label, placeholder, testID } = props;
  const { tokens } = useComponentsTheme('dropdown', props.tokens);
  const [place, setPlace] = useState<MenuPlace>();
  const field = useRef<HostInstance>(null);
  const id = useId();

  const values = chosenValues(props);
  // Filtering the items keeps their order, whatever the order of choosing: with items A, B, C and
  // values [C, A] the field reads "A, C". A value that matches no item adds no text.
  const chosen = items.filter(({ value }) => values.includes(value));
  const text = chosen.map((item) => item.label).join(', ');
  const name = props.accessibilityLabel ?? label ?? placeholder;

  async function open() {
    // The field may move as the keyboard goes.
    await closeKeyboard();
    // The menu is mounted only once the measurement arrives, so it never renders without a place.
    field.current?.measureInWindow((left, top, width, height) => setPlace({ height, left, top, width }));
  }
  // Focus goes back to the field, because the menu took it on opening and is now unmounted.
  const close = () => {
    setPlace(undefined);
    accessibility.focus(field.current);
  };
  const choose = (value: DropdownValue) => {
    if (props.mode === 'multi') {
      // Toggles the value in a new array and leaves the menu open for more choices: from [1, 2],
      // choosing 2 gives [1] and choosing 3 gives [1, 2, 3].
      props.onChange(values.includes(value) ? values.filter((other) => other !== value) : [...values, value]);
      return;
    }
    // A single choice ends the visit, even when it is the value already chosen; onChange is called
    // then too.
    close();
    props.onChange(value);
  };

  // Applies while the menu is closed; an open field shows the focused border, even with an error.
  const restColor = error ? tokens.errorBorderColor : tokens.borderColor;
  return (
    <FieldFrame error={error} helperText={props.helperText} testID={testID}>
      <Pressable
        aria-controls={place && id}
        aria-expanded={place !== undefined}
        aria-label={[name, text].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={() => void open()}
        ref={field}
        role="combobox"
        style={[
          styles.field,
          {
            backgroundColor: tokens.backgroundColor,
            borderColor: place ? tokens.focusedBorderColor : restColor,
            borderRadius: tokens.borderRadius,
          },
          disabled && styles.disabled,
          props.style,
        ]}
        testID={testID}
      >
        <View style={styles.column}>
          {label ? (
            <Text style={{ color: error ? tokens.errorColor : tokens.iconColor }} variant={tokens.labelVariant}>
              {label}
            </Text>
          ) : null}
          <Text style={{ color: text ? tokens.textColor : tokens.iconColor }} variant={tokens.textVariant}>
            {text || placeholder}
          </Text>
        </View>
        <Icon color={tokens.iconColor} name={place ? 'menu-up' : 'menu-down'} />
      </Pressable>
      {place && (
        <DropdownMenu
          id={id}
          isMulti={props.mode === 'multi'}
          items={items}
          label={name}
          onChoose={choose}
          onClose={close}
          place={place}
          testID={testID}
          tokens={tokens}
          values={values}
        />
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  disabled: { opacity: 0.5 },
  field: {
    alignItems: 'center',
    borderWidth: 1,
    flexDirection: 'row',
    gap: 8,
    minHeight: MIN_TOUCH_TARGET + 4,
    paddingEnd: 12,
    paddingStart: 16,
    paddingVertical: 6,
  },
});
