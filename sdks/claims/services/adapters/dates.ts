import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

export const toWireDay = (date: DateTime) => date.toFormat(LuxonDateFormat.YYYY_MM_DD);

/** The two years up to today, over which both lines list claims. */
export function summaryWindow(): { start: string; end: string } {
  const today = DateTime.now();
  return { start: toWireDay(today.minus({ years: 2 })), end: toWireDay(today) };
}
