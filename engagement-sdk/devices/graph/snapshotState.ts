/*
 * Describes how far the loading of a summary has come, and answers two questions about a loaded
 * one: whether a device is lacking for the metric, and how its value reads.
 */
import type { ApiFailure } from '../../core/ApiFailure';
import { formatMetricMeasurement, MetricType } from '../data/metrics';
import type { SummaryData } from '../data/SummaryData';

export const NO_DATA_VALUE = '---';

/** Members write these down themselves, so that no device is missed. */
const NUTRITION = [MetricType.Calories, MetricType.Carbs, MetricType.Protein, MetricType.Fat];

export type SnapshotState =
  | { status: 'loading' }
  | { error: ApiFailure; status: 'error' }
  | { metricType: MetricType; status: 'ready'; summaryData: SummaryData };

type Ready = Extract<SnapshotState, { status: 'ready' }>;

/** A weight of 0 is none. */
function getValue({ metricType, summaryData }: Ready): number | undefined {
  const value = summaryData.healthMetricForType(metricType)?.value;
  // Only for weight does 0 become undefined and read as the placeholder; 0 steps are formatted
  // like other values.
  return metricType === MetricType.Weight && value === 0 ? undefined : value;
}

/**
 * False for the nutrition metrics whatever the summary says, so they do not lead to the invitation
 * to link a device.
 */
export const hasNoDevice = ({ metricType, summaryData }: Ready): boolean =>
  !NUTRITION.includes(metricType) && !summaryData.hasDeviceForMetric(metricType);

export function formatSnapshot(state: Ready, locale: string): string {
  const value = getValue(state);
  return value === undefined ? NO_DATA_VALUE : formatMetricMeasurement(state.metricType, value, locale);
}
