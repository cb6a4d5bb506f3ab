/*
 * Shows a calendar in a dialog and hands over the chosen day only on saving. The outer component
 * deals with analytics and visibility, and the inner one keeps the choice while the dialog is
 * open. Dates are reduced to the start of their local day on the way in, as the calendar compares
 * exact moments.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { type StateAnalytics, useStateAnalytics } from '../../analytics';
import { useComponentsContent } from '../../content';
import { Dialog } from '../Dialog/Dialog';
import { Text } from '../Text/Text';
import { Calendar } from './Calendar';

export interface DatePickerModalProps extends StateAnalytics {
  date?: Date;
  /** Says what the day is for. */
  label?: string;
  maxDate?: Date;
  minDate?: Date;
  /**
   * Gets the start of the chosen day in local time. `visible` stays with the caller, who has to
   * clear it after this call.
   */
  onConfirm: (date: Date) => void;
  onDismiss: () => void;
  testID?: string;
}

// What the app deals with: birth dates, services and plan years.
export const EARLIEST_DATE = new Date(1900, 0, 1);
export const LATEST_DATE = new Date(2100, 11, 31);

/** A calendar in which one day is chosen. */
export function DatePickerModal({ analyticsState, analyticsStateProperties, ...props }: DatePickerModalProps) {
  // Called before the test of `visible`, because a hook has to run on each render, also while the
  // dialog is closed.
  useStateAnalytics({ analyticsState, analyticsStateProperties, visible: props.visible });
  // Closing unmounts the inner component, so a choice that was not saved is gone and the next
  // opening starts from `date` again.
  return props.visible ? <OpenDatePicker {...props} /> : null;
}

const toDay = (date: Date) => DateTime.fromJSDate(date).startOf('day');

// Seven days side by side need the room.
const WIDE = { marginHorizontal: 8, paddingHorizontal: 12 };

function OpenDatePicker({
  date,
  label,
  maxDate = LATEST_DATE,
  minDate = EARLIEST_DATE,
  onConfirm,
  onDismiss,
  testID,
  visible,
}: Omit<DatePickerModalProps, keyof Omit<StateAnalytics, 'visible'>>) {
  const content = useComponentsContent('datePicker');
  // Read once, on mounting. A `date` that changes while the dialog is open does not replace the
  // choice.
  const [selected, setSelected] = useState<DateTime | undefined>(() => date && toDay(date));
  return (
    <Dialog
      actions={[
        { label: content.close, onPress: onDismiss },
        { disabled: !selected, label: content.save, onPress: () => selected && onConfirm(selected.toJSDate()) },
      ]}
      desktopWidth={400}
      onDismiss={onDismiss}
      testID={testID}
      title={label ?? content.selectSingle}
      tokens={WIDE}
      visible={visible}
    >
      <Text aria-live="polite" color="Schemes/On Surface Variant" variant="bodyLarge">
        {selected
          ? selected.setLocale(content.locale).toLocaleString(DateTime.DATE_MED_WITH_WEEKDAY)
          : content.selectSingle}
      </Text>
      <Calendar maxDate={toDay(maxDate)} minDate={toDay(minDate)} onChange={setSelected} selected={selected} />
    </Dialog>
  );
}
