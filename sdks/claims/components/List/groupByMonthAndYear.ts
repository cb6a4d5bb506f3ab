import type { DateTime } from 'luxon';

import { capitalize, formatDate } from '@core/format';
import { DateFormat, type Locale } from '@core/models';

export type GetDate<T> = (item: T) => string | DateTime;

/** One group for each month, in the order in which the months first appear. */
export function groupByMonthAndYear<T>(items: readonly T[], getDate: GetDate<T>, locale: Locale) {
  const groups = new Map<string, { data: T[]; title: string }>();
  for (const item of items) {
    const title = capitalize(formatDate(getDate(item), DateFormat.MMMM_YYYY, locale));
    const group = groups.get(title) ?? { data: [], title };
    group.data.push(item);
    groups.set(title, group);
  }
  return [...groups.values()];
}
