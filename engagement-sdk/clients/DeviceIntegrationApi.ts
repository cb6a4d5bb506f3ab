/*
 * Describes the endpoints for a member's connected devices and the health metrics read from them.
 * The summary gives the latest value of each metric, the metrics endpoint gives dated logs, and
 * the mapping sets which device type a metric is taken from.
 */
import type { HttpResponse } from '@platform/http';

import { createApi, get, put } from './createApi';
import { MEMBER } from './paths';

export interface SummaryMetric {
  connectedDeviceTypes?: string[];
  /** When the latest value was read. */
  lastUpdatedTMS?: string;
  name: string;
  /**
   * With name, this forms the pair that the mapping endpoint takes for each metric.
   */
  selectedDeviceType?: string;
  /** The latest one; seconds for sleep. */
  value?: number;
}

export interface SummaryAnswer {
  devices?: {
    conflictInd: boolean;
    newlyConnectedDeviceTypes?: {
      connectedTMS?: string;
      deviceType: string;
      deviceTypeName: string;
      supportedMetrics: string[];
    }[];
  };
  metrics?: SummaryMetric[];
}

/**
 * Both URLs are optional, so isConnected alone does not promise a link to connect or disconnect
 * with.
 */
export interface DeviceTypeRecord {
  connectUrl?: string;
  disconnectUrl?: string;
  displayName: string;
  isConnected: boolean;
  logoUrl?: string;
  type: string;
}

export interface DeviceTypesAnswer {
  deviceTypes?: DeviceTypeRecord[];
  validicMobileToken?: string;
  validicOrgId?: string;
  validicProxyId?: string;
  validicUserId?: string;
}

export interface MetricList {
  /** "D" or "M". */
  intervalType: string;
  /**
   * A dated entry may come without a value, which is not the same as 0; a truthiness test would
   * mix them up.
   */
  logs?: { date: string; value?: number }[];
  metricType: string;
  /**
   * Kept apart from logs, and the only list whose entries can carry minutes.
   */
  selfReportLogs?: { date: string; minutes?: number; value?: number }[];
}

/**
 * Both reading endpoints for metrics want timezoneOffset right after mbrUid. The flags refresh and
 * selfReport are strings, so a boolean does not fit.
 */
export class DeviceIntegrationApi extends createApi({
  deviceIntegrationControllerDeviceTypes: get<(mbrUid: string) => DeviceTypesAnswer>(
    `${MEMBER}/deviceintegration/devicetypes`,
  ),
  deviceIntegrationControllerMetrics: get<
    (
      mbrUid: string,
      timezoneOffset: number,
      metricType: string,
      intervalType: string,
      startDate: string,
      endDate: string,
      selfReport?: string,
    ) => { metricLists?: MetricList[] }
  >(`${MEMBER}/deviceintegration/metrics`, {
    query: ['timezoneOffset', 'metricType', 'intervalType', 'startDate', 'endDate', 'selfReport'],
  }),
  deviceIntegrationControllerSummary: get<
    (mbrUid: string, timezoneOffset: number, refresh?: string, devices?: string) => SummaryAnswer
  >(`${MEMBER}/deviceintegration/summary`, { query: ['timezoneOffset', 'refresh', 'devices'] }),
  deviceIntegrationControllerUpdateMetricDeviceTypeMapping: put<
    (mbrUid: string, mapping: { metrics: { name: string; selectedDeviceType: string }[] }) => HttpResponse
  >(`${MEMBER}/deviceintegration/metrics`, { isRepeatable: true, rawResponse: true }),
}) {}
