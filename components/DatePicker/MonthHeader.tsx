/*
 * Draws the calendar's heading: month and year between two arrows, with a row of weekday initials
 * below. The shown month belongs to the parent: an arrow hands a new month to `onMonthChange`, and
 * the title follows on the next render.
 */
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { type KitLanguage, texts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { centered, square } from '../theming/shapes';
import { KitText } from '../Typography/KitText';
import { languages } from './languages';

interface MonthHeaderProps {
  language: KitLanguage;
  maxDate?: string;
  minDate?: string;
  month: DateTime;
  onMonthChange: (month: DateTime) => void;
  theme: StyleTree['datepicker']['calendarTheme'];
}

export function MonthHeader({ language, maxDate, minDate, month, onMonthChange, theme }: MonthHeaderProps) {
  // luxon counts months from 1 and the list from 0, hence the `month.month - 1` at the lookup.
  const { dayNamesShort, monthNames } = languages[language];
  const { nextMonth, previousMonth } = texts[language];
  // The list starts on Sunday. Sunday is taken off here and put back at the end below, so the
  // initials read M T W T F S S.
  const [sunday = '', ...weekdays] = dayNamesShort;

  // `plus` returns a new date and leaves `month` as it is. It also shortens the day where needed:
  // 31 January plus one month is the last day of February, not a day in March.
  const renderArrow = (name: IconNames, label: string, months: number, isDisabled: boolean) => (
    <Touchable
      accessibilityLabel={label}
      disabled={isDisabled}
      onPress={() => onMonthChange(month.plus({ months }))}
      style={[layout.arrow, isDisabled && layout.disabled]}
    >
      <Icon color={theme.monthTextColor} name={name} size={22} />
    </Touchable>
  );
  // The back arrow stops in the month that holds `minDate`. For a limit of 10 March, 1 March is
  // not after it, so the arrow is off; 1 April leaves it on.
  const isFirst = Boolean(minDate && month.startOf('month') <= DateTime.fromISO(minDate));
  // For a limit of 10 March, the end of March is past it and the forward arrow is off, while the
  // end of February leaves it on. A missing limit leaves its arrow on.
  const isLast = Boolean(maxDate && month.endOf('month') >= DateTime.fromISO(maxDate));

  return (
    <>
      <View style={layout.row}>
        {renderArrow(IconNames.ANGLE_LEFT, previousMonth, -1, isFirst)}
        <KitText
          accessibilityRole="header"
          aria-live="polite"
          look={{
            color: theme.monthTextColor,
            fontFamily: theme.textMonthFontFamily,
            fontSize: theme.textMonthFontSize,
            fontWeight: theme.textMonthFontWeight,
          }}
          maxFontSizeMultiplier={1.5}
        >
          {monthNames[month.month - 1]} {month.year}
        </KitText>
        {renderArrow(IconNames.ANGLE_RIGHT, nextMonth, 1, isLast)}
      </View>
      <View aria-hidden style={layout.row}>
        {[...weekdays, sunday].map((name, index) => (
          <KitText
            key={index}
            look={{
              color: theme.textSectionTitleColor,
              flex: 1,
              fontFamily: theme.textDayHeaderFontFamily,
              fontSize: theme.textDayHeaderFontSize,
              textAlign: 'center',
            }}
            maxFontSizeMultiplier={1.5}
          >
            {name}
          </KitText>
        ))}
      </View>
    </>
  );
}

const layout = StyleSheet.create({
  arrow: { ...centered, ...square(44) },
  disabled: { opacity: 0.3 },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
