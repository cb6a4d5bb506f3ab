import type { EngagementContent } from '../../content';
import type { images } from '../../images';

export type DeviceLabels = EngagementContent['deviceIntegration'];

/** By the back end's names, in the order in which they are listed. */
export enum MetricType {
  Steps = 'steps',
  Weight = 'weight',
  Sleep = 'sleep',
  Calories = 'calories',
  Carbs = 'carbs',
  Protein = 'protein',
  Fat = 'fat',
  Brush = 'brush',
  Floss = 'floss',
}

export const metricTypes = Object.values(MetricType);

export enum MetricInterval {
  daily = 'D',
  /** Each value is dated the first of its month. */
  monthly = 'M',
}

export const SECONDS_PER_HOUR = 3600;
const SECONDS_PER_MINUTE = 60;

/** The names under which the back end knows the phones' own health stores. */
export const APPLE_HEALTH_DEVICE_TYPE = 'apple_health';
export const HEALTH_CONNECT_DEVICE_TYPE = 'android_health_connect';

export const metricTypeToName = (labels: DeviceLabels, type: MetricType): string => labels[type];

export const metricTypeToSnapshotCaption = (labels: DeviceLabels, type: MetricType): string => labels[`${type}Caption`];

export function metricTypeToIcon(svg: (typeof images)['svg'], type: MetricType) {
  return {
    [MetricType.Brush]: svg.Dental,
    [MetricType.Calories]: svg.Calories,
    [MetricType.Carbs]: svg.Carbs,
    [MetricType.Fat]: svg.Fat,
    [MetricType.Floss]: svg.Dental,
    [MetricType.Protein]: svg.Protein,
    [MetricType.Sleep]: svg.Sleep,
    [MetricType.Steps]: svg.Steps,
    [MetricType.Weight]: svg.Weight,
  }[type];
}

function formatSleep(seconds: number): string {
  const minutes = Math.round(seconds / SECONDS_PER_MINUTE);
  return `${Math.trunc(minutes / 60)}h ${minutes % 60}m`;
}

/** Sleep is in seconds: 27,000 reads "7h 30m". */
export function formatMetricMeasurement(type: MetricType, value: number, locale: string): string {
  if (type === MetricType.Sleep) return formatSleep(value);
  const maximumFractionDigits = type === MetricType.Steps ? 0 : 1;
  return new Intl.NumberFormat(locale, { maximumFractionDigits }).format(value);
}
