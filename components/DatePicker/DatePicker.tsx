/*
 * Lets a person mark one day in a month grid and confirm it with a button. `month` is the page
 * shown and `selected` the marked day; they are independent, so paging keeps the selection.
 * `MonthHeader` changes the month, while the grid is given the limits, the selection and the press
 * handler through `CalendarContext`. No date reaches the caller until the button is pressed.
 */
import { DateTime } from 'luxon';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatDate } from '@core/format';
import { DateFormat } from '@core/models';
import { CalendarContext, MonthGrid, type Overrides } from '@ui';

import { BottomDrawer } from '../BottomDrawer/BottomDrawer';
import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import { type KitLanguage, useKitLanguage } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { MonthHeader } from './MonthHeader';

interface DatePickerProps {
  buttonText: string;
  /** Of the confirmed date. */
  dateFormat?: DateFormat;
  /**
   * Goes to the drawer as its title, while `title` is a line of text above the calendar.
   */
  header?: string;
  /** The member's own, unless it is given. */
  language?: string;
  /** "YYYY-MM-DD", as is `minDate`. */
  maxDate?: string;
  minDate?: string;
  onClose?: () => void;
  /** The caller then closes the picker. */
  onSelectDate: (date: string) => void;
  styleOverrides?: Overrides<StyleTree['datepicker']>;
  title?: string;
}

const selectSheet = (tree: StyleTree) => tree.datepicker;

/** The month of today, or of the limit that is nearest to it. */
function getFirstMonth(minDate: string | undefined, maxDate: string | undefined): DateTime {
  const today = DateTime.now();
  // A missing limit is replaced by today, which leaves the clamp below without effect on that
  // side.
  const [earliest, latest] = [minDate, maxDate].map((date) => (date ? DateTime.fromISO(date) : today));
  // The upper limit is applied first and the lower one last, so `minDate` wins if the two cross.
  // With today 10 May and a `maxDate` of 31 March, `min` gives 31 March and the picker opens on
  // March.
  return DateTime.max(DateTime.min(today, latest ?? today), earliest ?? today);
}

/** A month's days in a drawer. A day is pressed, and then confirmed. */
export function DatePicker({
  buttonText,
  dateFormat = DateFormat.MM_DD_YYYY,
  header,
  language,
  maxDate,
  minDate,
  onClose,
  onSelectDate,
  styleOverrides,
  title,
}: DatePickerProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const membersLanguage = useKitLanguage();
  // A given language is compared as a whole, ignoring case: 'ES' gives Spanish, while 'es-MX'
  // gives English like any other text.
  const shownLanguage: KitLanguage = language ? (language.toLowerCase() === 'es' ? 'es' : 'en') : membersLanguage;
  // Undefined until a day is pressed, and until then the confirm button does nothing.
  const [selected, setSelected] = useState<string>();
  // The initialiser runs on mount only, so limits that change later do not move the shown month.
  const [month, setMonth] = useState(() => getFirstMonth(minDate, maxDate));

  const theme = styles.calendarTheme;
  // The context value keeps its identity as long as the listed inputs do. `setSelected` is stable,
  // so it needs no entry in the list.
  const calendar = useMemo(
    () => ({
      locale: shownLanguage,
      maxDate,
      minDate,
      onDayPress: setSelected,
      selected,
      styles: {
        dayText: theme.textDayStyle,
        selected: {
          dayCircle: { backgroundColor: theme.selectedDayBackgroundColor },
          dayText: { color: theme.selectedDayTextColor },
        },
        today: { dayCircle: { borderColor: theme.todayTextColor }, dayText: { color: theme.todayTextColor } },
      },
    }),
    [maxDate, minDate, selected, shownLanguage, theme],
  );

  return (
    <BottomDrawer
      onClosePressed={onClose}
      showTavrin={false}
      showing
      styleOverrides={styles.bottomDrawer}
      title={header}
    >
      {title ? <KitText look={styles.titleText}>{title}</KitText> : null}
      <View style={[layout.calendar, { backgroundColor: theme.calendarBackground }]}>
        <MonthHeader
          language={shownLanguage}
          maxDate={maxDate}
          minDate={minDate}
          month={month}
          onMonthChange={setMonth}
          theme={theme}
        />
        <CalendarContext value={calendar}>
          <MonthGrid firstDay={1} month={month} />
        </CalendarContext>
      </View>
      <Button
        accessibilityLabel={buttonText}
        buttonText={buttonText}
        onPress={() => selected && onSelectDate(formatDate(selected, dateFormat))}
        styleOverrides={styles.button}
        testID={buttonText}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
    </BottomDrawer>
  );
}

const layout = StyleSheet.create({ calendar: { padding: 10 } });
