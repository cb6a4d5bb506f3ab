import { DateTime } from 'luxon';

import { getServerTime } from '@core/utils';

/** By the back end's clock: a phone whose own is behind would leave the newest claims out. */
export const getToday = (): DateTime => DateTime.fromJSDate(getServerTime()).startOf('day');
