/*
 * Lists the free times under a heading for each day, or a message when there are none. Grouping,
 * labels and selection come from useTimeSlotList.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Text, TextSelect, useHasLargeText } from '@ui';

import { useTimeSlotList } from './useTimeSlotList';

export function TimeSlotList() {
  const { dayGroups, emptyText, getIcon, getTimeSlotItems, handleTimeSlotSelect, selectedSlot, styles, testId } =
    useTimeSlotList();
  // Large text gets two columns; otherwise undefined leaves the number to TextSelect.
  const columns = useHasLargeText() ? 2 : undefined;

  if (dayGroups.length === 0) {
    return (
      <View style={styles.emptyContainer}>
        {getIcon(Icon.INFO, { style: styles.iconStyle })}
        <Text style={styles.noSlotsAvailable}>{emptyText}</Text>
      </View>
    );
  }
  // Every day's list gets the same selectedValue. It is a full start time with its date, so 09:00
  // chosen on Monday does not mark 09:00 on Tuesday. The day's own slots are passed back on
  // selection, to find the slot by its value.
  return (
    <View style={styles.container}>
      {dayGroups.map(({ date, dayLabel, slots }) => (
        <View key={date} style={styles.dayContainer}>
          <Text h5 role="heading" style={styles.dayHeader}>
            {dayLabel}
          </Text>
          <TextSelect
            columns={columns}
            items={getTimeSlotItems(slots).map((item) => ({
              ...item,
              // The same times come again on other days.
              accessibilityLabel: `${item.label}, ${dayLabel}`,
            }))}
            onSelect={({ value }) => handleTimeSlotSelect(value, slots)}
            selectedValue={selectedSlot}
            testID={testId(date)}
          />
        </View>
      ))}
    </View>
  );
}
