/*
 * Links a plan's category to the metric that can measure it, and tells whether a device tracks
 * that metric. A category missing from the map has no metric, so lookups can give `undefined`.
 */
import { Engagement } from '@core/models';

import { metricsCategoryMap } from '../../components/tracking/metrics';
import type { ActivityTrackingSummary } from '../../services/tracking/types';

const { ActionPlanCategory: Category, MetricCategory } = Engagement;

/** What a plan of each category can measure. */
export const metricOfPlan: Partial<Record<Engagement.ActionPlanCategory, Engagement.MetricCategory>> = {
  [Category.EatHealthy]: MetricCategory.Calories,
  [Category.GetActive]: MetricCategory.Steps,
  [Category.ImproveMySmile]: MetricCategory.Dental,
  [Category.LoseWeight]: MetricCategory.Weight,
  [Category.SleepWell]: MetricCategory.Sleep,
};

/**
 * One match is enough, but the same metric must both belong to the category and have a selected
 * device type. An empty list gives `false`.
 */
export const isTracked = ({ metrics }: ActivityTrackingSummary, category: Engagement.MetricCategory) =>
  metrics.some(
    ({ name, selectedDeviceType }) => selectedDeviceType && metricsCategoryMap[category].some((type) => type === name),
  );
