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
import { rememberFor } from '../../state';
import { page } from '../../web/page';

const { ActivityTrackingIntervalType: Interval, MetricType: Metric } = Engagement;

/** Where the health-data vendor lets members connect a partner's device. */
const HOST = 'devices.example';

type Device = { name: string; metrics: readonly string[] };

const DEVICES: Record<string, Device> = {
  fitbit: { name: 'Fitbit', metrics: [Metric.Steps, Metric.Sleep, Metric.Weight, Metric.Calories] },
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
};

interface Tracking {
  connected: Set<string>;
  /** Connected since the sources were last chosen. */
  isNew?: string;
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
  const tracking: Tracking = { connected: new Set(), sources: new Map() };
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

/** The member's day, which may not be ours. */
const todayOf = ({ params }: Call) =>
  DateTime.utc()
    .plus({ hours: Number(params.timezoneOffset ?? 0) })
    .startOf('day');

function latestValue(mbrUid: string, metric: string, today: DateTime): number {
  for (let days = 0; days < 30; days++) {
    const value = valueOn(mbrUid, metric, today.minus({ days }));
    if (value !== undefined) return value;
  }
  return 0;
}

function getSummary(call: Call): SummaryResponse {
  const { person } = call;
  const { connected, isNew, sources } = trackingOf(person);
  const metrics = Object.values(Metric).map((name) => {
    const selected = sources.get(name);
    const devices = [...connected].filter((device) => feeds(device, name));
    return {
      lastUpdatedTMS: selected && timeFromNow(0),
      connectedDeviceTypes: selected && !devices.includes(selected) ? [...devices, selected] : devices,
      name,
      selectedDeviceType: selected,
      value: selected ? latestValue(person.mbrUid, name, todayOf(call)) : undefined,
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
  const logs: { date: string; value: number }[] = [];
  const isMonthly = intervalType === Interval.Monthly;
  if (trackingOf(person).sources.has(metricType)) {
    const byMonth = new Map<string, number[]>();
    for (let day = DateTime.fromISO(startDate, { zone: 'utc' }); day <= end; day = day.plus({ days: 1 })) {
      const value = valueOn(person.mbrUid, metricType, day);
      if (value === undefined) continue;
      const month = day.startOf('month').toISODate() ?? '';
      byMonth.set(month, [...(byMonth.get(month) ?? []), value]);
      if (!isMonthly) logs.push({ date: day.toISODate() ?? '', value });
    }
    for (const [date, values] of isMonthly ? byMonth : []) {
      logs.push({ date, value: Math.round(values.reduce((sum, value) => sum + value, 0) / values.length) });
    }
  }
  return { metricLists: [{ intervalType, logs, metricType }] };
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

export const activityTracking: SandboxFeature = {
  operations: {
    GET_ACTIVITY_TRACKING_INTEGRATIONS: getIntegrations,
    GET_ACTIVITY_TRACKING_METRICS: getMetrics,
    GET_ACTIVITY_TRACKING_SUMMARY: getSummary,
    UPDATE_METRIC_INTEGRATIONS: updateSources,
  },
  routes: (app) =>
    app
      .get(`/web/${HOST}/connect/:type`, connectPage)
      .get(`/web/${HOST}/allow/:type`, allow)
      .get(`/web/${HOST}/deny/:type`, (c) => goBack(c, '?error=access_denied'))
      .get(`/web/${HOST}/disconnect/:type`, disconnect),
};
