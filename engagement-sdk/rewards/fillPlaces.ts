import { findDay } from '@core/format';

import { formatApiDate } from '../utils/dates';

/** Puts each value where its place first stands in the editors' template. */
export const fillPlaces = (template: string, values: Record<string, number | string | undefined>): string =>
  // A function, because "$" has a meaning in a replacement text.
  Object.entries(values).reduce((text, [place, value]) => text.replace(place, () => String(value ?? '')), template);

/** "2024-01-05", with or without a time, as "01/05/2024"; nothing for what is no date. */
export function shownDate(date = ''): string {
  return findDay(date) ? formatApiDate(date) : '';
}
