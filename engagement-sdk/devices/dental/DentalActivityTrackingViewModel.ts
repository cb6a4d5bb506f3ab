/*
 * Holds one week of brushing and flossing counts and sends the member's reports for single days.
 * The week in the state steers the rest: load asks for both metrics over its range, and countsOn
 * looks a day up in what came back. A visit starts with open, and showWeek moves the range and
 * loads again. A save goes out first, then the cache is emptied and the week is read anew, so the
 * counts shown come from the back end and not from what was typed.
 */
import { settleByRepeating } from '@core/service';
import { consoleLog } from '@core/utils';

import type { ReportedActivity } from '../../clients/SelfReportedActivityApi';
import type { LoadingState } from '../../core/AbstractViewModel';
import { resultOf } from '../../core/ApiFailure';
import { ActivityId } from '../../selfReported/activityIds';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { ChartData } from '../data/ChartData';
import { LocalDateRange } from '../data/LocalDateRange';
import { type LocalDate, systemClock, toEpochDay, toLocalDate } from '../data/localDates';
import { MetricInterval, MetricType } from '../data/metrics';
import { DENTAL_ACTIVITY_NAME, LIMIT_BRUSH, LIMIT_FLOSS } from './dentalReport';

/**
 * Undefined means that nothing is known or given, which differs from a count of 0.
 */
interface DentalCounts {
  brush?: number;
  floss?: number;
}

interface DentalState extends LoadingState {
  brush?: ChartData;
  floss?: ChartData;
  isSaving: boolean;
  saveState?: 'failed' | 'saved';
  /** The shown week, from Sunday. */
  week: LocalDateRange;
}

/**
 * Luxon numbers Monday 1 to Sunday 7, so the remainder by 7 is the number of days since Sunday.
 * Wednesday 15 May 2024 gives 3 and the week of 12 to 18 May; a Sunday gives 0 and starts its own
 * week.
 */
function weekOf(date: LocalDate): LocalDateRange {
  const sunday = date.minus({ days: date.weekday % 7 });
  return new LocalDateRange(sunday, sunday.plus({ days: 6 }), MetricInterval.daily);
}

/** How often the member brushed and flossed, week by week. */
export class DentalActivityTrackingViewModel extends BaseDeviceIntegrationViewModel<DentalState> {
  getInitialState(): DentalState {
    return { isSaving: false, loading: true, week: weekOf(toLocalDate(systemClock())) };
  }

  load(): Promise<boolean> {
    const { endInclusive, interval, start } = this.state.week;
    const getCounts = (type: MetricType) => this.devicesRepository.getChartData(type, interval, start, endInclusive);
    return this.read(async () => {
      const [brush, floss] = await Promise.all([getCounts(MetricType.Brush), getCounts(MetricType.Floss)]);
      return { brush: resultOf(brush), floss: resultOf(floss) };
    });
  }

  open(): void {
    // What became of the last report was said at the last visit.
    this.setState({ saveState: undefined });
    void this.load();
  }

  showWeek(steps: number): void {
    const week = weekOf(this.state.week.start.plus({ weeks: steps }));
    // The old counts go at once, or their sums would stand under the new week until its own
    // arrive.
    this.setState({ brush: undefined, floss: undefined, saveState: undefined, week });
    void this.load();
  }

  get isThisWeek(): boolean {
    return this.state.week.contains(toLocalDate(systemClock()));
  }

  countsOn(date: LocalDate): DentalCounts {
    const day = toEpochDay(date);
    return { brush: this.state.brush?.data.get(day), floss: this.state.floss?.data.get(day) };
  }

  /** Takes the place of what was reported for the day; a count that is left out stays. True once it is accepted. */
  async save(date: LocalDate, { brush, floss }: DentalCounts): Promise<boolean> {
    // One report at a time, and none for an emulated user; the caller sees false and no saveState
    // is set.
    if (this.state.isSaving || this.isEmulatedUser) return false;
    this.setState({ isSaving: true, saveState: undefined });
    const report: ReportedActivity = {
      activityCode: ActivityId.STEPS,
      activityCompletionDate: date.toFormat('MM/dd/yyyy'),
      activityInfo: [
        ...(brush === undefined ? [] : [{ brush: Math.min(brush, LIMIT_BRUSH) }]),
        ...(floss === undefined ? [] : [{ floss: Math.min(floss, LIMIT_FLOSS) }]),
      ],
      activityName: DENTAL_ACTIVITY_NAME,
      userIdentifier: '',
    };
    try {
      const { status } = await settleByRepeating(() => this.services.selfReportingService.postSelfReporting([report]));
      // An answer with another status takes the same path as a failed request.
      if (status !== 'success') throw new Error('The report was not accepted');
    } catch (error) {
      consoleLog.warn('Failed to report brushing and flossing', error);
      this.setState({ isSaving: false, saveState: 'failed' });
      // The report may have arrived all the same.
      void this.refresh();
      return false;
    }
    this.setState({ isSaving: false, saveState: 'saved' });
    void this.refresh();
    return true;
  }

  private refresh(): Promise<boolean> {
    // Must come before load, which could otherwise be given the counts held from before the
    // report.
    this.devicesRepository.clearCache();
    return this.load();
  }
}
