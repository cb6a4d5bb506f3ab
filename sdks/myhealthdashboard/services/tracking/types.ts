import type { DateTime } from 'luxon';

import type { Engagement } from '@core/models';

export interface TrackedMetric {
  /** The devices that can feed it. */
  connectedDeviceTypes?: string[];
  /** An `Engagement.MetricType`, or one that the back end has added since. */
  name: string;
  /** The device that feeds it. */
  selectedDeviceType?: string;
  /** Sleep is in seconds. */
  value?: number;
}

/** A device that can feed metrics which others feed already. */
export interface ConflictingIntegration {
  connectedTMS?: string;
  displayName: string;
  supportedMetrics: string[];
  type: string;
}

export interface ActivityTrackingSummary {
  conflict?: ConflictingIntegration;
  metrics: TrackedMetric[];
}

export interface Integration {
  /** Where the member lets the partner share data with us. */
  connectUrl?: string;
  /** A plain GET of it ends the connection. The phone's own health store has none. */
  disconnectUrl?: string;
  displayName: string;
  isConnected?: boolean;
  type: string;
}

/** The member's account with the health-data vendor. */
export interface VendorAccount {
  validicMobileToken?: string;
  validicOrgId?: string;
  validicUserId?: string;
}

export interface ActivityTrackingIntegrations extends VendorAccount {
  integrations: Integration[];
}

interface MetricLog {
  date: DateTime;
  value: number;
}

export interface MetricHistory {
  deviceLogs?: MetricLog[];
  intervalType: Engagement.ActivityTrackingIntervalType;
  /** The totals, whatever they come from. */
  logs: MetricLog[];
  metricType: Engagement.MetricType;
  selfReportLogs?: (MetricLog & { minutes?: number })[];
}

export interface MetricHistoriesRequest {
  endDate: string;
  intervalType: Engagement.ActivityTrackingIntervalType;
  metricTypes: readonly Engagement.MetricType[];
  startDate: string;
}

export interface MetricSource {
  name: string;
  selectedDeviceType?: string;
}
