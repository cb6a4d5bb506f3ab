import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { Button, useAfterWheels, WheelPicker } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

const YEARS_BACK = 120;

const numbers = (count: number, first: number) =>
  Array.from({ length: count }, (_, index) => ({ label: String(first + index), value: first + index }));

/** Picks a date up to today, as an ISO date. */
export function DateWheels({ date, onDateChange }: { date?: string; onDateChange: (date: string) => void }) {
  const { content, styles } = useClaimsContext('claimForm');
  const [today] = useState(() => DateTime.now());
  const [picked, setPicked] = useState<DateTime>(() => (date ? DateTime.fromISO(date) : today));

  const isFuture = picked > today;
  const submit = useAfterWheels(() => {
    if (!isFuture) onDateChange(picked.toFormat('yyyy-MM-dd'));
  });

  const wheels = [
    { items: content.months.map((label, index) => ({ label, value: index + 1 })), unit: 'month' },
    { items: numbers(picked.endOf('month').day, 1), unit: 'day' },
    { items: numbers(YEARS_BACK + 1, today.year - YEARS_BACK), unit: 'year' },
  ] as const;

  return (
    <>
      <View style={styles.wheelPickerContainer}>
        {wheels.map(({ items, unit }) => (
          <View key={unit} style={styles.wheel}>
            <WheelPicker
              accessibilityLabel={content.dateUnits[unit]}
              items={items}
              onValueChange={(value) => setPicked((latest) => latest.set({ [unit]: value }))}
              value={picked[unit]}
            />
          </View>
        ))}
      </View>
      <Button disabled={isFuture} onPress={submit} title={content.selectDate} />
    </>
  );
}
