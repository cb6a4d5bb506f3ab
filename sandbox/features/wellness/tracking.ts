import type { Context } from 'hono';
import { html } from 'hono/html';
import { DateTime } from 'luxon';
import { z } from 'zod';

import { Engagement } from '@core/models';
import type {
  IntegrationsResponse,
  MetricsResponse,
  SummaryResponse,
} from '@sdks/myhealthdashboard/services/tracking/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { timeFromNow } from '../../clock';
import type { Person } from '../../members';
import { rememberFor } from '../../state';
import { page } from '../../web/page';
import { reportedBy } from './rewards';

const { ActivityTrackingIntervalType: Interval, MetricType: Metric } = Engagement;

/** Where the health-data vendor lets members connect a partner's device. */
const HOST = 'devices.example';

type Device = { name: string; metrics: readonly string[] };

/** What only the wellness area's own screens show. */
const NUTRIENTS = ['carbs', 'protein', 'fat'];

const METRICS: string[] = [...Object.values(Metric), ...NUTRIENTS];

const DEVICES: Record<string, Device> = {
  fitbit: { name: 'Fitbit', metrics: [Metric.Steps, Metric.Sleep, Metric.Weight, Metric.Calories, ...NUTRIENTS] },
  garmin: { name: 'Garmin', metrics: [Metric.Steps, Metric.Sleep] },
  oralb: { name: 'Oral-B', metrics: [Metric.Brush, Metric.Floss] },
  withings: { name: 'Withings', metrics: [Metric.Weight, Metric.Sleep] },
};

/** A usual day of each metric, and how far a day may be from it. Sleep is in seconds. */
const USUAL: Record<string, [value: number, spread: number]> = {
  [Metric.Steps]: [7200, 5200],
  [Metric.Weight]: [164, 2],
  [Metric.Calories]: [1950, 500],
  [Metric.Sleep]: [26_100, 7200],
  [Metric.Brush]: [2, 1],
  [Metric.Floss]: [1, 1],
  carbs: [230, 60],
  fat: [70, 20],
  protein: [85, 25],
};

/** What a member has told by hand of a day. */
interface Report {
  date: string;
  metric: string;
  minutes?: number;
  value: number;
}

interface Tracking {
  connected: Set<string>;
  /** Connected since the sources were last chosen. */
  isNew?: string;
  reports: Report[];
  /** The device that feeds each metric. */
  sources: Map<string, string>;
}

const feeds = (device: string, metric: string) => DEVICES[device]?.metrics.includes(metric) ?? false;

function connect(tracking: Tracking, device: string) {
  tracking.connected.add(device);
  tracking.isNew = device;
  for (const metric of DEVICES[device]?.metrics ?? []) {
    if (!tracking.sources.has(metric)) tracking.sources.set(metric, device);
  }
}

const FIRST_DEVICES: Partial<Record<string, string>> = { c1001: 'garmin', c2001: 'withings' };

const trackingOf = rememberFor(({ mbrUid }): Tracking => {
  const tracking: Tracking = { connected: new Set(), reports: [], sources: new Map() };
  const device = FIRST_DEVICES[mbrUid];
  if (device) connect(tracking, device);
  tracking.isNew = undefined;
  return tracking;
});

/** The same figure for the same day each time, and none for a day on which the device stayed at home. */
function valueOn(mbrUid: string, metric: string, day: DateTime): number | undefined {
  const [value, spread] = USUAL[metric] ?? [0, 0];
  const seed = `${mbrUid}${metric}${day.toISODate()}`
    .split('')
    .reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 9973, 7);
  // Neighbouring days differ in their last sign only, and must not look alike.
  const share = ((seed * 7919) % 9973) / 9973;
  if (share < 0.1) return undefined;
  return Math.max(0, Math.round(value + spread * (share - 0.5)));
}

/** What a member says of a night, or of brushing, is about the whole day. Of everything else they add to what is known. */
const isWhole = (metric: string) => [Metric.Brush, Metric.Floss, Metric.Sleep].some((whole) => whole === metric);

function reportsOn({ reports }: Tracking, metric: string, date: string | null): Report[] {
  const found = reports.filter((report) => report.metric === metric && report.date === date);
  return isWhole(metric) ? found.slice(-1) : found;
}

const sumOf = (reports: Report[]) => reports.reduce((sum, { value }) => sum + value, 0);

