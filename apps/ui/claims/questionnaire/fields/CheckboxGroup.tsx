/*
 * Offers several options of which any number can be ticked, and keeps the ticked values as an
 * array of strings. Options come either in labelled groups or as one flat list, drawn by the same
 * function. The validation error appears as an alert that can be closed, which hides the message
 * but leaves the answer and its error as they are.
 */
import { Alert, Checkbox, Text } from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../../useClaimsMicroappContext';
import type { FieldOption } from '../model/types';
import type { FieldInputProps } from './useDynamicField';

/**
 * An unanswered question has no array yet, and this makes it an empty one.
 */
const ensureStringArray = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((entry) => typeof entry === 'string') : [];

export function CheckboxGroup({ errorMessage, field, onBlur, onChange, testId, value }: FieldInputProps) {
  const { styles } = useClaimsMicroappContext('checkboxGroup');
  // Holds the message that was closed and not a mere flag, so a different error still shows.
  const [dismissed, setDismissed] = useState<string>();
  const chosen = ensureStringArray(value);

  function toggle(option: string): void {
    // Builds a new array and never changes the old one. A newly ticked option goes last: from a,
    // b, unticking a gives b, and ticking it again gives b, a.
    onChange(chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option]);
    // The checkboxes get no blur handler, so a tap reports it, after the new value is in place.
    onBlur();
    // If the same error remains after a tap, it shows again.
    setDismissed(undefined);
  }
  // Groups share the one list of chosen values, so a value that stands in two groups is ticked in
  // both.
  const renderOptions = (options: readonly FieldOption[]) => (
    <View style={styles.options}>
      {options.map((option) => (
        <View key={option.value} style={styles.option}>
          <Checkbox
            label={option.label}
            onPress={() => toggle(option.value)}
            status={chosen.includes(option.value) ? 'checked' : 'unchecked'}
            testID={`${testId}-checkbox-${field.id}-${option.value}`}
          />
        </View>
      ))}
    </View>
  );

  return (
    <View aria-label={field.label} role="group" style={styles.container}>
      {field.label ? (
        <Text testID={`${testId}-title-${field.id}`} variant="titleSmall">
          {field.label}
        </Text>
      ) : null}
      {field.helpText ? <Text testID={`${testId}-helpText-${field.id}`}>{field.helpText}</Text> : null}
      {errorMessage && errorMessage !== dismissed ? (
        <Alert onClose={() => setDismissed(errorMessage)} testID={`${testId}-error-alert-${field.id}`} type="error">
          {errorMessage}
        </Alert>
      ) : null}
      {field.optionGroups?.map(({ groupLabel, options }) => (
        <View aria-label={groupLabel} key={groupLabel} role="group">
          <Text emphasis>{groupLabel}</Text>
          {renderOptions(options)}
        </View>
      )) ?? renderOptions(field.options ?? [])}
    </View>
  );
}
