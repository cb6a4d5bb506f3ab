import { View } from 'react-native';

import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { formatDuration, MetricCategory } from './metrics';

const DURATION = '${hours}h ${minutes}m';
/** Keeps a number on the line of its word. */
const NO_BREAK = '\u00a0';

interface ActivityTrackingMetricHeaderProps {
  inverted?: boolean;
  metricCategory: Engagement.MetricCategory;
}

/** The newest value of a category. */
export function ActivityTrackingMetricHeader({ inverted, metricCategory }: ActivityTrackingMetricHeaderProps) {
  const { activityTrackingService, content, styles, theme } = useMyHealthDashboardContext(
    'activityTrackingMetricsHeader',
  );
  const [readSummary] = useAsyncResource(activityTrackingService.getSummary);
  const metrics = new Map(readSummary().metrics.map(({ name, value }) => [name, value]));

  function renderValue() {
    if (metricCategory === MetricCategory.Dental) {
      return (
        <>
          {' '}
          <Text body>{content.brushed}</Text>
          {NO_BREAK}
          {metrics.get(Engagement.MetricType.Brush) ?? 0} <Text body>{content.flossed}</Text>
          {NO_BREAK}
          {metrics.get(Engagement.MetricType.Floss) ?? 0}{' '}
        </>
      );
    }
    const value = metrics.get(metricCategory);
    return value !== undefined && metricCategory === MetricCategory.Sleep ? formatDuration(DURATION, value) : value;
  }

  const value = renderValue();
  return (
    <View style={styles.container}>
      {value === undefined ? null : (
        <Text dataLarge style={[styles.metricValue, inverted && { color: theme.colorScheme.white }]}>
          {value}
        </Text>
      )}
      <Text h6 style={styles.metricDescription}>
        {content.categoryDescriptions[metricCategory]}
      </Text>
    </View>
  );
}
