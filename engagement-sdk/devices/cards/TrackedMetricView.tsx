/*
 * Draws one row of the tracker: icon, name, unit and either the latest values or a waiting text.
 * useTrackedMetric derives every text from the props, the labels and the nutrition feature, and
 * the component lays them out. The accessibility label is built from the same parts, so what is
 * read aloud matches what is seen. A press opens the device landing page with the category as its
 * parameter.
 */
import { BodyCopy, Caption, DisplayText2, H6, HorizontalRule } from '@components';
import { createElement } from 'react';
import { View } from 'react-native';

import { Touchable } from '@ui';

import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { useContent, useFeatures, useLocale, useNavigate, useStyles, useSvgs } from '../../core/hooks';
import { formatMetricMeasurement, type MetricType, metricTypeToIcon } from '../data/metrics';
import type { HealthMetric } from '../data/SummaryData';
import {
  measurementForMetricCategory,
  type MetricCategory,
  metricCategoryDefaultUnit,
  metricCategoryToName,
} from './metricCategories';

interface TrackedMetricViewProps {
  metricCategory: MetricCategory;
  /**
   * In the order of the category's types, with undefined where the summary has no measurement.
   */
  metrics: readonly (HealthMetric | undefined)[];
  /** Gives the icon and the format. */
  metricType: MetricType;
}

function useTrackedMetric({ metricCategory, metrics, metricType }: TrackedMetricViewProps) {
  const { deviceIntegration: labels } = useContent();
  const locale = useLocale();
  const nutritionOn = useFeatures(EngagementFeatures.NUTRITION_TRACKER);
  // Missing metrics and missing values drop out, because an empty array adds nothing to flatMap. A
  // 0 stays, since ?? replaces only null and undefined: [{ value: 2 }, undefined, { value: 0 }]
  // gives [2, 0].
  const values = metrics.flatMap((metric) => metric?.value ?? []);
  // Also true for an empty list, so no values and nothing but zeros both count as waiting. A
  // single non-zero value is enough to show them all: [2, 0] is displayed as two numbers joined by
  // '&'.
  const isWaiting = values.every((value) => value === 0);
  const name = metricCategoryToName(labels, metricCategory, nutritionOn);
  const unit = metricCategoryDefaultUnit(labels, metricCategory, nutritionOn);
  // It explains the numbers, so it is left out while there are none to show.
  const measurement = isWaiting ? undefined : measurementForMetricCategory(labels, metricCategory);
  const value = isWaiting
    ? labels.waitingForData
    : values.map((each) => formatMetricMeasurement(metricType, each, locale)).join(' & ');
  // The filter removes an empty unit and an absent measurement, which would otherwise leave stray
  // spaces in the label. Name 'Sleep', value '7' and unit 'h' read 'Sleep, 7 h'.
  return {
    isWaiting,
    label: [`${name},`, value, unit, measurement].filter(Boolean).join(' '),
    measurement,
    name,
    unit,
    value,
  };
}

/** One line of the activity tracker. */
export function TrackedMetricView(props: TrackedMetricViewProps) {
  const { metricCategory, metricType } = props;
  const { isWaiting, label, measurement, name, unit, value } = useTrackedMetric(props);
  const { trackedMetricView: styles } = useStyles().devices;
  const navigate = useNavigate();
  const svg = useSvgs();

  return (
    <>
      <Touchable
        accessibilityLabel={label}
        onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_LANDING, { params: { metricCategory } })}
        style={styles.container}
        testID={`engagement.activityTracking.${metricCategory}`}
      >
        {createElement(metricTypeToIcon(svg, metricType), { height: 50, width: 50 })}
        <View style={styles.labelContainer}>
          <H6 testID={name}>{name}</H6>
          {unit ? <Caption styleOverrides={{ caption: styles.unit }}>({unit})</Caption> : null}
        </View>
        {isWaiting ? (
          <BodyCopy style={styles.waitingForData}>{value}</BodyCopy>
        ) : (
          <View style={styles.values}>
            <DisplayText2 styleOverrides={{ displayText2: styles.value }}>{value}</DisplayText2>
            {measurement ? <BodyCopy style={styles.measurement}>{measurement}</BodyCopy> : null}
          </View>
        )}
      </Touchable>
      <HorizontalRule />
    </>
  );
}
