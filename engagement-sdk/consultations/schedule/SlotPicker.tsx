/*
 * Shows a date picker and, under it, the chosen day with either its free times as a radio group or
 * a message that there are none. The parent owns the day, which comes in as `date` and leaves
 * through `onDateChange`. The chosen time belongs to the view model instead: a press calls
 * `selectSlot`, and the choice comes back in `selectedDateTime`.
 */
import { BodyCopy, H3, H5 } from '@components';
import { View } from 'react-native';

import { formatTimeOfDay } from '@core/format';
import { ExpandableDatePicker, Touchable } from '@ui';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { formatDay } from '../times';

interface SlotPickerProps {
  /** The day whose times are shown. */
  date: string;
  /**
   * Goes straight to the picker. No copy of the day is kept here, so the parent must pass the new
   * day back as `date`, or the heading and times stay on the old one.
   */
  onDateChange: (date: string) => void;
}

/** The days, and the free times of the chosen one. */
export function SlotPicker({ date, onDateChange }: SlotPickerProps) {
  const [viewModel, { dateTime, dateTimeList, selectedDateTime }] = useViewModel('cpccScheduleAppointment');
  const { messages } = useContent().cpccContent.cpccAppointmentContent;
  const locale = useLocale();
  const styles = useStyles().cpccScheduleStyles;
  // The list is null until the free slots have been read; an empty one lets the lookups below run
  // without a check.
  const days = dateTimeList ?? [];
  // Days are matched by their exact text, so `date` needs the form that `CpccService` leaves after
  // `withoutTime`. A day missing from the list and a day with no slots both give an empty array:
  // with only "2026-01-06" listed, "2026-01-05" shows the `noSlots` message.
  const slots = days.find((day) => day.date === date)?.slots ?? [];
  // `selectedDateTime` holds a day with a single slot, so the first one is the choice. It is
  // undefined while nothing is chosen.
  const chosen = selectedDateTime?.slots[0]?.id;

  // `maxDate` is the last entry of the list, so the days must be in date order for the calendar to
  // reach all of them.
  return (
    <>
      <View style={styles.calenderContainer}>
        <ExpandableDatePicker
          abbreviatedDayNames
          maxDate={days.at(-1)?.date}
          minDate={dateTime?.date}
          onDateChange={onDateChange}
          selectedDate={{ [date]: { selected: true } }}
          styles={styles.calendar}
        />
      </View>
      <View style={styles.slotsWrapper}>
        <H3 styleOverrides={{ h3: styles.dateText }}>{formatDay(date, locale)}</H3>
        {slots.length === 0 ? (
          <BodyCopy aria-live="polite" role="status" styleOverrides={{ bodyCopy: styles.noSlotAvailableText }}>
            {messages.noSlots}
          </BodyCopy>
        ) : (
          <>
            <H5 style={styles.slotTitleText}>{messages.slotTitle}</H5>
            <View aria-label={messages.slotTitle} role="radiogroup" style={styles.slotsContainer}>
              {slots.map((slot) => {
                // The id is compared, not the object, because a fresh read can bring new objects
                // for the same slots.
                const isChosen = slot.id === chosen;
                return (
                  <View key={slot.id} style={styles.slotContainer}>
                    <Touchable
                      aria-checked={isChosen}
                      onPress={() => viewModel.selectSlot(date, slot)}
                      role="radio"
                      style={[styles.slot, isChosen && styles.selectedSlot]}
                      testID={`engagement.consultations.slot.${slot.id}`}
                    >
                      <BodyCopy styleOverrides={{ bodyCopy: isChosen ? styles.selectedSlotText : styles.slotText }}>
                        {formatTimeOfDay(slot.startTime, locale)}
                      </BodyCopy>
                    </Touchable>
                  </View>
                );
              })}
            </View>
          </>
        )}
      </View>
    </>
  );
}
