import { LocalDateRange } from './LocalDateRange';
import { localDateOfEpochDay } from './localDates';

/** A value for each day of the epoch, or for the first day of each month. */
type Series = ReadonlyMap<number, number>;

/** One metric over time. */
export class ChartData {
  constructor(
    readonly data: Series,
    readonly range: LocalDateRange,
    /** The part of each value that the member reported by hand. */
    readonly selfReportLogs: Series,
  ) {}

  static empty(): ChartData {
    return new ChartData(new Map(), LocalDateRange.empty(), new Map());
  }

  get hasNoData(): boolean {
    return this.data.size === 0;
  }

  /** What is held already wins: another piece may know only a part of the month where the two meet. */
  mergedWith(other: ChartData): ChartData {
    return new ChartData(
      new Map([...other.data, ...this.data]),
      this.range.union(other.range),
      new Map([...other.selfReportLogs, ...this.selfReportLogs]),
    );
  }

  clippedToRange(range: LocalDateRange): ChartData {
    const clipped = this.range.intersection(range);
    const inside = [...this.data].filter(([day]) => clipped.contains(localDateOfEpochDay(day)));
    return new ChartData(new Map(inside), clipped, this.selfReportLogs);
  }

  /** What came from a device and what was reported, for each day that has a value. */
  combinedLogs(fromDay: number, toDay: number): { date: number; deviceLog: number; reportedLog: number }[] {
    return [...this.data]
      .filter(([date]) => fromDay <= date && date <= toDay)
      .map(([date, value]) => {
        const reportedLog = this.selfReportLogs.get(date) ?? 0;
        return { date, deviceLog: value - reportedLog, reportedLog };
      });
  }
}
