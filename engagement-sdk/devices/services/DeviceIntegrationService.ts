/*
 * Reads the member's devices, choices and measurements from the API and hands the raw answers to
 * the transforms. The summary and the connections are each kept for a short time, and a new answer
 * is also published on a subject for those who follow it. Readers get an ApiFailure as a value and
 * have to test for it with hasFailed, while setMetricDevices throws. Daily logs are the exception
 * among the readers: there a failure looks like nothing reported.
 */
import { BehaviorSubject } from '@core/events';
import { refreshAfter } from '@core/service';
import { consoleLog } from '@core/utils';
import type { HttpResponse } from '@platform/http';

import { DeviceIntegrationApi, type MetricList } from '../../clients/DeviceIntegrationApi';
import { ApiFailure, hasFailed } from '../../core/ApiFailure';
import type { ServiceScope } from '../../core/types';
import { DocumentService } from '../../documents/DocumentService';
import type { DevicesCmsContent } from '../../documents/types/plans';
import { ActivityId } from '../../selfReported/activityIds';
import { formatApiDate } from '../../utils/dates';
import type { ChartData } from '../data/ChartData';
import type { DeviceConnectionsData, VendorUser } from '../data/connections';
import { LocalDateRange } from '../data/LocalDateRange';
import { type Clock, type LocalDate, systemClock, toLocalDate } from '../data/localDates';
import { MetricInterval, MetricType, metricTypes } from '../data/metrics';
import type { SummaryData } from '../data/SummaryData';
import { toChartData, toDeviceConnectionsData, toSummaryData } from './transforms';

const SECONDS_KEPT = 20;

/** How far back the reports of a day are looked up, today included, unless an earlier day is asked for. */
const DAYS_OF_REPORTS = 30;

interface Kept<Data> {
  data: Data;
  time: number;
}

/** By day, as "MM/DD/YYYY". */
export interface DailyLogs {
  dailyLogs: ReadonlyMap<string, number>;
  minutesLogs: ReadonlyMap<string, number>;
}

const isoDate = (date: LocalDate) => date.toFormat('yyyy-MM-dd');

/** The offset of the member's zone in whole hours, towards zero. */
export const tzOffsetHours = (clock: Clock): number => Math.trunc(clock().offset / 60) + 0;

const NOTHING_REPORTED: ReadonlyMap<string, number> = new Map();

/**
 * Only the first list counts, and without one the map is empty. A log that lacks the amount counts
 * as 0, and of two logs for the same day the later one wins.
 */
const byDay = ([list]: MetricList[], amount: 'minutes' | 'value'): ReadonlyMap<string, number> =>
  new Map(list?.selfReportLogs?.map((log) => [formatApiDate(log.date), log[amount] ?? 0]));

/** The member's devices and what they measure. */
export class DeviceIntegrationService {
  /** The member's account with the health-data vendor, for the phone's own health store. */
  readonly $validicUserData = new BehaviorSubject<VendorUser | undefined>(undefined);
  readonly $selectedDeviceTypes: BehaviorSubject<SummaryData['selectedDeviceTypes']>;
  private cachedSummary?: Kept<SummaryData>;
  private cachedDeviceTypes?: Kept<DeviceConnectionsData>;
  private readonly api: DeviceIntegrationApi;
  private readonly contentService: DocumentService<DevicesCmsContent>;
  private readonly mbrUid: string;

  constructor(
    scope: ServiceScope,
    private readonly clock: Clock = systemClock,
  ) {
    this.mbrUid = scope.serviceParams.mbrUid;
    this.api = new DeviceIntegrationApi(scope.serviceParams.basePath, scope.fetchApi);
    this.contentService = new DocumentService(scope, 'DEVICE_INTEGRATION_RN_V1', 'deviceTagLines');
    // Each metric has a key from the start, with no device. SpecialDevice compares maps by
    // identity to tell this state from a loaded summary in which nothing is chosen, so each load
    // must publish a new map.
    this.$selectedDeviceTypes = new BehaviorSubject<SummaryData['selectedDeviceTypes']>(
      new Map(metricTypes.map((type) => [type, undefined])),
    );
  }

  /** Gives a device to each metric that has devices and none chosen. */
  async loadSummaryAndAutoFixEdgeCase(refresh: boolean): Promise<ApiFailure | SummaryData> {
    const summary = await this.loadSummary(refresh);
    if (hasFailed(summary) || !summary.needsFixingEdgeCase) return summary;
    try {
      // This relies on setMetricDevices throwing: a failed change ends in the catch, and the
      // member still gets the summary that was read before it.
      await this.setMetricDevices(summary.getFixedMetricMapping());
    } catch {
      consoleLog.warn('DeviceIntegration: Could not fix edge case scenario.');
      return summary;
    }
    // Plain loadSummary, so a summary that still needs fixing is returned as it is and cannot
    // start another round.
    return this.loadSummary(true);
  }

  async loadSummary(refresh: boolean): Promise<ApiFailure | SummaryData> {
    // Drops the kept connections too, so the next loadConnectionData also goes to the API.
    if (refresh) this.clearCache();
    if (this.isFresh(this.cachedSummary)) return this.cachedSummary.data;
    try {
      const answer = await this.api.deviceIntegrationControllerSummary(
        this.mbrUid,
        this.getTimezoneOffset(),
        refresh ? 'y' : undefined,
        'true',
      );
      // An answer that is not about devices throws here, before anything is published or kept, and
      // comes back as an ApiFailure.
      const data = toSummaryData(answer);
      this.$selectedDeviceTypes.next(data.selectedDeviceTypes);
      this.cachedSummary = { data, time: this.now() };
      return data;
    } catch (error) {
      return new ApiFailure(error);
    }
  }

