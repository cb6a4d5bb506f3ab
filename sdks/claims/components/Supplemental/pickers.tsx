/*
 * Lets the member pick a date or a time and hands the result to the caller as text. Picker chooses
 * the control by type, and both controls send their result through usePickerSubmit. A date is
 * handed over as soon as it is chosen, while a time is kept in state until the button is pressed.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { formatDate } from '@core/format';
import { Button, DatePicker, TimePicker, useAfterWheels, useLevelTwoModalContext } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

const MONTHS_BACK = 13;
const MIDNIGHT = '12:00 AM';

interface PickerProps {
  /** The picker is the second level of a drawer, and returns to the first. */
  isTwoLevelDrawer?: boolean;
  onSubmit: (text: string) => void;
}

function usePickerSubmit({ isTwoLevelDrawer, onSubmit }: PickerProps) {
  const { changeLevel } = useLevelTwoModalContext();
  return (text: string) => {
    // The text is handed over before the drawer goes back to level 0, so the first level is
    // reached with the value already passed on.
    onSubmit(text);
    if (isTwoLevelDrawer) changeLevel(0);
  };
}

function OnlineClaimsSubmissionDatePicker(props: PickerProps) {
  const { content } = useClaimsContext('onlineSupplementalClaim');
  const submit = usePickerSubmit(props);
  // The clock is read once per mount, so both ends of the range come from one instant and stay put
  // across renders. Opened on 2026-03-05, the range starts at 2025-02-05.
  const [today] = useState(() => DateTime.now());
  return (
    <DatePicker
      abbreviatedDayNames
      buttonText={content.careProviderInformation.selectDate}
      maxDate={today.toISODate()}
      minDate={today.minus({ months: MONTHS_BACK }).toISODate()}
      onDateChange={(date) => submit(formatDate(date))}
      showActionButton
    />
  );
}

function OnlineClaimsSubmissionTimePicker(props: PickerProps) {
  const { content, styles } = useClaimsContext('onlineSupplementalClaim');
  const submit = usePickerSubmit(props);
  const [selectedTime, setSelectedTime] = useState(MIDNIGHT);
  const submitTime = useAfterWheels(() => submit(selectedTime));
  return (
    <>
      <TimePicker onValueChange={setSelectedTime} value={selectedTime} />
      <Button
        onPress={submitTime}
        styles={{ container: styles.pickerButton }}
        title={content.facilityInformation.selectTime}
      />
    </>
  );
}

export type PickerType = 'date' | 'time';

/** Hands over a date as month/day/year, or a time such as "9:05 AM". */
export function Picker({ type, ...props }: PickerProps & { type: PickerType }) {
  return type === 'date' ? (
    <OnlineClaimsSubmissionDatePicker {...props} />
  ) : (
    <OnlineClaimsSubmissionTimePicker {...props} />
  );
}
