/*
 * Keeps one date and one time in state and shows them in three pickers, the two date pickers
 * sharing a single selection.
 */
import { useState } from 'react';

import { DatePicker, ExpandableDatePicker, TimePicker } from '@ui';

import type { GalleryPageProps } from './types';

export function Dates({ t }: GalleryPageProps) {
  const [date, setDate] = useState('2026-03-12');
  const [time, setTime] = useState('9:05 AM');
  // Keyed by the date string, as in { '2026-03-12': { selected: true } }; rebuilding it on each
  // render leaves only the latest day marked.
  const selectedDate = { [date]: { selected: true } };

  return (
    <>
      <DatePicker
        buttonText={t('Select', 'Seleccionar')}
        minDate="2026-03-05"
        onDateChange={setDate}
        selectedDate={selectedDate}
        showActionButton
      />
      <ExpandableDatePicker abbreviatedDayNames onDateChange={setDate} selectedDate={selectedDate} />
      <TimePicker onValueChange={setTime} value={time} />
    </>
  );
}
