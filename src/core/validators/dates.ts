import { DateTime } from 'luxon';

import { LuxonDateFormat } from '../models';

const parse = (text: string | undefined, pattern: LuxonDateFormat) =>
  DateTime.fromFormat(text ?? '', pattern, { locale: 'en-US' });

export function isValidDate(text: string | undefined, pattern: LuxonDateFormat = LuxonDateFormat.MM_DD_Y): boolean {
  return parse(text, pattern).isValid;
}

/** Today counts as not in the future; a text that is no date gives false. */
export function isNotFutureDate(text: string | undefined, pattern: LuxonDateFormat = LuxonDateFormat.MM_DD_Y): boolean {
  const date = parse(text, pattern);
  return date.isValid && date.startOf('day') <= DateTime.now();
}
