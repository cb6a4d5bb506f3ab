import { DateTime } from 'luxon';

import { capitalize } from '@core/format';
import { Engagement } from '@core/models';

const { Daily, Monthly } = Engagement.ActivityTrackingIntervalType;

export const periods = ['week', 'month', 'year'] as const;

export type Period = (typeof periods)[number];

/** The days, or for a year the months, of the period that lies `stepsBack` before the present one. */
export function getPeriod(period: Period, stepsBack: number, now = DateTime.now()) {
  const start = now.minus({ [period]: stepsBack }).startOf(period);
  const end = start.endOf(period);
  const unit = period === 'year' ? 'months' : 'days';
  const slots = Array.from({ length: Math.round(end.diff(start, unit).as(unit)) }, (_, index) =>
    start.plus({ [unit]: index }),
  );
  return { end, intervalType: period === 'year' ? Monthly : Daily, slots, start };
}

/** The period's name, such as "Dec 21 – Dec 27, 2026". */
export function describePeriod(period: Period, { end, start }: { end: DateTime; start: DateTime }, locale: string) {
  if (period === 'year') return String(start.year);
  if (period === 'month') {
    return capitalize(start.setLocale(locale).toLocaleString({ month: 'long', year: 'numeric' }));
  }
  const day = { day: 'numeric', month: 'short' } as const;
  return `${start.setLocale(locale).toLocaleString(day)} – ${end.setLocale(locale).toLocaleString({ ...day, year: 'numeric' })}`;
}
