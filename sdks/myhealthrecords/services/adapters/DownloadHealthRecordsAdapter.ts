/*
 * Writes the download request with the ticked categories and the period as text.
 */
import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

import type { HealthRecordsDownloadRequest } from '../types';
import type { DownloadRequestWire } from '../wire';

function getPeriod({ end, range, start }: HealthRecordsDownloadRequest) {
  // Without a range, the start and end dates of the request apply. Otherwise the range counts
  // months back from today.
  if (!range) return { end, start };
  const now = DateTime.now();
  return { end: now.minus({ days: 1 }), start: now.minus({ months: range }) };
}

export class DownloadHealthRecordsAdapter {
  transformRequest(request: HealthRecordsDownloadRequest): DownloadRequestWire {
    const { end, start } = getPeriod(request);
    // A date that was not given is sent as an empty string.
    const write = (date?: DateTime) => date?.toFormat(LuxonDateFormat.Y_MM_DD) ?? '';
    return {
      include: request.category.filter(({ isChecked }) => isChecked).map(({ categoryType }) => categoryType),
      mcid: request.userId,
      period: { end: write(end), start: write(start) },
    };
  }
}
