/*
 * Turns the back end's tracking bodies into the types that screens use, and a choice of devices
 * into a request body. Dates become luxon values, interval and metric names become enum members,
 * and missing lists are either filled in or refused. The adapters hold no state, so one instance
 * can serve every call.
 */
import { readDay } from '@core/format';
import { Engagement } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';
import { asEnumOrUndefined } from '@core/utils';

import type {
  ActivityTrackingIntegrations,
  ActivityTrackingSummary,
  ConflictingIntegration,
  MetricHistory,
  MetricSource,
} from './types';
import type { IntegrationsResponse, MetricListDTO, MetricsResponse, SummaryResponse } from './wire';

const toInterval = asEnumOrUndefined(Engagement.ActivityTrackingIntervalType);
const toMetric = asEnumOrUndefined(Engagement.MetricType);

export class ActivityTrackingIntegrationsAdapter extends AbstractAdapter {
  transformResponse(body: IntegrationsResponse): ActivityTrackingIntegrations {
    // `findList` takes the list from `deviceTypes`. The second key tells an empty answer from a
    // wrong one: a body with neither key throws a TypeError. Spreading `body` carries the vendor
    // account's fields along.
    return { ...body, integrations: findList(body, 'deviceTypes', 'validicUserId') };
  }
}

/**
 * The new `date` follows the spread, so it replaces the text while the log's other fields, such as
 * `minutes`, stay.
 */
const withDate = <T extends { date: string }>(log: T) => ({ ...log, date: readDay(log.date) });

export class ActivityTrackingMetricsAdapter extends AbstractAdapter {
  transformResponse({ metricLists }: MetricsResponse): { metrics: MetricHistory[] } {
    // An undefined history becomes an empty list, which `flatMap` removes.
    return { metrics: metricLists.flatMap((list) => this.toHistory(list) ?? []) };
  }

  private toHistory(list: MetricListDTO): MetricHistory | undefined {
    const intervalType = toInterval(list.intervalType);
    const metricType = toMetric(list.metricType);
    const history = {
      ...list,
      deviceLogs: list.deviceLogs?.map(withDate),
      logs: (list.logs ?? []).map(withDate),
      selfReportLogs: list.selfReportLogs?.map(withDate),
    };
    // An interval or metric that the enums don't know makes the result undefined, so the whole
    // series is dropped. Otherwise the enum values replace the plain strings from `list`.
    return intervalType && metricType && { ...history, intervalType, metricType };
  }
}

export class ActivityTrackingSummaryAdapter extends AbstractAdapter {
  transformResponse(body: SummaryResponse): ActivityTrackingSummary {
    // A body with `devices` but no `metrics` gives an empty list; one with neither throws.
    return { ...body, conflict: this.conflictOf(body), metrics: findList(body, 'metrics', 'devices') };
  }

  private conflictOf({ devices }: SummaryResponse): ConflictingIntegration | undefined {
    // Only the first new device is reported, even if several conflict. Without the flag, the list
    // or an entry in it, there is no conflict.
    const device = devices?.conflictInd ? devices.newlyConnectedDeviceTypes?.[0] : undefined;
    return (
      device && {
        connectedTMS: device.connectedTMS,
        displayName: device.deviceTypeName,
        supportedMetrics: device.supportedMetrics,
        type: device.deviceType,
      }
    );
  }
}

export class UpdateMetricIntegrationsAdapter extends AbstractAdapter {
  /** The empty text stands for no device. */
  transformRequest({ metrics }: { metrics: MetricSource[] }) {
    return { metrics: metrics.map((metric) => ({ ...metric, selectedDeviceType: metric.selectedDeviceType ?? '' })) };
  }
}
