import { DateTime } from 'luxon';

import { capitalize } from '@core/format';
import type { Locale } from '@core/models';

/** "Monday, January 5, 2026" */
export const formatDay = (date: string, locale: Locale): string =>
  capitalize(DateTime.fromISO(date, { locale }).toLocaleString(DateTime.DATE_HUGE));
