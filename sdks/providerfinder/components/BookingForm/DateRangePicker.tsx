/*
 * Shows the chosen week between two arrows, and a calendar that opens below it. All state and date
 * arithmetic come from useDateRangePicker; what is here is layout and accessibility. Pressing the
 * range toggles the calendar, and choosing a day or the today button closes it again.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, DatePicker, Text, Touchable } from '@ui';

import { useDateRangePicker } from './useDateRangePicker';

export function DateRangePicker() {
  const picker = useDateRangePicker();
  const { content, getIcon, isDatePickerVisible, styles, testId } = picker;

  // Gives false while the calendar is open, which React renders as nothing, so a week is changed
  // either by the arrows or by the calendar. The icon has no text, hence the label for screen
  // readers.
  const arrow = (icon: Icon, label: string, isDisabled: boolean, onPress: () => void) =>
    !isDatePickerVisible && (
      <Touchable
        aria-label={label}
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.iconButton, isDisabled && styles.iconButtonDisabled]}
      >
        {getIcon(icon, { style: styles.weekSelectorIcon })}
      </Touchable>
    );

  // The range carries rangeRef because the accessibility focus returns to it when a choice closes
  // the calendar. Its text is a polite live region, so that a new week can be announced while the
  // focus is still on an arrow.
  return (
    <View>
      <View style={styles.container}>
        {arrow(Icon.ANGLE_LEFT, content.previousWeek, picker.isPreviousDisabled, picker.handlePreviousWeek)}
        <Touchable
          aria-expanded={isDatePickerVisible}
          aria-label={`${picker.dateRangeText}, ${content.selectDateRange}`}
          onPress={picker.handleDatePickerToggle}
          ref={picker.rangeRef}
          style={styles.dateTextContainer}
          testID={testId('range')}
        >
          {getIcon(Icon.CALENDAR, { style: styles.calendarIcon })}
          <Text aria-live="polite" style={styles.dateText}>
            {picker.dateRangeText}
          </Text>
        </Touchable>
        {arrow(Icon.ANGLE_RIGHT, content.nextWeek, picker.isNextDisabled, picker.handleNextWeek)}
      </View>
      {isDatePickerVisible && (
        <>
          <DatePicker
            abbreviatedDayNames
            current={picker.currentDate}
            maxDate={picker.maxDate}
            minDate={picker.minDate}
            onDateChange={picker.handleDateChange}
            selectedDate={picker.selectedDate}
          />
          <View style={styles.todayButtonContainer}>
            <Button
              disabled={picker.disableTodayButton}
              inverted
              onPress={picker.handleTodayPress}
              small
              title={content.today}
            />
          </View>
        </>
      )}
    </View>
  );
}
