/*
 * Shows the measurements of one category at a time, chosen by tabs. The chosen category is the
 * single piece of state here, and it picks the icon, the metrics and whether the steps conversion
 * chart appears. Links for missing data, connected integrations and badges stay the same for each
 * category. The metrics and the integrations sit in separate error boundaries, so a rendering
 * error in one leaves the other in place.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { MIN_TOUCH_TARGET, NavigationLink, ScrollView, Tabs } from '@ui';

import { ActivityTrackingMetrics } from '../../components/tracking/ActivityTrackingMetrics';
import { ConnectedIntegrations } from '../../components/tracking/ConnectedIntegrations';
import { MetricCategory, metricsCategoryMap } from '../../components/tracking/metrics';
import { MissingDataLink } from '../../components/tracking/MissingDataLink';
import { StepsConversionChart } from '../../components/tracking/StepsConversionChart';
import { Screen } from '../../contract';
import { useFixActivityTrackingNoTracker } from '../../hooks/useFixActivityTrackingNoTracker';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/**
 * Needs an entry for each category, since the screen looks up the chosen one without a fallback.
 */
const ICONS = {
  [MetricCategory.Calories]: Icon.VEGAN_FOOD,
  [MetricCategory.Dental]: Icon.TOOTHBRUSH,
  [MetricCategory.Sleep]: Icon.ALARM_CLOCK,
  [MetricCategory.Steps]: Icon.FITNESS_TRACKER,
  [MetricCategory.Weight]: Icon.BODY_SCAN,
};

/**
 * Tabs follow the key order of metricsCategoryMap. If its keys were Sleep then Calories, their
 * indexes 0 and 1 would put Sleep first. A category absent from the map gets -1 and lands at the
 * front. Object.values returns a new array, so sorting in place leaves the enum alone.
 */
const categories = Object.values(MetricCategory).sort(
  (a, b) => Object.keys(metricsCategoryMap).indexOf(a) - Object.keys(metricsCategoryMap).indexOf(b),
);

// The strip then shows all of its short names.
const narrowTabs = { tabContainer: { minWidth: MIN_TOUCH_TARGET } };

/** What the member's devices measure, by category. */
export function ActivityTrackingLanding() {
  const { content, getIcon, getIconNode, navigation, styles, testId, theme } =
    useMyHealthDashboardContext('activityTrackingLanding');
  // Also the key of the metrics component, so a change of tab mounts it afresh and drops the state
  // of the previous category.
  const [category, setCategory] = useState(MetricCategory.Steps);
  useFixActivityTrackingNoTracker();

  return (
    <ScrollView style={styles.container}>
      <View style={styles.tabs}>
        <Tabs
          onTabChange={({ value }) => setCategory(value)}
          styles={narrowTabs}
          tabs={categories.map((value) => ({ label: content.tabs[value], value }))}
        />
      </View>
      {getIcon(ICONS[category], { style: [styles.categoryImage, { color: theme.colorScheme.primary }] })}
      <theme.errorBoundary.inline expectedHeight={300}>
        <ActivityTrackingMetrics key={category} metricCategory={category} />
      </theme.errorBoundary.inline>
      <MissingDataLink />
      {category === MetricCategory.Steps && <StepsConversionChart />}
      <theme.errorBoundary.inline expectedHeight={200}>
        <ConnectedIntegrations />
      </theme.errorBoundary.inline>
      <NavigationLink
        icon={getIconNode(Icon.RIBBON)}
        label={content.badges}
        onPress={() => navigation.navigate(Screen.BADGES_LANDING)}
        testID={testId`badges`}
      />
    </ScrollView>
  );
}
