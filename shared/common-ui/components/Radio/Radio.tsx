/*
 * Draws a group of radio rows and reports the value and index of the row that is pressed. It holds
 * no selection of its own: each render compares `value` with the items, so a press shows no change
 * until the parent passes a new `value`. A surrounding field can supply the group's label and its
 * disabled state.
 */
import { type ReactNode, use } from 'react';
import { View } from 'react-native';

import { isSameContent } from '@core/cache';
import { textOf } from '@platform/text/textOf';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Dot } from '../Dot/Dot';
import { FieldContext } from '../Field/FieldContext';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { radioVariants } from './radioStyles';

export interface RadioItem<Value> {
  accessibilityLabel?: string;
  /**
   * Keeps the children in view for unselected rows too. They are drawn outside the touchable, so
   * pressing them does not choose the row.
   */
  alwaysShowChildren?: boolean;
  /** Shown under the row while it is selected. */
  children?: ReactNode;
  label: ReactNode;
  value: Value;
}

export interface RadioProps<Value> {
  accessibilityLabel?: string;
  content?: ContentOverrides<'radio'>;
  disabled?: boolean;
  items: readonly RadioItem<Value>[];
  /** No rule under the rows. */
  noLineBreak?: boolean;
  /**
   * Runs on a press of the row that is already selected as well, so the handler has to cope with
   * an unchanged value.
   */
  onValueChange?: (value: Value, index: number) => void;
  /** Puts the dot before the label. */
  reverse?: boolean;
  styles?: StyleOverrides<'radio'>;
  testID?: string;
  /** Compared with the items' values by content. */
  value?: NoInfer<Value> | null;
}

export function Radio<Value>({
  accessibilityLabel,
  items,
  noLineBreak,
  onValueChange,
  reverse,
  testID,
  value,
  ...props
}: RadioProps<Value>) {
  const field = use(FieldContext);
  // An explicit `false` wins over a disabled field, as `??` falls back on null and undefined
  // alone.
  const disabled = props.disabled ?? field.disabled;
  const { styles: sheet, content } = useComponentContext('radio', props.styles, props.content);
  const styles = applyLayers(sheet, { params: { reverse }, variants: radioVariants });
  // A label that is not a string sits in a plain view, which gets these three values so that it
  // takes the same room as a text label.
  const { flex, marginLeft, marginRight } = styles.itemLabel;

  return (
    <View aria-label={accessibilityLabel ?? field.label} role="radiogroup" style={styles.container} testID={testID}>
      {items.map((item, index) => {
        const selected = isSameContent(value, item.value);
        // Values within a group must serialize differently to keep the keys unique.
        // `JSON.stringify` gives undefined for a value such as undefined, and then the index steps
        // in. The string `a` becomes `"a"`, quotes included, and that form also ends the test id
        // of a row whose label is not a string.
        const key = JSON.stringify(item.value) ?? index;
        const label = item.accessibilityLabel ?? textOf(item.label);
        const position = { itemNum: index + 1, numItems: items.length };

        return (
          <View key={key} style={[styles.itemContainer, noLineBreak && { borderBottomWidth: 0 }]}>
            <Touchable
              aria-checked={selected}
              aria-label={label ? template(content.itemAccessibilityLabel, { label, ...position }) : undefined}
              aria-live={selected ? 'assertive' : 'off'}
              disabled={disabled}
              onPress={() => onValueChange?.(item.value, index)}
              role="radio"
              style={styles.itemRow}
              testID={`radio:${typeof item.label === 'string' ? item.label : key}`}
            >
              {typeof item.label === 'string' ? (
                <Text body styles={styles.itemLabel}>
                  {item.label}
                </Text>
              ) : (
                <View style={{ flex, marginLeft, marginRight }}>{item.label}</View>
              )}
              <Dot disabled={disabled} selected={selected} styles={styles.dot} />
            </Touchable>
            {(selected || item.alwaysShowChildren) && item.children}
          </View>
        );
      })}
    </View>
  );
}
