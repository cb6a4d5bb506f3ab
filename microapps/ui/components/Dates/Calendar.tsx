/*
 * Shows one month as a grid of days and reports the day that is pressed. Two dates are kept apart:
 * `selected` belongs to the caller, while `cursor` is local and decides which month is drawn and
 * which day the keyboard stands on. The arrow keys, the month buttons and the year list move only
 * the cursor, clamped to the range, and a press on a day moves it and calls `onChange` as well.
 * After an arrow key, focus follows once the new day has been rendered.
 */
import { DateTime, Info } from 'luxon';
import { useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { capitalize } from '@core/format';
import { accessibility } from '@platform/accessibility';
import { groupTabIndex } from '@platform/accessibility/groupTabIndex';
import { Pressable } from '@platform/pressable';

import { useComponentsContent } from '../../content';
import { MIN_TOUCH_TARGET, useComponentsTheme } from '../../theme';
import type { WebKeyEvent } from '../../utils/webKeys';
import { IconButton } from '../Button/IconButton';
import { Dropdown } from '../Dropdown/Dropdown';
import { Text } from '../Text/Text';

interface CalendarProps {
  /** Inclusive, both at the start of their day. */
  maxDate: DateTime;
  minDate: DateTime;
  onChange: (date: DateTime) => void;
  selected: DateTime | undefined;
}

/**
 * In days: up and down move by a whole week, which is one row of the grid.
 */
const DAYS_BY_KEY: Partial<Record<string, number>> = { ArrowDown: 7, ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7 };

/**
 * Brings a date outside the range to the nearer limit. Should `minDate` lie after `maxDate`,
 * `minDate` wins.
 */
const clamp = (date: DateTime, { maxDate, minDate }: Pick<CalendarProps, 'maxDate' | 'minDate'>) =>
  DateTime.max(minDate, DateTime.min(maxDate, date));

/** The weeks of a month, from Sunday on, with the places outside it left empty. */
function toWeeks(month: DateTime): (DateTime | undefined)[][] {
  const first = month.startOf('month');
  // Luxon counts Monday as 1 and Sunday as 7, so the remainder makes Sunday 0. The result is the
  // number of empty places before the first day.
  const lead = first.weekday % 7;
  // March 2025 starts on a Saturday, so `lead` is 6 and (6 + 31) / 7 rounds up to 6 weeks.
  // February 2026 starts on a Sunday and needs exactly 4.
  return Array.from({ length: Math.ceil((lead + first.endOf('month').day) / 7) }, (_week, week) =>
    Array.from({ length: 7 }, (_day, weekday) => {
      // With a `lead` of 6, the first place is 6 days before the 1st and falls outside the month,
      // and the seventh is the 1st itself.
      const day = first.plus({ days: week * 7 + weekday - lead });
      return day.hasSame(month, 'month') ? day : undefined;
    }),
  );
}

/** One month. In a browser the arrow keys move from day to day, and on into the next month. */
export function Calendar({ maxDate, minDate, onChange, selected }: CalendarProps) {
  const { colors } = useComponentsTheme();
  const content = useComponentsContent('datePicker');
  const { locale } = content;
  /** The day that the keyboard stands on; its month is shown. */
  const [cursor, setCursor] = useState<DateTime>(() =>
    clamp(selected ?? DateTime.now().startOf('day'), { maxDate, minDate }),
  );
  // A ref, since setting it must not cause a render. It is set by an arrow key and read when the
  // new day's element is attached, so the buttons and the year list leave the focus where it is.
  const movesFocus = useRef(false);

  const move = (date: DateTime) => setCursor(clamp(date, { maxDate, minDate }));
  const handleKeyDown = (event: WebKeyEvent) => {
    const days = DAYS_BY_KEY[event.key];
    // Other keys pass through untouched, so Tab and Enter keep what they do in the browser.
    if (!days) return;
    event.preventDefault();
    movesFocus.current = true;
    // The sum may fall in another month, which is then drawn. `move` holds it within the range.
    move(cursor.plus({ days }));
  };
  const keyProps: object = { onKeyDown: handleKeyDown };
  const focusIfMoved = (day: HostInstance | null) => {
    // When a ref function changes, React calls the old one with null before the new one with the
    // element. Returning on null leaves the flag set for that second call.
    if (!day || !movesFocus.current) return;
    movesFocus.current = false;
    accessibility.focus(day);
  };

  // Latest year first: 1900 to 2100 gives 201 entries, from 2100 down to 1900.
  const years = Array.from({ length: maxDate.year - minDate.year + 1 }, (_, index) => maxDate.year - index);
  // Luxon starts the names with Monday. The last one is moved to the front below, to match the
  // weeks that `toWeeks` starts on Sunday.
  const weekdays = Info.weekdays('short', { locale });
  const renderArrow = (months: number, icon: string, label: string) => {
    const target = cursor.plus({ months });
    // A month is out only when it lies wholly beyond the limit. With a `minDate` of 15 January and
    // the cursor on 10 February, the target is 10 January: the button stays enabled and `move`
    // brings the cursor to the 15th.
    const isOut = months < 0 ? target.endOf('month') < minDate : target.startOf('month') > maxDate;
    return (
      <IconButton
        accessibilityLabel={label}
        disabled={isOut}
        icon={icon}
        onPress={() => move(target)}
        style={isOut && styles.disabled}
        variant="text"
      />
    );
  };

  return (
    <View>
      <View style={styles.header}>
        {renderArrow(-1, 'chevron-left', content.previous)}
        <View style={styles.month}>
          <Text aria-live="polite" heading={3} variant="titleMedium">
            {capitalize(cursor.setLocale(locale).toFormat('LLLL'))}
          </Text>
          <Dropdown
            accessibilityLabel={content.year}
            items={years.map((year) => ({ label: String(year), value: year }))}
            onChange={(year) => move(cursor.set({ year: Number(year) }))}
            style={styles.year}
            value={cursor.year}
          />
        </View>
        {renderArrow(1, 'chevron-right', content.next)}
      </View>
      <View aria-hidden style={styles.week}>
        {[...weekdays.slice(-1), ...weekdays.slice(0, -1)].map((name) => (
          <Text
            color="Schemes/On Surface Variant"
            key={name}
            maxFontSizeMultiplier={1.3}
            numberOfLines={1}
            style={styles.cell}
            variant="bodySmall"
          >
            {name}
          </Text>
        ))}
      </View>
      <View {...keyProps} aria-label={content.selectSingle} role="radiogroup">
        {toWeeks(cursor).map((week, weekIndex) => (
          <View key={weekIndex} style={styles.week}>
            {week.map((day, weekday) => {
              // An empty place still takes its seventh of the row, which keeps the days under
              // their weekday names.
              if (!day) return <View key={weekday} style={styles.cell} />;
              const isSelected = selected?.hasSame(day, 'day') ?? false;
              // The cursor may stand on another day than the selected one, so each has its own
              // test: this one decides the tab order and the focus, `isSelected` the colours and
              // the checked state.
              const isCursor = day.hasSame(cursor, 'day');
              // Compared as exact moments. The days of the grid are at the start of their day, so
              // a limit with a later time would shift the range.
              const isOut = day < minDate || day > maxDate;
              return (
                <Pressable
                  aria-checked={isSelected}
                  aria-label={day.setLocale(locale).toLocaleString(DateTime.DATE_HUGE)}
                  disabled={isOut}
                  key={weekday}
                  onPress={() => {
                    // Lets the arrow keys go on from the pressed day.
                    setCursor(day);
                    onChange(day);
                  }}
                  ref={isCursor ? focusIfMoved : undefined}
                  role="radio"
                  style={[styles.cell, styles.day, isOut && styles.disabled]}
                  tabIndex={groupTabIndex(isCursor)}
                >
                  <View
                    style={[
                      styles.disc,
                      day.hasSame(DateTime.now(), 'day') && { borderColor: colors['Schemes/Primary'], borderWidth: 1 },
                      isSelected && { backgroundColor: colors['Schemes/Secondary Container'] },
                    ]}
                  >
                    <Text
                      color={isSelected ? 'Schemes/On Secondary Container' : 'Schemes/On Surface'}
                      maxFontSizeMultiplier={1.6}
                    >
                      {day.day}
                    </Text>
                  </View>
                </Pressable>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, textAlign: 'center' },
  day: { alignItems: 'center', height: MIN_TOUCH_TARGET, justifyContent: 'center' },
  disabled: { opacity: 0.35 },
  disc: { alignItems: 'center', borderRadius: 19, height: 38, justifyContent: 'center', width: 38 },
  header: { alignItems: 'center', flexDirection: 'row', gap: 4, marginBottom: 8 },
  month: {
    alignItems: 'center',
    columnGap: 12,
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  week: { flexDirection: 'row' },
  year: { minWidth: 100 },
});
