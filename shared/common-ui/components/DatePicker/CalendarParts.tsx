import { DateTime, Info } from 'luxon';
import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';

import { capitalize } from '@core/format';

import { ChevronLeftIcon, ChevronRightIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { dayStates } from './datePickerStyles';

/** Dates are written "yyyy-MM-dd". */
export interface CalendarOptions {
  abbreviatedDayNames?: boolean;
  hideArrows?: boolean;
  /** In place of the member's own. */
  locale?: string;
  maxDate?: string;
  minDate?: string;
  monthFormat?: string;
  styles?: StyleOverrides<'datePicker'>;
}

export type MarkedDates = Record<string, { selected?: boolean }>;

export const selectedOf = (marked: MarkedDates = {}) => Object.keys(marked).find((date) => marked[date]?.selected);

export const toIsoDate = (date: DateTime) => date.toISODate() ?? '';

/** The calendar library hands its days only what it knows of. */
export const CalendarContext = createContext<
  CalendarOptions & { onDayPress?: (date: string) => void; selected?: string }
>({});

export function CalendarDay({ date }: { date: string }) {
  const { locale, maxDate, minDate, onDayPress, selected, styles: overrides } = use(CalendarContext);
  const { content, styles: sheet } = useComponentContext('datePicker', overrides);
  const day = DateTime.fromISO(date, { locale: locale ?? content.locale });
  const params = {
    disabled: Boolean((minDate && date < minDate) || (maxDate && date > maxDate)),
    selected: date === selected,
    today: day.hasSame(DateTime.now(), 'day'),
  };
  const styles = applyLayers(sheet, { params, states: dayStates });

  return (
    <Touchable
      aria-checked={params.selected}
      aria-label={day.toLocaleString(DateTime.DATE_HUGE)}
      disabled={params.disabled}
      onPress={() => onDayPress?.(date)}
      role="radio"
      style={styles.day}
      testID={`datePicker.day.${date}`}
    >
      <View style={styles.dayCircle}>
        <Text body styles={styles.dayText}>
          {day.day}
        </Text>
      </View>
    </Touchable>
  );
}

interface CalendarHeaderProps {
  accessory?: ReactNode;
  /** The first and the last day that show. */
  from: DateTime;
  onStep: (step: number) => void;
  to: DateTime;
}

export function CalendarHeader({ accessory, from, onStep, to }: CalendarHeaderProps) {
  const {
    abbreviatedDayNames,
    hideArrows,
    maxDate,
    minDate,
    monthFormat = 'MMMM yyyy',
    selected,
    styles: overrides,
  } = use(CalendarContext);
  const { content, styles } = useComponentContext('datePicker', overrides);
  const { locale } = content;
  // A week can lie in two months.
  const isSelectedShown = selected !== undefined && selected >= toIsoDate(from) && selected <= toIsoDate(to);
  const month = (isSelectedShown ? DateTime.fromISO(selected) : from).setLocale(locale).toFormat(monthFormat);
  const fromMonday = Info.weekdays(abbreviatedDayNames ? 'narrow' : 'short', { locale });

  const renderArrow = (step: number, Arrow: typeof ChevronLeftIcon, label: string, disabled: boolean) =>
    !hideArrows && (
      <Touchable
        aria-label={label}
        disabled={disabled}
        onPress={() => onStep(step)}
        style={[styles.arrowButton, disabled && { opacity: 0.3 }]}
      >
        <Arrow style={styles.arrow} />
      </Touchable>
    );

  return (
    <>
      <View style={styles.header}>
        {renderArrow(
          -1,
          ChevronLeftIcon,
          content.previousAccessibilityLabel,
          Boolean(minDate && toIsoDate(from) <= minDate),
        )}
        <Text aria-live="polite" h5 role="heading" styles={styles.monthText}>
          {capitalize(month)}
        </Text>
        {accessory}
        {renderArrow(1, ChevronRightIcon, content.nextAccessibilityLabel, Boolean(maxDate && toIsoDate(to) >= maxDate))}
      </View>
      <View aria-hidden style={styles.week}>
        {[...fromMonday.slice(-1), ...fromMonday.slice(0, -1)].map((name, index) => (
          <Text caption key={index} styles={styles.dayName}>
            {name}
          </Text>
        ))}
      </View>
    </>
  );
}
