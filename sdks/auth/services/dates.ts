import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

/** From a date as it is typed, "MM/DD/YYYY", to the commercial back end's "YYYY-MM-DD". */
export function toWireDate(typed: string): string {
  return DateTime.fromFormat(typed, LuxonDateFormat.MM_DD_YYYY).toFormat(LuxonDateFormat.YYYY_MM_DD);
}
