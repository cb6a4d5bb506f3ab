/*
 * Draws the seven days of the view model's week as a group of radio buttons, under a selector that
 * moves a week back or forth. The parent owns the choice: a press hands the day to onSelect, and
 * the selected day comes back as a property. Moving the week goes straight to the view model,
 * whose new state renders the days again.
 */
import { Caption, H6 } from '@components';
import { View } from 'react-native';

import { Touchable } from '@ui';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { type LocalDate, systemClock, toLocalDate } from '../data/localDates';
import { DateRangeSelectorView } from '../graph/DateRangeSelectorView';

interface TrackActivityForWeekProps {
  onSelect: (date: LocalDate) => void;
  selected?: LocalDate;
}

/** The days of a week, each with what is known of it. */
export function TrackActivityForWeek({ onSelect, selected }: TrackActivityForWeekProps) {
  const [viewModel, { loading, week }] = useViewModel('dentalActivityTracking');
  const { deviceIntegration: labels } = useContent();
  const locale = useLocale();
  const { dentalTab: styles } = useStyles().devices;
  // A calendar day at midnight UTC like the days below, so that today itself is not greater than
  // it and stays open to a press.
  const today = toLocalDate(systemClock());

  return (
    <View>
      <DateRangeSelectorView
        enableForward={!viewModel.isThisWeek}
        endDate={week.endInclusive}
        onBackClicked={() => viewModel.showWeek(-1)}
        onForwardClicked={() => viewModel.showWeek(1)}
        showLoading={loading}
        startDate={week.start}
      />
      <View role="radiogroup" style={styles.week}>
        {Array.from({ length: 7 }, (_, index) => week.start.plus({ days: index })).map((date) => {
          const { brush, floss } = viewModel.countsOn(date);
          const isSelected = selected !== undefined && date.equals(selected);
          // This copy is for the texts only. Luxon's equals compares the locale too, so onSelect
          // is given the plain date, which can match again.
          const day = date.setLocale(locale);
          // An unknown count is read out as 0; the mark is merely transparent then and keeps its
          // space.
          const counts = [sprintf(labels.brushValue, brush ?? 0), sprintf(labels.flossValue, floss ?? 0)];
          return (
            <Touchable
              accessibilityLabel={[
                day.toLocaleString({ day: 'numeric', month: 'long', weekday: 'long' }),
                ...counts,
              ].join(', ')}
              aria-checked={isSelected}
              disabled={date > today}
              key={date.toMillis()}
              onPress={() => onSelect(date)}
              role="radio"
              style={[styles.day, isSelected && styles.selectedDay, date > today && styles.futureDay]}
              testID={`engagement.dental.day.${date.weekday}`}
            >
              <Caption maxFontSizeMultiplier={1.3}>{day.toLocaleString({ weekday: 'narrow' })}</Caption>
              <H6 maxFontSizeMultiplier={1.3}>{date.day}</H6>
              <View style={[styles.mark, { opacity: brush || floss ? 1 : 0 }]} />
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}
