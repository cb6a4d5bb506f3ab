/*
 * Lets a form field be filled with a date or a time from a picker. The field shows the form's
 * current text and asks to be opened; the picker hands back a text, which is written to the same
 * form field.
 */
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Drawer } from '@ui';
import { type FormFieldProps, useFormField } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { PickerField } from '../Form/PickerField';
import { Picker, type PickerType } from './pickers';

export interface FormPickerProps<T extends FieldValues> extends FormFieldProps<T> {
  buttonTestID?: string;
  type?: PickerType;
}

/** The field alone, for a form that shows the picker itself. */
export function FormPickerField<T extends FieldValues>({
  control,
  name,
  type = 'date',
  ...props
}: FormPickerProps<T> & { onOpen: () => void }) {
  const { claimForm, onlineSupplementalClaim } = useClaimsContextOnly().content;
  const { errorMessage, text } = useFormField({ control, name });
  // Icon, placeholder and button label are chosen together so they cannot mix. Any type other than
  // "date" gets the clock and the time texts.
  const [icon, placeholder, buttonLabel] =
    type === 'date'
      ? [Icon.CALENDAR, claimForm.datePlaceholder, claimForm.openDatePickerAccessibilityLabel]
      : [Icon.CLOCK, onlineSupplementalClaim.timePlaceholder, onlineSupplementalClaim.openTimePicker];
  return (
    <PickerField
      {...props}
      buttonLabel={formatLabel(buttonLabel, { label: props.label })}
      errorMessage={errorMessage}
      icon={icon}
      placeholder={placeholder}
      value={text}
    />
  );
}

/** A date of the last 13 months, or a time, picked in a drawer of its own. */
export function FormPicker<T extends FieldValues>(props: FormPickerProps<T>) {
  // Bound to the same control and name as FormPickerField, so a text written here appears there
  // without being passed along.
  const { onChange } = useFormField(props);
  const [isOpen, setIsOpen] = useState(false);

  // Only a submitted pick changes the form; closing the drawer leaves the earlier value as it was.
  function onSubmit(text: string) {
    onChange(text);
    setIsOpen(false);
  }

  // An absent type falls back to "date" in the field and again for the drawer and the picker.
  // These defaults must stay equal, or a date field could open a time picker.
  return (
    <>
      <FormPickerField {...props} onOpen={() => setIsOpen(true)} />
      <Drawer
        onRequestClose={() => setIsOpen(false)}
        testID={`claims.formPicker.${props.type ?? 'date'}`}
        title={props.label}
        visible={isOpen}
      >
        <Picker onSubmit={onSubmit} type={props.type ?? 'date'} />
      </Drawer>
    </>
  );
}
