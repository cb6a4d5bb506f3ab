/*
 * Represents a span of days and joins or cuts such spans. A range that ends before it starts is
 * empty, and the methods rely on that instead of null.
 */
import { DateTime } from 'luxon';

import type { LocalDate } from './localDates';
import { MetricInterval } from './metrics';

/** Days from the first to the last, both counted. */
export class LocalDateRange {
  constructor(
    readonly start: LocalDate,
    readonly endInclusive: LocalDate,
    readonly interval: MetricInterval,
  ) {}

  /**
   * Ends one day before it starts, so contains is false for every date.
   */
  static empty(interval = MetricInterval.daily): LocalDateRange {
    return new LocalDateRange(DateTime.utc(1970, 1, 2), DateTime.utc(1970, 1, 1), interval);
  }

  isEmpty(): boolean {
    return this.endInclusive < this.start;
  }

  contains(date: LocalDate): boolean {
    return this.start <= date && date <= this.endInclusive;
  }

  /** Of ranges that overlap or touch. */
  union(other: LocalDateRange): LocalDateRange {
    // Empty ranges are returned around, as their 1970 dates would stretch the result.
    if (this.isEmpty()) return other;
    if (other.isEmpty()) return this;
    // Days in a gap between the two would count as contained.
    return new LocalDateRange(
      DateTime.min(this.start, other.start),
      DateTime.max(this.endInclusive, other.endInclusive),
      this.interval,
    );
  }

  intersection(other: LocalDateRange): LocalDateRange {
    const start = DateTime.max(this.start, other.start);
    const end = DateTime.min(this.endInclusive, other.endInclusive);
    return end < start ? LocalDateRange.empty(this.interval) : new LocalDateRange(start, end, this.interval);
  }
}
