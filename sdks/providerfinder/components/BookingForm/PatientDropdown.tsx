/*
 * Draws the required patient field from what usePatientDropdown returns, which decides who can be
 * chosen and locks the field for a visit that is being moved. The selection lives in the booking
 * context, not here.
 */
import { View } from 'react-native';

import { Field, Select } from '@ui';

import { usePatientDropdown } from './usePatientDropdown';

export function PatientDropdown() {
  const { content, isDisabled, items, onPatientChange, selectedId, styles, testId } = usePatientDropdown();
  return (
    <View style={styles.container}>
      <Field disabled={isDisabled} label={content.patientLabel} required>
        <Select
          items={items}
          onValueChange={onPatientChange}
          pickerTitle={content.selectPatientTitle}
          placeholder={content.selectPatientTitle}
          testID={testId('patient')}
          value={selectedId}
        />
      </Field>
    </View>
  );
}
