/*
 * Wraps the question's label and error around one of two states: a time picker with a remove
 * button when there is an answer, or a lone add button when there is none. Both buttons report
 * through change, because pressing them swaps the states; the picker calls onChange directly,
 * since it stays in place.
 */
import { Button, type Focusable, TimePicker } from '@microapps/ui';
import { useRef } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { parseTimeString, writeTime } from '../answers/dateTime';
import { FieldError, FieldLabel } from './FieldTexts';
import type { FieldInputProps } from './useDynamicField';

/** The picker always shows a time, so it is there only once the member wants to give one. */
export function TimeField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  const { content, styles } = useClaimsMicroappContext('timeField');
  // The visible label is the action alone. Screen readers also hear the question, which tells the
  // buttons of several time questions apart.
  const name = (action: string) => ({ accessibilityLabel: `${action}, ${field.label}`, label: action });
  const label = useRef<Focusable>(null);
  // The button gives way, and would take the screen reader's place with it.
  function change(time: string) {
    label.current?.focus();
    // An empty string is falsy, so passing it brings back the add button.
    onChange(time);
  }
  return (
    <View aria-label={field.label} role="group" style={styles.container}>
      <FieldLabel ref={label} field={field} />
      {value ? (
        <View style={styles.time}>
          <TimePicker onChange={(time) => onChange(writeTime(time))} testID={testId} value={parseTimeString(value)} />
          <Button
            {...name(content.remove)}
            icon="close"
            noPadding
            onPress={() => change('')}
            testID={`${testId}-remove`}
            variant="text"
          />
        </View>
      ) : (
        <Button
          {...name(content.add)}
          icon="clock-outline"
          onPress={() => change(writeTime(parseTimeString(undefined)))}
          testID={`${testId}-add`}
          variant="outlined"
        />
      )}
      <FieldError message={errorMessage} />
    </View>
  );
}
