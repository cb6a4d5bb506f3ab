import { View } from 'react-native';

import { type Engagement, localeOf } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { formatDuration, MetricCategory, metricsCategoryMap } from './metrics';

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
  const metrics = new Map(readSummary().metrics.map(({ name, value }) => [name, value]));
  const values = metricsCategoryMap[metricCategory].map((type) => metrics.get(type));
  // Where nothing was ever recorded, the graph says so. Its buttons still keep their distance from the icon above.
  if (values.every((value) => value === undefined)) return <View style={styles.container} />;

  function renderValue() {
    const [value = 0, other = 0] = values;
    if (metricCategory === MetricCategory.Dental) {
      return (
        <View style={styles.pairs}>
          {[[content.brushed, value] as const, [content.flossed, other] as const].map(([label, times]) => (
            // An iPhone would cut off the top of the larger text if it stood in the other.
            <View accessible key={label} style={styles.pair}>
              <Text>{label}</Text>
              <Text dataLarge style={styles.metricValue}>
                {times}
              </Text>
            </View>
          ))}
        </View>
      );
    }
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