/** What the chosen device measured and what the member reported. */
function totalOn(person: Person, metric: string, day: DateTime): number | undefined {
  const tracking = trackingOf(person);
  const reports = reportsOn(tracking, metric, day.toISODate());
  const isMeasured = tracking.sources.has(metric) && !(isWhole(metric) && reports.length > 0);
  const measured = isMeasured ? valueOn(person.mbrUid, metric, day) : undefined;
  return measured === undefined && reports.length === 0 ? undefined : (measured ?? 0) + sumOf(reports);
}

/** The member's day, which may not be ours. */
const todayOf = ({ params }: Call) =>
  DateTime.utc()
    .plus({ hours: Number(params.timezoneOffset ?? 0) })
    .startOf('day');

function latestValue(person: Person, metric: string, today: DateTime): number | undefined {
  for (let days = 0; days < 30; days++) {
    const value = totalOn(person, metric, today.minus({ days }));
    if (value !== undefined) return value;
  }
  return trackingOf(person).sources.has(metric) ? 0 : undefined;
}

function getSummary(call: Call): SummaryResponse {
  const { person } = call;
  const { connected, isNew, sources } = trackingOf(person);
  const metrics = METRICS.map((name) => {
    const selected = sources.get(name);
    const devices = [...connected].filter((device) => feeds(device, name));
    return {
      lastUpdatedTMS: selected && timeFromNow(0),
      connectedDeviceTypes: selected && !devices.includes(selected) ? [...devices, selected] : devices,
      name,
      selectedDeviceType: selected,
      value: latestValue(person, name, todayOf(call)),
    };
  });
  const supportedMetrics = metrics
    .filter(({ name, selectedDeviceType }) => isNew && feeds(isNew, name) && selectedDeviceType !== isNew)
    .map(({ name }) => name);
  const device = isNew && DEVICES[isNew];
  return {
    devices:
      device && supportedMetrics.length > 0
        ? {
            conflictInd: true,
            newlyConnectedDeviceTypes: [{ deviceType: isNew, deviceTypeName: device.name, supportedMetrics }],
          }
        : { conflictInd: false },
    metrics,
  };
}

function getIntegrations({ person }: Call): IntegrationsResponse {
  const { connected } = trackingOf(person);
  const query = `?member=${person.mbrUid}`;
  return {
    deviceTypes: Object.entries(DEVICES).map(([type, { name }]) => ({
      displayName: name,
      isConnected: connected.has(type),
      type,
      ...(connected.has(type)
        ? { disconnectUrl: `https://${HOST}/disconnect/${type}${query}` }
        : { connectUrl: `https://${HOST}/connect/${type}${query}` }),
    })),
    validicMobileToken: `mobile-${person.mbrUid}`,
    validicOrgId: 'tavrin',
    validicUserId: `user-${person.mbrUid}`,
  };
}

function getMetrics(call: Call): MetricsResponse {
  const { params, person } = call;
  const { endDate = '', intervalType = '', metricType = '', startDate = '' } = params;
  const end = DateTime.min(DateTime.fromISO(endDate, { zone: 'utc' }), todayOf(call));
  const isMonthly = intervalType === Interval.Monthly;
  const byPeriod = new Map<string, { reported: Report[]; values: number[] }>();
  for (let day = DateTime.fromISO(startDate, { zone: 'utc' }); day <= end; day = day.plus({ days: 1 })) {
    const value = totalOn(person, metricType, day);
    if (value === undefined) continue;
    const date = (isMonthly ? day.startOf('month') : day).toISODate() ?? '';
    const period = byPeriod.get(date) ?? { reported: [], values: [] };
    period.values.push(value);
    period.reported.push(...reportsOn(trackingOf(person), metricType, day.toISODate()));
    byPeriod.set(date, period);
  }
  const logs = Array.from(byPeriod, ([date, { values }]) => ({
    date,
    value: Math.round(values.reduce((sum, value) => sum + value, 0) / values.length),
  }));
  const selfReportLogs = Array.from(byPeriod, ([date, { reported, values }]) => ({
    date,
    minutes: reported.reduce((sum, { minutes = 0 }) => sum + minutes, 0),
    value: Math.round(sumOf(reported) / values.length),
  })).filter(({ minutes, value }) => minutes > 0 || value > 0);
  return { metricLists: [{ intervalType, logs, metricType, selfReportLogs }] };
}

const reportBody = z.object({
  reportedActivities: z.array(
    z.object({
      activityCode: z.string(),
      activityCompletionDate: z.string(),
      activityInfo: z.array(z.record(z.string(), z.union([z.number(), z.string()]))),
    }),
  ),
});

/** A minute of any activity counts as so many steps. */
const STEPS_PER_MINUTE = 120;

