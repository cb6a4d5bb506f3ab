import { formatLabel } from '@core/format';
import { Engagement } from '@core/models';

export const MetricCategory = Engagement.MetricCategory;

const { MetricType } = Engagement;

export const metricsCategoryMap: Record<Engagement.MetricCategory, readonly Engagement.MetricType[]> = {
  [MetricCategory.Steps]: [MetricType.Steps],
  [MetricCategory.Weight]: [MetricType.Weight],
  [MetricCategory.Calories]: [MetricType.Calories],
  [MetricCategory.Sleep]: [MetricType.Sleep],
  [MetricCategory.Dental]: [MetricType.Brush, MetricType.Floss],
};

/** Fills `${hours}` and `${minutes}` from seconds. */
export const formatDuration = (template: string, seconds: number) =>
  formatLabel(template, { hours: Math.floor(seconds / 3600), minutes: Math.floor((seconds % 3600) / 60) });
