/*
 * Shows a date in a field that cannot be typed into and opens a calendar drawer from its icon.
 * `isOpen` is the one piece of state here: a chosen date goes out through `onSelectDate`, and the
 * parent passes the text to show back in as `value`.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';

import { createIcon } from '@ui';

import { TextField, type TextFieldProps } from '../TextField/TextField';
import { useTexts } from '../texts';
import { DatePicker } from './DatePicker';

interface DateFieldProps extends Pick<
  TextFieldProps,
  | 'accessibilityLabel'
  | 'accessibleRef'
  | 'errorLabel'
  | 'icon'
  | 'isValidationRequired'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'styleOverrides'
  | 'testID'
  | 'title'
  | 'titleAccessibilityRole'
  | 'value'
> {
  datePickerButton: string;
  datePickerHeader?: string;
  datePickerTitle?: string;
  /** "YYYY-MM-DD", as is `minDate`. */
  maxDate?: string;
  minDate?: string;
  /** Told the day as "MM/DD/YYYY". */
  onSelectDate?: (date: string) => void;
}

/**
 * Created once for the module, so the default icon keeps its identity across renders.
 */
const CalendarIcon = createIcon(CalendarDays);

export function DateField({
  datePickerButton,
  datePickerHeader,
  datePickerTitle,
  icon = CalendarIcon,
  maxDate,
  minDate,
  onSelectDate,
  ...field
}: DateFieldProps) {
  // The picker is mounted only while this is true, so each opening starts with no day selected.
  const [isOpen, setOpen] = useState(false);
  const texts = useTexts();

  return (
    <>
      <TextField
        {...field}
        icon={icon}
        iconLabel={texts.chooseDate}
        isEditable={false}
        onPressIcon={() => setOpen(true)}
      />
      {isOpen && (
        <DatePicker
          buttonText={datePickerButton}
          header={datePickerHeader}
          maxDate={maxDate}
          minDate={minDate}
          onClose={() => setOpen(false)}
          onSelectDate={(date) => {
            // Without `onSelectDate` the date goes nowhere, but the drawer still closes.
            onSelectDate?.(date);
            setOpen(false);
          }}
          title={datePickerTitle}
        />
      )}
    </>
  );
}
