/*
 * Puts the newest value of a category and its graph together in one container. Both parts read
 * their own data; this component only passes on the category and the look.
 */
import { View } from 'react-native';

import type { Engagement } from '@core/models';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { ActivityTrackingGraph } from './ActivityTrackingGraph';
import { ActivityTrackingMetricHeader } from './ActivityTrackingMetricHeader';

interface ActivityTrackingMetricsProps {
  metricCategory: Engagement.MetricCategory;
  /** Puts the graph first, and draws for a dark picture underneath. */
  reverse?: boolean;
  seriesColors?: readonly string[];
}

/**
 * Reversing does two things at once: it changes the container's style, and it tells both parts to
 * draw in their inverted colors. Without series colors the graph takes those of its own styles.
 */
export function ActivityTrackingMetrics({ metricCategory, reverse, seriesColors }: ActivityTrackingMetricsProps) {
  const { styles } = useMyHealthDashboardContext('activityTrackingMetrics');
  return (
    <View style={[styles.container, reverse && styles.containerReverse]}>
      <ActivityTrackingMetricHeader inverted={reverse} metricCategory={metricCategory} />
      <ActivityTrackingGraph inverted={reverse} metricCategory={metricCategory} seriesColors={seriesColors} />
    </View>
  );
}
