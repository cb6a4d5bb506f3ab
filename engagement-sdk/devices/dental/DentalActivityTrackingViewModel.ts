import { consoleLog } from '@core/utils';

import { ActivityId } from '../../selfReported/activityIds';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import type { ChartData } from '../data/ChartData';
import { LocalDateRange } from '../data/LocalDateRange';
import { type LocalDate, systemClock, toEpochDay, toLocalDate } from '../data/localDates';
import { MetricInterval, MetricType } from '../data/metrics';
import { type ApiFailure, hasFailed } from '../services/ApiFailure';
import { DENTAL_ACTIVITY_NAME, LIMIT_BRUSH, LIMIT_FLOSS } from './dentalReport';

interface DentalState {
  brush?: ChartData;
  error?: ApiFailure;
  floss?: ChartData;
  isLoading: boolean;
  isSaving: boolean;
  saveState?: 'failed' | 'saved';
  /** The shown week, from Sunday. */
  week: LocalDateRange;
}

function weekOf(date: LocalDate): LocalDateRange {
  const sunday = date.minus({ days: date.weekday % 7 });
  return new LocalDateRange(sunday, sunday.plus({ days: 6 }), MetricInterval.daily);
}

/** How often the member brushed and flossed, week by week. */
export class DentalActivityTrackingViewModel extends BaseDeviceIntegrationViewModel<DentalState> {
  private lastLoad = 0;

  getInitialState(): DentalState {
    return { isLoading: true, isSaving: false, week: weekOf(toLocalDate(systemClock())) };
  }

  async load(): Promise<void> {
    const load = ++this.lastLoad;
    const { endInclusive, interval, start } = this.state.week;
    this.setState({ error: undefined, isLoading: true });
    const [brush, floss] = await Promise.all(
      [MetricType.Brush, MetricType.Floss].map((type) =>
        this.devicesRepository.getChartData(type, interval, start, endInclusive),
      ),
    );
    if (load !== this.lastLoad || !brush || !floss) return;
    if (hasFailed(brush)) this.setState({ error: brush, isLoading: false });
    else if (hasFailed(floss)) this.setState({ error: floss, isLoading: false });
    else this.setState({ brush, floss, isLoading: false });
  }

  open(): void {
    // What became of the last report was said at the last visit.
    this.setState({ saveState: undefined });
    void this.load();
  }

  showWeek(steps: number): void {
    const week = weekOf(this.state.week.start.plus({ weeks: steps }));
    this.setState({ brush: undefined, floss: undefined, saveState: undefined, week });
    void this.load();
  }

  get isThisWeek(): boolean {
    return this.state.week.contains(toLocalDate(systemClock()));
  }

  countsOn(date: LocalDate): { brush?: number; floss?: number } {
    const day = toEpochDay(date);
    return { brush: this.state.brush?.data.get(day), floss: this.state.floss?.data.get(day) };
  }

  /** Adds to what the day has already. True once it is accepted. */
  async save(date: LocalDate, brush: number, floss: number): Promise<boolean> {
    if (this.state.isSaving || this.isEmulatedUser) return false;
    this.setState({ isSaving: true, saveState: undefined });
    try {
      const { status } = await this.services.selfReportingService.postSelfReporting([
        {
          activityCode: ActivityId.STEPS,
          activityCompletionDate: date.toFormat('MM/dd/yyyy'),
          activityInfo: [{ brush: Math.min(brush, LIMIT_BRUSH) }, { floss: Math.min(floss, LIMIT_FLOSS) }],
          activityName: DENTAL_ACTIVITY_NAME,
          userIdentifier: '',
        },
      ]);
      if (status !== 'success') throw new Error('The report was not accepted');
    } catch (error) {
      consoleLog.warn('Failed to report brushing and flossing', error);
      this.setState({ isSaving: false, saveState: 'failed' });
      return false;
    }
    this.devicesRepository.clearCache();
    this.setState({ isSaving: false, saveState: 'saved' });
    void this.load();
    return true;
  }
}
