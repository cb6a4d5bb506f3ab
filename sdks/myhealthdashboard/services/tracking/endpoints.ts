/*
 * Describes the calls for a member's devices and metrics, all below one base path; the services
 * import the constants taken from `endpointsOf`.
 */
import { endpointsOf, http } from '@core/service';

import type { IntegrationsResponse, MetricsResponse, SummaryResponse } from './wire';

const DEVICES = '/member/secure/api/tcp/engage/member/{mbrUid}/deviceintegration';

/**
 * Reading the histories and updating the sources share the path `/metrics` and differ only in the
 * HTTP method.
 */
export const trackingEndpoints = {
  GET_ACTIVITY_TRACKING_INTEGRATIONS: http.get<IntegrationsResponse>(`${DEVICES}/devicetypes`),
  GET_ACTIVITY_TRACKING_METRICS: http.get<MetricsResponse>(`${DEVICES}/metrics`),
  GET_ACTIVITY_TRACKING_SUMMARY: http.get<SummaryResponse>(`${DEVICES}/summary`),
  UPDATE_METRIC_INTEGRATIONS: http.put(`${DEVICES}/metrics`, { isRepeatable: true }),
};

export const {
  GET_ACTIVITY_TRACKING_INTEGRATIONS,
  GET_ACTIVITY_TRACKING_METRICS,
  GET_ACTIVITY_TRACKING_SUMMARY,
  UPDATE_METRIC_INTEGRATIONS,
} = endpointsOf(trackingEndpoints);