  async loadConnectionData(): Promise<ApiFailure | DeviceConnectionsData> {
    if (this.isFresh(this.cachedDeviceTypes)) return this.cachedDeviceTypes.data;
    try {
      const data = toDeviceConnectionsData(await this.api.deviceIntegrationControllerDeviceTypes(this.mbrUid));
      // Published only for a new answer. A kept one returns earlier, without telling the
      // subscribers again.
      this.$validicUserData.next(data.validicUserData);
      this.cachedDeviceTypes = { data, time: this.now() };
      return data;
    } catch (error) {
      return new ApiFailure(error);
    }
  }

  async loadDeviceTagLines(): Promise<ApiFailure | DevicesCmsContent['deviceTagLines']> {
    try {
      return (await this.contentService.getContent()).deviceTagLines;
    } catch (error) {
      consoleLog.warn('Error loading device tag lines ', error);
      return new ApiFailure(error);
    }
  }

  /**
   * Each pair is a metric and the device type chosen for it. A failure is logged and thrown on, so
   * callers must catch it.
   */
  async setMetricDevices(pairs: readonly (readonly [MetricType, string])[]): Promise<HttpResponse> {
    try {
      const metrics = pairs.map(([name, selectedDeviceType]) => ({ name, selectedDeviceType }));
      return await refreshAfter(
        () => this.api.deviceIntegrationControllerUpdateMetricDeviceTypeMapping(this.mbrUid, { metrics }),
        this,
      );
    } catch (error) {
      consoleLog.warn('Error setting metric devices ', error);
      throw error;
    }
  }

  getChartData(
    metricType: MetricType,
    interval: MetricInterval,
    start: LocalDate,
    end: LocalDate,
  ): Promise<ApiFailure | ChartData> {
    const range = new LocalDateRange(start, end, interval);
    return this.readMetric((lists) => toChartData(lists, metricType, range), metricType, range);
  }

  /** What the member has reported by hand lately. */
  async getDailyLogs(activityId: string, since?: LocalDate): Promise<DailyLogs> {
    const end = toLocalDate(this.clock());
    // Both ends count, hence one day less: on 30 June this gives 1 June, which makes 30 days.
    const recent = end.minus({ days: DAYS_OF_REPORTS - 1 });
    // An earlier since widens the range, and a later one is ignored.
    const range = new LocalDateRange(since && since < recent ? since : recent, end, MetricInterval.daily);
    // A failure becomes an empty map here, so one failed question does not take the other's answer
    // with it.
    const ask = async (metricType: MetricType, kind: string, amount: 'minutes' | 'value') => {
      const amounts = await this.readMetric((lists) => byDay(lists, amount), metricType, range, kind);
      return hasFailed(amounts) ? NOTHING_REPORTED : amounts;
    };
    // Sleep asks one question, so its minutes fall back to the default. An activity that is
    // neither sleep nor steps asks nothing and gets two empty maps.
    const [dailyLogs = NOTHING_REPORTED, minutesLogs = NOTHING_REPORTED] = await Promise.all(
      activityId === ActivityId.SLEEP
        ? [ask(MetricType.Sleep, 'selfreport', 'value')]
        : activityId === ActivityId.STEPS
          ? [ask(MetricType.Steps, 'selfreportsteps', 'value'), ask(MetricType.Steps, 'selfreportminutes', 'minutes')]
          : [],
    );
    return { dailyLogs, minutesLogs };
  }

  clearCache(): void {
    this.cachedSummary = undefined;
    this.cachedDeviceTypes = undefined;
  }

  getTimezoneOffset(): number {
    // An offset of 330 minutes gives 5 and one of -210 gives -3. For -30 Math.trunc gives -0,
    // which the added 0 turns into plain 0.
    return tzOffsetHours(this.clock);
  }

  /** An answer that cannot be read has failed like one that never came. */
  private async readMetric<Data>(
    read: (lists: MetricList[]) => Data,
    metricType: MetricType,
    { endInclusive, interval, start }: LocalDateRange,
    selfReportKind?: string,
  ): Promise<ApiFailure | Data> {
    try {
      const { metricLists } = await this.api.deviceIntegrationControllerMetrics(
        this.mbrUid,
        this.getTimezoneOffset(),
        metricType,
        interval,
        isoDate(start),
        isoDate(endInclusive),
        selfReportKind,
      );
      // Without the list it is no answer about a metric, and not one without values.
      if (!metricLists) throw new Error('The answer is not about a metric');
      return read(metricLists);
    } catch (error) {
      return new ApiFailure(error);
    }
  }

  private now(): number {
    // In seconds, to match SECONDS_KEPT.
    return this.clock().toMillis() / 1000;
  }

  /**
   * The limit itself still counts: what was kept at second 100 is fresh up to and including second
   * 120. As a type guard it lets the callers read data without another check.
   */
  private isFresh<Data>(kept: Kept<Data> | undefined): kept is Kept<Data> {
    return kept !== undefined && kept.time + SECONDS_KEPT >= this.now();
  }
}
