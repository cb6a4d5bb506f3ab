import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';

import { formatDate, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { DatePicker, Drawer, type FieldProps } from '@ui';
import { type FormFieldProps, useFormField } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { toIsoDate } from '../../utils/format';
import { DateWheels } from './DateWheels';
import { PickerField } from './PickerField';

interface PickerOptions {
  buttonTestID?: string;
  /** ISO dates. */
  maxDate?: string;
  minDate?: string;
  /** Wheels in place of the calendar, for a date that is years back. */
  wheels?: boolean;
}

interface DateFieldProps extends PickerOptions {
  errorMessage?: string;
  label: string;
  labelAccessory?: FieldProps['accessoryEnd'];
  onChange: (date: string) => void;
  testID?: string;
  /** Month/day/year, or empty. */
  value: string;
}

export function DateField(props: DateFieldProps) {
  const { buttonTestID, errorMessage, label, labelAccessory, maxDate, minDate, onChange, testID, value } = props;
  const { content } = useClaimsContext('claimForm');
  const [isDatePickerOpen, setIsDatePickerOpen] = useState(false);
  const selected = toIsoDate(value);

  function onDateChange(date: string) {
    setIsDatePickerOpen(false);
    onChange(formatDate(date));
  }

  return (
    <>
      <PickerField
        buttonLabel={formatLabel(content.openDatePickerAccessibilityLabel, { label })}
        buttonTestID={buttonTestID}
        errorMessage={errorMessage}
        icon={Icon.CALENDAR}
        label={label}
        labelAccessory={labelAccessory}
        onOpen={() => setIsDatePickerOpen(true)}
        placeholder={content.datePlaceholder}
        testID={testID}
        value={value}
      />
      <Drawer
        onRequestClose={() => setIsDatePickerOpen(false)}
        testID={`claims.formPicker.${props.wheels ? 'wheels' : 'date'}`}
        title={label}
        visible={isDatePickerOpen}
      >
        {props.wheels ? (
          <DateWheels date={selected} onDateChange={onDateChange} />
        ) : (
          <DatePicker
            abbreviatedDayNames
            maxDate={maxDate}
            minDate={minDate}
            onDateChange={onDateChange}
            selectedDate={selected ? { [selected]: { selected: true } } : undefined}
          />
        )}
      </Drawer>
    </>
  );
}

type FormDateProps<T extends FieldValues> = FormFieldProps<T> &
  PickerOptions & { onDateChange?: (date: string, previous: string) => void };

/** The form holds the date as month/day/year. */
export function FormDate<T extends FieldValues>({ control, name, onDateChange, ...props }: FormDateProps<T>) {
  const field = useFormField({ control, name });

  function onChange(date: string) {
    field.onChange(date);
    field.onBlur();
    onDateChange?.(date, field.text);
  }

  return <DateField {...props} errorMessage={field.errorMessage} onChange={onChange} value={field.text} />;
}