/** How each amount of a report counts. */
const reported: Record<string, (amount: number) => Omit<Report, 'date'>> = {
  brush: (value) => ({ metric: Metric.Brush, value }),
  calories: (value) => ({ metric: Metric.Calories, value }),
  floss: (value) => ({ metric: Metric.Floss, value }),
  hours: (hours) => ({ metric: Metric.Sleep, value: hours * 3600 }),
  minutes: (minutes) => ({ metric: Metric.Steps, minutes, value: minutes * STEPS_PER_MINUTE }),
  steps: (value) => ({ metric: Metric.Steps, value }),
};

function addReports(call: Call) {
  const { reports } = trackingOf(call.person);
  for (const { activityCode, activityCompletionDate, activityInfo } of call.parse(reportBody).reportedActivities) {
    reportedBy(call.person).add(activityCode);
    const date = DateTime.fromFormat(activityCompletionDate, 'MM/dd/yyyy').toISODate() ?? '';
    for (const [kind, amount] of activityInfo.flatMap((info) => Object.entries(info))) {
      const read = reported[kind];
      if (read && typeof amount === 'number') reports.push({ date, ...read(amount) });
    }
  }
  return { status: 'success' };
}

const sourcesBody = z.object({ metrics: z.array(z.object({ name: z.string(), selectedDeviceType: z.string() })) });

function updateSources(call: Call): void {
  const tracking = trackingOf(call.person);
  for (const { name, selectedDeviceType } of call.parse(sourcesBody).metrics) {
    if (selectedDeviceType) tracking.sources.set(name, selectedDeviceType);
    else tracking.sources.delete(name);
  }
  tracking.isNew = undefined;
}

const memberOf = (c: Context) => trackingOf({ mbrUid: c.req.query('member') ?? '' });

function connectPage(c: Context) {
  const type = c.req.param('type') ?? '';
  const name = DEVICES[type]?.name ?? type;
  const query = new URL(c.req.url).search;
  const target = `/web/${HOST}`;
  return c.html(
    page(
      name,
      html`<p class="card">Tavrin Health would like to read what your ${name} measures.</p>
        <p class="card" lang="es">Tavrin Health desea leer lo que mide su ${name}.</p>
        <a class="button" href="${target}/allow/${type}${query}">Allow / Permitir</a>
        <a class="button" href="${target}/deny/${type}${query}">Cancel / Cancelar</a>`,
    ),
  );
}

/** Back to the app's address, of which the sandbox has a stand-in. */
function goBack(c: Context, query = '') {
  const address = new URL(c.req.query('redirect_uri') ?? '');
  return c.redirect(`/web/${address.host}${address.pathname}${query}`);
}

function allow(c: Context) {
  connect(memberOf(c), c.req.param('type') ?? '');
  return goBack(c);
}

function disconnect(c: Context) {
  const type = c.req.param('type') ?? '';
  const { connected, sources } = memberOf(c);
  connected.delete(type);
  for (const [metric, device] of sources) {
    if (device !== type) continue;
    const other = [...connected].find((candidate) => feeds(candidate, metric));
    if (other) sources.set(metric, other);
    else sources.delete(metric);
  }
  return c.body(null, 204);
}

/** The app's own port, to which a page cannot connect: the app listens to the channel of that name. */
const backInApp = (c: Context) =>
  c.html(
    page(
      'Tavrin Health',
      html`<p class="card">You can go back to the app.</p>
        <p class="card" lang="es">Puede volver a la aplicación.</p>
        <script>
          new BroadcastChannel('loopback:' + location.pathname.split(':')[1].split('/')[0]).postMessage('');
        </script>`,
    ),
  );

export const activityTracking: SandboxFeature = {
  operations: {
    GET_ACTIVITY_TRACKING_INTEGRATIONS: getIntegrations,
    GET_ACTIVITY_TRACKING_METRICS: getMetrics,
    GET_ACTIVITY_TRACKING_SUMMARY: getSummary,
    UPDATE_METRIC_INTEGRATIONS: updateSources,
    selfReportedActivityRequest: addReports,
  },
  routes: (app) =>
    app
      .get('/web/:port{127\\.0\\.0\\.1:[0-9]+}/', backInApp)
      .get(`/web/${HOST}/connect/:type`, connectPage)
      .get(`/web/${HOST}/allow/:type`, allow)
      .get(`/web/${HOST}/deny/:type`, (c) => goBack(c, '?error=access_denied'))
      .get(`/web/${HOST}/disconnect/:type`, disconnect),
};
