/*
 * Shows the date picker step of the download dialog. A chosen day is first handed to the parent
 * through the callback, then the dialog goes back to the download level and the choice is tracked.
 */
import { DateTime } from 'luxon';

import { useAnalyticsOnFocus } from '@core/hooks';
import { LuxonDateFormat } from '@core/models';
import { DatePicker, useLevelTwoModalContext } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { LevelChange } from './useDownloadRecords';

const { ACTIONS, STATES } = MY_HEALTH_RECORDS_TAGS;

/**
 * Counted from now at each call. On 2024-03-10 the picker below runs from 2022-03-10 to
 * 2024-03-09, so today itself cannot be chosen.
 */
const daysBack = (duration: object) => DateTime.now().minus(duration).toFormat(LuxonDateFormat.YYYY_MM_DD);

export function DatePickerContainer({ onDateSelectionSubmit }: { onDateSelectionSubmit: (date: string) => void }) {
  const { content, metrics, styles } = useMyHealthRecordsContextOnly();
  const { changeLevel } = useLevelTwoModalContext();
  useAnalyticsOnFocus({ tag: STATES.SELECT_DATE_MODAL });

  const handleDateChange = (date: string) => {
    // Passed on before the level changes, so the parent has been given the date by the time the
    // dialog is told to go back.
    onDateSelectionSubmit(date);
    changeLevel(LevelChange.DOWLOADRECORDS);
    metrics.trackAction(ACTIONS.SELECT_DATE_MODAL_SELECT_BUTTON);
  };

  return (
    <DatePicker
      abbreviatedDayNames
      buttonText={content.shared.datePicker.selectDate}
      maxDate={daysBack({ days: 1 })}
      minDate={daysBack({ years: 2 })}
      onDateChange={handleDateChange}
      showActionButton
      styles={styles.datePickerContainer}
    />
  );
}
