import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';
import { getServerTime } from '@core/utils';

export const toWireDay = (date: DateTime) => date.toFormat(LuxonDateFormat.YYYY_MM_DD);

/**
 * The two years up to today, over which both lines list claims. The back end tells the day: a phone whose clock is behind
 * would leave the newest ones out.
 */
export function summaryWindow(): { start: string; end: string } {
  const today = DateTime.fromJSDate(getServerTime());
  return { start: toWireDay(today.minus({ years: 2 })), end: toWireDay(today) };
}
