import { Button, TimePicker } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import { parseTimeString, writeTime } from '../answers/dateTime';
import { FieldError, FieldLabel } from './FieldTexts';
import type { FieldInputProps } from './useDynamicField';

/** The picker always shows a time, so it is there only once the member wants to give one. */
export function TimeField({ errorMessage, field, onChange, testId, value }: FieldInputProps) {
  const { content, styles } = useClaimsMicroappContext('timeField');
  const name = (action: string) => ({ accessibilityLabel: `${action}, ${field.label}`, label: action });
  return (
    <View aria-label={field.label} role="group" style={styles.container}>
      <FieldLabel field={field} />
      {value ? (
        <View style={styles.time}>
          <TimePicker onChange={(time) => onChange(writeTime(time))} testID={testId} value={parseTimeString(value)} />
          <Button
            {...name(content.remove)}
            icon="close"
            noPadding
            onPress={() => onChange('')}
            testID={`${testId}-remove`}
            variant="text"
          />
        </View>
      ) : (
        <Button
          {...name(content.add)}
          icon="clock-outline"
          onPress={() => onChange(writeTime(parseTimeString(undefined)))}
          testID={`${testId}-add`}
          variant="outlined"
        />
      )}
      <FieldError message={errorMessage} />
    </View>
  );
}
