/*
 * Keeps the state of the download form, decides when it may be sent, and runs the download. Edits
 * go through one helper that merges them into the values and dismisses an earlier error. A period
 * is either a preset range or the member's own start and end, told apart by whether range is set.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { usePdfDownload } from '@core/files';
import { getFullName } from '@core/format';
import { FilterByDateOption } from '@core/models';
import { consoleLog } from '@core/utils';

import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { CategoryType } from '../../services/types';

/**
 * The numbers are positions in the levels array of DownloadRecords, so the two must change
 * together.
 */
export enum LevelChange {
  DOWLOADRECORDS = 0,
  PICK_DATE = 1,
}

/** The ranges on offer, in months. */
export const MONTHS: Partial<Record<FilterByDateOption, number>> = {
  [FilterByDateOption.LAST_3_MONTHS]: 3,
  [FilterByDateOption.LAST_6_MONTHS]: 6,
  [FilterByDateOption.LAST_12_MONTHS]: 12,
  [FilterByDateOption.LAST_24_MONTHS]: 24,
};

export type DateField = 'end' | 'start';

/**
 * All categories and the last 12 months are chosen at first, which makes the untouched form ready
 * to send.
 */
const INITIAL_FORM = {
  categories: Object.values(CategoryType),
  /** Absent while the member gives dates of their own. */
  range: FilterByDateOption.LAST_12_MONTHS as FilterByDateOption | undefined,
};

type FormValues = typeof INITIAL_FORM & { [Field in DateField]?: DateTime };

export interface DownloadDrawerProps {
  onDrawerClose: () => void;
}

export function useDownloadRecords({ onDrawerClose }: DownloadDrawerProps) {
  const { content, myHealthRecordsService, state } = useMyHealthRecordsContextOnly();
  const texts = content.downloadRecords;
  const [values, setValues] = useState<FormValues>(INITIAL_FORM);
  // The field the next picked date goes to; set on pressing a date field, read in onDateChange.
  const [dateField, setDateField] = useState<DateField>('start');
  const { dismissError, download, hasFailed, isDownloading } = usePdfDownload((error) =>
    consoleLog.warn('Failed to download the health records', error),
  );

  const { categories, end, range, start } = values;
  // Own dates count only without a range. A start of 10 May with an end of 3 May is reversed; the
  // same day for both is allowed.
  const hasReversedDates = !range && Boolean(start && end && end < start);
  const change = (changes: Partial<FormValues>) => {
    dismissError();
    setValues({ ...values, ...changes });
  };

  async function onDownloadRecordsPress() {
    // Lists each category with a flag instead of sending only the chosen ones. The range goes out
    // in months, such as 12, or undefined for own dates.
    const request = {
      category: Object.values(CategoryType).map((categoryType) => ({
        categoryType,
        isChecked: categories.includes(categoryType),
      })),
      end,
      range: range && MONTHS[range],
      start,
      userId: getUserId(state),
    };
    await download({
      beforeOpen() {
        // Replaces the values instead of merging, which also drops start and end, as the initial
        // form has neither.
        setValues(INITIAL_FORM);
        onDrawerClose();
      },
      fileName: `${getFullName(state.selectedMember)} ${texts.fileName}`,
      load: () => myHealthRecordsService.getHealthRecords(request),
      successMessage: texts.notification,
    });
  }

  // Sending needs at least one category and either a range or both dates in order; one date alone
  // is not enough.
  return {
    canDownload: categories.length > 0 && Boolean(range ?? (start && end)) && !hasReversedDates,
    form: {
      ...values,
      hasFailed,
      hasReversedDates,
      onCategoriesChange: (next: CategoryType[]) => change({ categories: next }),
      onCustomDatePress: setDateField,
      onRangeChange: (next?: FilterByDateOption) => change({ range: next }),
    },
    isDownloading,
    onDateChange: (date: string) => change({ [dateField]: DateTime.fromISO(date) }),
    onDownloadRecordsPress: () => void onDownloadRecordsPress(),
  };
}

export type DownloadForm = ReturnType<typeof useDownloadRecords>['form'];
