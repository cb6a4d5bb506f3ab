import { parseFormDate } from '@core/format';
import { LuxonDateFormat } from '@core/models';

/** From a date as it is typed, "MM/DD/YYYY", to the commercial back end's "YYYY-MM-DD". */
export function toWireDate(typed: string): string {
  return parseFormDate(typed).toFormat(LuxonDateFormat.YYYY_MM_DD);
}
