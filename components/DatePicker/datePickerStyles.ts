/*
 * Turns the date picker colours of a scheme into styles for the drawer, the button, the calendar
 * and the title line. `DatePicker` passes the drawer and button parts on as overrides. It reads
 * `calendarTheme` key by key and also hands it to `MonthHeader`, so those keys are names that both
 * components rely on and not a style to apply as a whole.
 */
import type { ColorScheme } from '../theming/colors';
import { FontFamily, FontWeight } from '../theming/fonts';

const BOLD = 'SFProText-Bold';

export const defaultDatePickerStyles = ({ datepicker: colors }: ColorScheme) => ({
  bottomDrawer: {
    closeIcon: { color: colors.closeIcon },
    dialog: { padding: 0 },
    titleContainer: { marginBottom: 0, padding: 20 },
    titleText: { fontFamily: BOLD, fontSize: 20, lineHeight: 26 },
  },
  button: { buttonContainer: { flex: 1, margin: 30 } },
  /** In the calendar library's own words. */
  calendarTheme: {
    calendarBackground: colors.background,
    monthTextColor: colors.monthText,
    selectedDayBackgroundColor: colors.selectedDay,
    selectedDayTextColor: colors.selectedText,
    textDayFontFamily: BOLD,
    textDayFontSize: 12,
    textDayHeaderFontFamily: FontFamily.SFProTextRegular,
    textDayHeaderFontSize: 16,
    textDayStyle: { color: colors.textDay, fontFamily: BOLD, fontSize: 14, fontWeight: FontWeight.Bold },
    textMonthFontFamily: BOLD,
    textMonthFontSize: 18,
    textMonthFontWeight: FontWeight.Bold,
    textSectionTitleColor: colors.titleText,
    todayTextColor: colors.todayText,
  },
  titleText: {
    color: colors.titleText,
    fontFamily: FontFamily.SFProTextRegular,
    fontSize: 15,
    paddingHorizontal: 20,
  },
});
