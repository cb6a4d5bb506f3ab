/*
 * Holds the summary and the chart history of one metric, and loads older pieces as the member
 * moves back. initialize starts a metric: it drops running loads, empties the charts, then reads
 * the summary and the first piece side by side. Moving or changing tabs updates the selection
 * first and then asks for what is missing. Chart fetches run one at a time, and each one that ends
 * looks again, so they chain until the selected period is covered.
 */
import { BehaviorSubject } from '@core/events';

import { type ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { Engagement } from '../../core/Engagement';
import { BaseDeviceIntegrationViewModel } from '../BaseDeviceIntegrationViewModel';
import { ChartData } from '../data/ChartData';
import { LocalDateRange } from '../data/LocalDateRange';
import { type Clock, type LocalDate, systemClock, toLocalDate } from '../data/localDates';
import { MetricInterval, MetricType } from '../data/metrics';
import { type ChartDuration, chartDurations, chartDurationWeek } from './chartDurations';
import { hasNoDevice, type SnapshotState } from './snapshotState';

/**
 * displayedRange is what the member looks at and fetchedRange what has been read; they move
 * independently, and comparing their starts tells whether a piece is missing.
 */
interface ChartState {
  displayedRange: LocalDateRange;
  fetchedRange: LocalDateRange;
  isLoading: boolean;
}

/**
 * Data is kept by interval, so week and month share the daily values, while each duration keeps
 * its own position. The duration objects themselves are the keys: an equal copy of one would not
 * be found.
 */
interface ProgressGraphState {
  chartDatas: ReadonlyMap<MetricInterval, ChartData>;
  chartStates: ReadonlyMap<ChartDuration, ChartState>;
  snapshotState: SnapshotState;
}

interface FetchParams {
  duration: ChartDuration;
  endDate: LocalDate;
  metricType: MetricType;
  startDate: LocalDate;
}

function emptyCharts(today: LocalDate): Pick<ProgressGraphState, 'chartDatas' | 'chartStates'> {
  return {
    chartDatas: new Map(Object.values(MetricInterval).map((interval) => [interval, ChartData.empty()])),
    chartStates: new Map(
      chartDurations.map((duration) => [
        duration,
        {
          displayedRange: duration.initialDisplayedRange(today),
          fetchedRange: LocalDateRange.empty(duration.interval),
          isLoading: false,
        },
      ]),
    ),
  };
}

/** The history of one metric. It is loaded piece by piece, ever further back, and kept until another metric is shown. */
export class ProgressGraphViewModel extends BaseDeviceIntegrationViewModel<ProgressGraphState> {
  metricType = MetricType.Steps;
  selectedDuration = chartDurationWeek;
  readonly $fetchInProgress = new BehaviorSubject<FetchParams | undefined>(undefined);
  readonly $error = new BehaviorSubject<ApiFailure | undefined>(undefined);
  private lastFetchParams?: FetchParams;

  constructor(
    engagement: Engagement,
    private readonly clock: Clock = systemClock,
  ) {
    super(engagement);
    // Parameter properties are assigned only after super returns, so getInitialState uses
    // systemClock. The charts are built again here, now by the clock that was passed in.
    this.invalidateCache();
  }

  getInitialState(): ProgressGraphState {
    return { ...emptyCharts(toLocalDate(systemClock())), snapshotState: { status: 'loading' } };
  }

  async initialize(metricType: MetricType): Promise<void> {
    this.metricType = metricType;
    this.cancelFetchInProgressAndInvalidateCache();
    await Promise.all([this.fetchSummary(), this.fetch()]);
  }

  async fetchSummary(): Promise<void> {
    this.setState({ snapshotState: { status: 'loading' } });
    // The summary has a key of its own, apart from the chart loads. An empty result leaves the
    // state untouched, while a failure is stored for the snapshot alone and does not go to $error.
    const summary = await this.latest(() => this.loadSummary(false), 'summary');
    if (!summary) return;
    this.setState({
      snapshotState: hasFailed(summary)
        ? { error: summary, status: 'error' }
        : { metricType: this.metricType, status: 'ready', summaryData: summary },
    });
  }

  /** Loads the next piece. It ends where the last one began. */
  fetch(duration = this.selectedDuration): Promise<void> {
    // Take the week tab on Wednesday, May 15, 2024, with nothing loaded: six weeks are read, from
    // Monday, April 8 to May 15. If the merged data then starts on April 8, the next piece runs
    // from March 4 to April 8.
    const today = this.today();
    const { range } = this.getChartData(duration.interval);
    const endDate = range.isEmpty() ? today : range.start;
    return this.fetchData({
      duration,
      endDate,
      metricType: this.metricType,
      startDate: duration.getChunkStart(endDate),
    });
  }

  async retryLastFetch(): Promise<void> {
    // The parameters are stored when a fetch starts, so this throws only if none has ever started.
    // A retry repeats the same piece, whichever tab is open.
    if (!this.lastFetchParams) throw new Error('Only call this after a failed fetch');
    await this.fetchData(this.lastFetchParams);
  }

  async fetchIfNeeded(duration: ChartDuration): Promise<void> {
    this.selectedDuration = duration;
    // selectedDuration is a plain field outside the state, so this empty update serves as the
    // signal to redraw.
    this.setState({});
    await this.fetchMissingPiece();
  }

  onBackClicked(): void {
    // The day before the start lies in the previous period, whatever its length, and is then
    // aligned to it: from the week of May 13, May 12 leads to May 6-12.
    this.showPeriodOf(this.getSelectedChartState().displayedRange.start.minus({ days: 1 }));
  }

  onForwardClicked(): void {
    const { endInclusive } = this.getSelectedChartState().displayedRange;
    this.showPeriodOf(endInclusive.plus({ days: 1 }));
  }

  resetDateRange(): void {
    this.showPeriodOf(this.today());
  }

  get canGoForward(): boolean {
    // A period that contains today ends today or later, so this is false for it. onForwardClicked
    // does not ask; the caller disables the caret.
    return this.getSelectedChartState().displayedRange.endInclusive < this.today();
  }

  getSelectedChartState(): ChartState {
    return this.getChartState(this.selectedDuration);
  }

  getSelectedChartData(): ChartData {
    return this.getChartData(this.selectedDuration.interval);
  }

  getProgressGraphDisplayState(): ApiFailure | 'chart' | 'loading' | 'no device' {
    const { snapshotState } = this.state;
    // The order matters. Loaded data goes first, so the chart stays in place while an older piece
    // loads; the snapshot decides only when the interval has no data and its chart is not loading.
    if (!this.getSelectedChartData().hasNoData) return 'chart';
    if (this.getSelectedChartState().isLoading) return 'loading';
    if (snapshotState.status === 'ready') return hasNoDevice(snapshotState) ? 'no device' : 'chart';
    return snapshotState.status === 'loading' ? 'loading' : snapshotState.error;
  }

  private cancelFetchInProgressAndInvalidateCache(): void {
    this.dropLoads();
    // fetchData turns back while this holds a value, so it has to be emptied before initialize
    // fetches for the new metric.
    this.$fetchInProgress.next(undefined);
    this.$error.next(undefined);
    this.invalidateCache();
  }

  private invalidateCache(): void {
    this.selectedDuration = chartDurationWeek;
    this.setState(emptyCharts(this.today()));
  }

  private async fetchData(params: FetchParams): Promise<void> {
    // Once the running one ends, it goes on with what is missing by then.
    if (this.$fetchInProgress.getValue()) return;
    // The parameters are noted before the request, so that a retry can repeat them, and an earlier
    // error is cleared as soon as a new attempt begins.
    const { duration, endDate, metricType, startDate } = params;
    this.lastFetchParams = params;
    this.$fetchInProgress.next(params);
    this.$error.next(undefined);
    this.updateChartState(duration, { isLoading: true });

    const { interval } = duration;
    const chartData = await this.latest(() =>
      this.devicesRepository.getChartData(metricType, interval, startDate, endDate),
    );
    // $fetchInProgress is left alone here, because initialize may have begun another fetch that it
    // now belongs to.
    if (!chartData) return;
    // This has to be cleared before fetchMissingPiece runs below, or the next fetch would be
    // turned away.
    this.$fetchInProgress.next(undefined);
    if (!hasFailed(chartData)) this.mergeData(duration, chartData);
    else if (duration === this.selectedDuration && this.isPieceMissing(duration)) {
      // Returning here breaks the chain. Going on would find the same piece still missing and
      // request it again after each failure.
      this.$error.next(chartData);
      return;
    } else this.updateChartState(duration, { isLoading: false });
    // The member may have opened another tab, or gone back further than this piece reaches.
    void this.fetchMissingPiece();
  }

  private showPeriodOf(date: LocalDate): void {
    const { interval, leftAlign, rightAlign } = this.selectedDuration;
    const displayedRange = new LocalDateRange(leftAlign(date), rightAlign(date), interval);
    this.updateChartState(this.selectedDuration, { displayedRange });
    void this.fetchMissingPiece();
  }

  /** A failure is told only where the piece that failed would be. */
  private async fetchMissingPiece(): Promise<void> {
    // A fetch that starts clears the error itself. The other branch is for a member who has moved
    // to a period already loaded: the error goes, and isLoading is reset for every duration
    // because the failed one may not be the selected one.
    if (this.isPieceMissing(this.selectedDuration)) await this.fetch();
    else if (this.$error.getValue()) {
      this.$error.next(undefined);
      const states = Array.from(
        this.state.chartStates,
        ([key, state]) => [key, { ...state, isLoading: false }] as const,
      );
      this.setState({ chartStates: new Map(states) });
    }
  }

  private isPieceMissing(duration: ChartDuration): boolean {
    const { displayedRange, fetchedRange } = this.getChartState(duration);
    // Only the start is compared, as pieces reach back from today. With data from April 8, a
    // period starting on April 1 lacks a piece and one starting on May 1 does not.
    return fetchedRange.isEmpty() || displayedRange.start < fetchedRange.start;
  }

  private mergeData(duration: ChartDuration, chartData: ChartData): void {
    // Both daily durations get the merged range, so a piece loaded for the week spares the month a
    // request for the same days.
    const merged = this.getChartData(duration.interval).mergedWith(chartData);
    const chartStates = Array.from(this.state.chartStates, ([key, state]): [ChartDuration, ChartState] => [
      key,
      // Week and month read the same days.
      key.interval === duration.interval ? { ...state, fetchedRange: merged.range, isLoading: false } : state,
    ]);
    this.setState({
      chartDatas: new Map(this.state.chartDatas).set(duration.interval, merged),
      chartStates: new Map(chartStates),
    });
  }

  private updateChartState(duration: ChartDuration, changes: Partial<ChartState>): void {
    // State and map are copied rather than changed in place, so the previous state stays as it
    // was.
    const state = { ...this.getChartState(duration), ...changes };
    this.setState({ chartStates: new Map(this.state.chartStates).set(duration, state) });
  }

  private getChartState(duration: ChartDuration): ChartState {
    const state = this.state.chartStates.get(duration);
    if (!state) throw new Error(`There is no chart for a ${duration.duration}`);
    return state;
  }

  private getChartData(interval: MetricInterval): ChartData {
    return this.state.chartDatas.get(interval) ?? ChartData.empty();
  }

  private today(): LocalDate {
    return toLocalDate(this.clock());
  }
}
