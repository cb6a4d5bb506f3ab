/*
 * Turns the raw answers of the device API into the data classes that the screens use. The summary
 * and the connections are first checked for a field that marks them as such, and throw without
 * one, which DeviceIntegrationService turns into an ApiFailure. Charts take the list that fits the
 * interval asked for and key its values by day. Nothing is kept between calls.
 */
import { findDay } from '@core/format';

import type {
  DeviceTypeRecord,
  DeviceTypesAnswer,
  MetricList,
  SummaryAnswer,
  SummaryMetric,
} from '../../clients/DeviceIntegrationApi';
import { ChartData } from '../data/ChartData';
import { type Connection, DeviceConnectionsData } from '../data/connections';
import type { LocalDateRange } from '../data/LocalDateRange';
import { toEpochDay, toLocalDate } from '../data/localDates';
import { MetricType, metricTypes, SECONDS_PER_HOUR } from '../data/metrics';
import { type HealthMetric, Measurements, SummaryData } from '../data/SummaryData';

const toHealthMetric = ({ lastUpdatedTMS, value }: SummaryMetric): HealthMetric => ({
  lastUpdated: lastUpdatedTMS,
  value,
});

/**
 * Names that the app does not know are dropped from a device's supported metrics by this guard.
 */
const isMetricType = (name: string): name is MetricType => metricTypes.some((type) => type === name);

/** Of a metric without a value there is no measurement. */
const isMeasured = ({ value }: SummaryMetric) => value !== undefined && value !== null;

/** An answer of another kind must not look like a member without devices. */
function checkAnswer(isKnown: boolean): void {
  if (!isKnown) throw new Error('The answer is not about devices');
}

export function toSummaryData({ devices, metrics }: SummaryAnswer): SummaryData {
  // One of the two fields is enough, even if its list is empty: an answer with no metrics in its
  // list passes, and one with neither field throws.
  checkAnswer(devices !== undefined || metrics !== undefined);
  const byName = new Map((metrics ?? []).map((metric) => [metric.name, metric]));
  // Goes through the app's own metric types and not the answer's, so each of them gets an entry
  // even when the answer leaves it out.
  const entriesOf = <Value>(read: (metric: SummaryMetric | undefined) => Value) =>
    new Map(metricTypes.map((type) => [type, read(byName.get(type))]));
  // Newly connected devices count as conflicts only while the answer raises its conflict flag.
  const conflicts = devices?.conflictInd ? (devices.newlyConnectedDeviceTypes ?? []) : [];
  return new SummaryData(
    new Measurements(
      new Map(
        metricTypes.flatMap((type) => {
          const metric = byName.get(type);
          // The empty array makes flatMap leave the metric out. A value of 0 is a measurement and
          // stays.
          return metric && isMeasured(metric) ? [[type, toHealthMetric(metric)] as const] : [];
        }),
      ),
    ),
    entriesOf((metric) => metric?.connectedDeviceTypes ?? []),
    entriesOf((metric) => metric?.selectedDeviceType || undefined),
    conflicts.map(({ deviceType, deviceTypeName, supportedMetrics }) => ({
      deviceDisplayName: deviceTypeName,
      deviceType,
      metricTypes: supportedMetrics.filter(isMetricType),
    })),
  );
}

/**
 * The answer holds neither of the two added fields. Devices marked as special are made by
 * SpecialDevice instead.
 */
const toConnection = (record: DeviceTypeRecord): Connection => ({ ...record, isSpecial: false, tagline: '' });

const TOKEN = 'token=';

/**
 * The token is taken from the first disconnect url that has one: a url ending in "token=abc" gives
 * "abc". With no such url the result is undefined.
 */
function findMarketplaceToken(connections: readonly Connection[]): string | undefined {
  const url = connections.find(({ disconnectUrl }) => disconnectUrl?.includes(TOKEN))?.disconnectUrl;
  return url?.slice(url.indexOf(TOKEN) + TOKEN.length);
}

export function toDeviceConnectionsData(answer: DeviceTypesAnswer): DeviceConnectionsData {
  checkAnswer(answer.deviceTypes !== undefined || answer.validicUserId !== undefined);
  const connections = (answer.deviceTypes ?? []).map(toConnection);
  const account = {
    accessToken: answer.validicMobileToken,
    marketplaceToken: findMarketplaceToken(connections),
    orgId: answer.validicOrgId,
    proxyId: answer.validicProxyId,
    userId: answer.validicUserId,
  };
  return new DeviceConnectionsData(account, connections);
}

/** By day of the epoch. A month without a day counts as its first; what is no date is left out. */
export function toDateDoubleMap(logs: readonly { date: string; value?: number }[] = []): Map<number, number> {
  // When two logs fall on one day, the later one in the list wins.
  return new Map(
    logs.flatMap(({ date, value }) => {
      const day = findDay(date);
      return day && value !== undefined && value !== null ? [[toEpochDay(toLocalDate(day)), value] as const] : [];
    }),
  );
}

export function toChartData(lists: readonly MetricList[], metricType: MetricType, range: LocalDateRange): ChartData {
  // With no list for this interval, both sets of logs are read as empty and the chart has no
  // values, which is not a failure.
  const list = lists.find(({ intervalType }) => intervalType === range.interval);
  const read = (logs: MetricList['logs']) => {
    const values = toDateDoubleMap(logs);
    if (metricType !== MetricType.Sleep) return values;
    // Sleep arrives in seconds and is charted in hours: 27000 becomes 7.5. Other metrics keep
    // their values.
    return new Map(Array.from(values, ([day, seconds]) => [day, seconds / SECONDS_PER_HOUR]));
  };
  return new ChartData(read(list?.logs), range, read(list?.selfReportLogs));
}
