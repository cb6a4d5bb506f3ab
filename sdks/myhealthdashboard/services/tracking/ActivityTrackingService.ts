/*
 * Reads and changes a member's activity tracking: the summary, the integrations, the metric
 * histories and which device feeds which metric. A read fills in an endpoint, calls it through
 * `serviceProvider` and lets an adapter turn the body into the types that screens use. The public
 * read methods double as keys for cached results, so a method that changes something names the
 * reads it makes stale.
 */
import { DateTime } from 'luxon';

import { resourceCache } from '@core/sdk/resources';
import { AbstractService, refreshAfter } from '@core/service';
import { httpFetch } from '@platform/http';
import { outsideUrl } from '@platform/settings';

import type { DashboardServiceContext } from '../serviceContext';
import {
  ActivityTrackingIntegrationsAdapter,
  ActivityTrackingMetricsAdapter,
  ActivityTrackingSummaryAdapter,
  UpdateMetricIntegrationsAdapter,
} from './adapters';
import {
  GET_ACTIVITY_TRACKING_INTEGRATIONS,
  GET_ACTIVITY_TRACKING_METRICS,
  GET_ACTIVITY_TRACKING_SUMMARY,
  UPDATE_METRIC_INTEGRATIONS,
} from './endpoints';
import type { MetricHistoriesRequest, MetricSource } from './types';

/** The back end tells today from yesterday by the phone's distance from UTC, in whole hours. */
const utcOffset = () => Math.trunc(DateTime.now().offset / 60);

export class ActivityTrackingService extends AbstractService<DashboardServiceContext> {
  private readonly adapters = {
    integrations: new ActivityTrackingIntegrationsAdapter(),
    metrics: new ActivityTrackingMetricsAdapter(),
    summary: new ActivityTrackingSummaryAdapter(),
    updateMetricIntegrations: new UpdateMetricIntegrationsAdapter(),
  };

  /** With `refresh` the back end first asks the health-data vendor for what is new. */
  async getSummary({ refresh }: { refresh?: true } = {}) {
    // Without `refresh` the parameter is undefined rather than "n". The offset is cut towards
    // zero: 330 minutes give 5, and -210 give -3.
    const params = { mbrUid: this.mbrUid, timezoneOffset: utcOffset(), refresh: refresh && 'y', devices: true };
    const body = await this.serviceProvider.callService(GET_ACTIVITY_TRACKING_SUMMARY.setParams(params));
    return this.adapters.summary.transformResponse(body);
  }

  async getIntegrations() {
    const endpoint = GET_ACTIVITY_TRACKING_INTEGRATIONS.setParams({ mbrUid: this.mbrUid });
    return this.adapters.integrations.transformResponse(await this.serviceProvider.callService(endpoint));
  }

  /** A series for each metric, in their order. */
  async getMetricHistories({ metricTypes, ...range }: MetricHistoriesRequest) {
    // The requests run side by side, and `Promise.all` keeps the order of `metricTypes`. One
    // failed request fails the whole call. `getHistory` yields a list that is empty when the
    // adapter drops its series, so after `flat` there can be fewer series than metric types; find
    // one by its `metricType`, not by its index.
    const histories = await Promise.all(metricTypes.map((metricType) => this.getHistory({ ...range, metricType })));
    return { metrics: histories.flat() };
  }

  /** Has the back end ask the vendor for what is new, and every screen read it. */
  async refreshSummary() {
    const summary = await this.getSummary({ refresh: true });
    // Clearing comes after the awaited call, so a failed refresh throws first and leaves the
    // cached results in place. The histories go too, since they show the same measurements as the
    // summary.
    resourceCache(this.getSummary).clear();
    resourceCache(this.getMetricHistories).clear();
    return summary;
  }

  async updateMetricIntegrations(request: { metrics: MetricSource[] }): Promise<void> {
    const body = this.adapters.updateMetricIntegrations.transformRequest(request);
    // The reads are handed over as method references, not called here. The choice of device shows
    // in all three.
    await refreshAfter(
      () => this.serviceProvider.callService(UPDATE_METRIC_INTEGRATIONS.setParams({ mbrUid: this.mbrUid }), body),
      this.getIntegrations,
      this.getSummary,
      this.getMetricHistories,
    );
  }

  async disconnect(disconnectUrl: string): Promise<void> {
    // An error status comes back as a response with `ok` false, so it is checked by hand, after
    // `refreshAfter` has finished.
    const { ok, status } = await refreshAfter(() => httpFetch(outsideUrl(disconnectUrl)), this.getIntegrations);
    if (!ok) throw new Error(`The partner answered ${status}`);
  }

  /**
   * `request` is spread last, so a key of the same name in it would replace the member's id or the
   * offset.
   */
  private async getHistory(request: object & Record<string, string>) {
    const params = { mbrUid: this.mbrUid, timezoneOffset: utcOffset(), ...request };
    const body = await this.serviceProvider.callService(GET_ACTIVITY_TRACKING_METRICS.setParams(params));
    return this.adapters.metrics.transformResponse(body).metrics;
  }
}
