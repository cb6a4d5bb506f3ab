/*
 * Shows the value that the tracking summary holds for a category, above a description of that
 * category. Dental care shows two counts side by side, sleep a duration, and the rest a number
 * written the way of the member's language. The description stays even when there is no value.
 */
import { View } from 'react-native';

import { Engagement, localeOf } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { formatDuration, MetricCategory } from './metrics';

/**
 * Plain quotes are intended: formatDuration receives the placeholders as text and fills them in.
 */
const DURATION = '${hours}h ${minutes}m';

interface ActivityTrackingMetricHeaderProps {
  inverted?: boolean;
  metricCategory: Engagement.MetricCategory;
}

/** The newest value of a category. */
export function ActivityTrackingMetricHeader({ inverted, metricCategory }: ActivityTrackingMetricHeaderProps) {
  const { activityTrackingService, content, language, styles, theme } = useMyHealthDashboardContext(
    'activityTrackingMetricsHeader',
  );
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  // Indexed by name, so that the values can be looked up by metric type or by category.
  const metrics = new Map(readSummary().metrics.map(({ name, value }) => [name, value]));

  function renderValue() {
    // This category is made of two metrics and has no value under its own name. One that is
    // missing from the summary counts as 0.
    if (metricCategory === MetricCategory.Dental) {
      const { Brush, Floss } = Engagement.MetricType;
      return (
        <View style={styles.pairs}>
          {[[content.brushed, metrics.get(Brush)] as const, [content.flossed, metrics.get(Floss)] as const].map(
            ([label, times = 0]) => (
              // An iPhone would cut off the top of the larger text if it stood in the other.
              <View accessible key={label} style={styles.pair}>
                <Text>{label}</Text>
                <Text dataLarge style={styles.metricValue}>
                  {times}
                </Text>
              </View>
            ),
          )}
        </View>
      );
    }
    // For the other categories the category itself is the key, so it has to equal the name of its
    // metric in the summary.
    const value = metrics.get(metricCategory);
    // Nobody weighs 0, so here it means that nothing was measured. In the other categories 0 is a
    // real value and is shown.
    const isUnmeasured = metricCategory === MetricCategory.Weight && !value;
    if (value === undefined || isUnmeasured) return null;
    return (
      <Text dataLarge style={[styles.metricValue, inverted && { color: theme.colorScheme.white }]}>
        {metricCategory === MetricCategory.Sleep
          ? formatDuration(DURATION, value)
          : value.toLocaleString(localeOf(language))}
      </Text>
    );
  }

  return (
    <View style={styles.container}>
      {renderValue()}
      <Text h6 style={styles.metricDescription}>
        {content.categoryDescriptions[metricCategory]}
      </Text>
    </View>
  );
}
