import { DateTime } from 'luxon';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { formatLabel } from '@core/format';

import { useComponentsContent } from '../../content';
import { TextInput } from '../TextInput/TextInput';
import { DatePickerModal, EARLIEST_DATE, LATEST_DATE } from './DatePickerModal';
import { DEFAULT_DATE_PATTERN, formatDateInput } from './formatDateInput';
import { validateDateInput } from './validateDateInput';

export interface DatePickerInputProps {
  disabled?: boolean;
  /** An error of the caller's, shown while the typed date has none of its own. */
  errorText?: string;
  label: string;
  maxDate?: Date;
  minDate?: Date;
  mode?: 'flat' | 'outlined';
  onBlur?: () => void;
  onChange: (date: Date) => void;
  /** For a caller that keeps what is typed as well, and gives it back as `text`. */
  onTextChange?: (text: string) => void;
  selectDateLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  text?: string;
  value: Date | undefined;
}

const write = (date: Date) => DateTime.fromJSDate(date).toFormat(DEFAULT_DATE_PATTERN);

/** A date that is typed, or picked in a calendar. Only a day within the range reaches the caller. */
export function DatePickerInput({
  errorText,
  label,
  maxDate = LATEST_DATE,
  minDate = EARLIEST_DATE,
  onBlur,
  onChange,
  onTextChange,
  selectDateLabel,
  testID,
  text: keptText,
  value,
  ...props
}: DatePickerInputProps) {
  const content = useComponentsContent('datePicker');
  const shown = value ? write(value) : '';
  /** What has been typed since the caller's value last changed. */
  const [draft, setDraft] = useState({ for: shown, text: shown });
  const [isOpen, setIsOpen] = useState(false);
  const [hasLeft, setHasLeft] = useState(false);
  // Dropped for good, or it would come back when the caller returns to an earlier date.
  if (draft.for !== shown) setDraft({ for: shown, text: shown });
  const text = keptText ?? (draft.for === shown ? draft.text : shown);

  const { error } = validateDateInput(
    text,
    DEFAULT_DATE_PATTERN,
    DateTime.fromJSDate(minDate).startOf('day').toJSDate(),
    maxDate,
  );
  // A date that is still being typed is no mistake yet.
  const isComplete = text.length === DEFAULT_DATE_PATTERN.length;
  const ownError =
    text && error && (isComplete || hasLeft)
      ? formatLabel(content[error], { maxDate: write(maxDate), minDate: write(minDate) })
      : undefined;

  const handleText = (typed: string) => {
    // While deleting, a separator must not come back at once.
    const next = formatDateInput(typed, DEFAULT_DATE_PATTERN, { addTrailingSeparator: typed.length > text.length });
    setDraft({ for: shown, text: next });
    setHasLeft(false);
    onTextChange?.(next);
    const { date, isValid } = validateDateInput(
      next,
      DEFAULT_DATE_PATTERN,
      DateTime.fromJSDate(minDate).startOf('day').toJSDate(),
      maxDate,
    );
    if (isValid && date) onChange(date);
  };

  return (
    <>
      <TextInput
        {...props}
        error={Boolean(ownError ?? errorText)}
        helperText={ownError ?? errorText}
        keyboardType="number-pad"
        label={label}
        onBlur={() => {
          setHasLeft(true);
          // The caller still holds its date, so an emptied field shows it again.
          if (!text) setDraft({ for: shown, text: shown });
          onBlur?.();
        }}
        onChangeText={handleText}
        placeholder={content.placeholder}
        right={
          <TextInput.Icon
            accessibilityLabel={`${selectDateLabel ?? content.pickDateFromCalendar}, ${label}`}
            icon="calendar"
            onPress={props.disabled ? undefined : () => setIsOpen(true)}
            testID={testID && `${testID}-calendar`}
          />
        }
        testID={testID}
        value={text}
      />
      {isOpen && (
        <DatePickerModal
          date={value}
          label={label}
          maxDate={maxDate}
          minDate={minDate}
          onConfirm={(date) => {
            setIsOpen(false);
            setDraft({ for: shown, text: shown });
            onChange(date);
          }}
          onDismiss={() => setIsOpen(false)}
          visible
        />
      )}
    </>
  );
}
