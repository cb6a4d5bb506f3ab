import { DateTime } from 'luxon';

import { LuxonDateFormat } from '@core/models';

export const readDate = (text: string): DateTime => DateTime.fromFormat(text, LuxonDateFormat.YYYY_MM_DD);
