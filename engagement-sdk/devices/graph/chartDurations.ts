import { LocalDateRange } from '../data/LocalDateRange';
import type { LocalDate } from '../data/localDates';
import { MetricInterval } from '../data/metrics';

type DurationName = 'month' | 'week' | 'year';

/** What a tab of the chart shows at once. */
export interface ChartDuration {
  duration: DurationName;
  /** Where the next load begins that reaches back from a day. */
  getChunkStart: (end: LocalDate) => LocalDate;
  initialDisplayedRange: (today: LocalDate) => LocalDateRange;
  interval: MetricInterval;
  /** The first day of the period around a day. */
  leftAlign: (date: LocalDate) => LocalDate;
  rightAlign: (date: LocalDate) => LocalDate;
}

function durationOf(duration: DurationName, interval: MetricInterval, periodsLoaded: number): ChartDuration {
  // A week begins on Monday, as in the date field.
  const leftAlign = (date: LocalDate) => date.startOf(duration);
  const rightAlign = (date: LocalDate) => date.endOf(duration).startOf('day');
  return {
    duration,
    getChunkStart: (end) => leftAlign(end.minus({ [duration]: periodsLoaded - 1 })),
    initialDisplayedRange: (today) => new LocalDateRange(leftAlign(today), rightAlign(today), interval),
    interval,
    leftAlign,
    rightAlign,
  };
}

export const chartDurationWeek = durationOf('week', MetricInterval.daily, 6);
export const chartDurationMonth = durationOf('month', MetricInterval.daily, 3);
export const chartDurationYear = durationOf('year', MetricInterval.monthly, 2);

export const chartDurations = [chartDurationWeek, chartDurationMonth, chartDurationYear];
