/*
 * Gives the shapes of the tracking bodies as the back end sends them, before the adapters convert
 * dates and names.
 */
import type { Integration, TrackedMetric, VendorAccount } from './types';

export interface SummaryResponse {
  /** Absent for a member who has connected none. */
  devices?: {
    conflictInd: boolean;
    newlyConnectedDeviceTypes?: {
      connectedTMS?: string;
      deviceType: string;
      deviceTypeName: string;
      supportedMetrics: string[];
    }[];
  };
  metrics?: TrackedMetric[];
}

export interface IntegrationsResponse extends VendorAccount {
  deviceTypes?: Integration[];
}

interface LogDTO {
  date: string;
  value: number;
}

export interface MetricListDTO {
  deviceLogs?: LogDTO[];
  /**
   * A plain string, as is `metricType`: the adapter checks both against its enums and drops the
   * list if either is unknown.
   */
  intervalType: string;
  logs?: LogDTO[];
  metricType: string;
  selfReportLogs?: (LogDTO & { minutes?: number })[];
}

export interface MetricsResponse {
  /**
   * Required, since the adapter maps over it without a fallback.
   */
  metricLists: MetricListDTO[];
}
