/*
 * Shows the member's brushing and flossing for the chosen week and, below, the form for reporting
 * a day. The tab opens the view model when it gains focus, which loads the week; the form uses the
 * view model of the same name, so a saved report or a change of week shows up here through the
 * shared state. Sums are worked out anew at each render from the two series.
 */
import { BodyCopy, DisplayText2 } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles, useSvgs } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import { MetricType } from '../data/metrics';
import { MetricChart } from '../graph/MetricChart';
import { NO_DATA_VALUE } from '../graph/snapshotState';
import { SelfReportedActivitiesDental } from './SelfReportedActivitiesDental';

/**
 * A series that is not there gives undefined, which the tab shows as NO_DATA_VALUE, while an empty
 * one gives 0. Days with 2 and 3 give 5.
 */
const sumOf = (series?: { data: ReadonlyMap<number, number> }) =>
  series && [...series.data.values()].reduce((sum, value) => sum + value, 0);

function useDentalTab() {
  const [viewModel, state] = useViewModel('dentalActivityTracking');
  const { deviceIntegration: labels } = useContent();
  const { dentalTab, landing, snapshot } = useStyles().devices;
  // The callback keeps its identity while the view model stays the same, so a mere render does not
  // hand the effect a new function.
  useNavFocusEffect(useCallback(() => viewModel.open(), [viewModel]));
  return {
    DentalIcon: useSvgs().Dental,
    metricsInfoData: [
      { label: labels.brushed, value: sumOf(state.brush) },
      { label: labels.flossed, value: sumOf(state.floss) },
    ],
    state,
    styles: { ...snapshot, ...dentalTab, ...landing },
    viewModel,
  };
}

/** Brushing and flossing: the week's sums, its days, and the form that adds to them. */
export function DentalTab() {
  const { DentalIcon, metricsInfoData, state, styles, viewModel } = useDentalTab();
  const { brush, error, floss, week } = state;
  // A metric gets a chart only once its series is there and holds data; its sum above is shown in
  // either case.
  const charts = [
    { chartData: brush, metricType: MetricType.Brush },
    { chartData: floss, metricType: MetricType.Floss },
  ];

  return (
    <View style={styles.section}>
      <View style={styles.graph}>
        <View style={styles.container}>
          <DentalIcon height={64} width={64} />
          {metricsInfoData.map(({ label, value }) => (
            <View key={label}>
              <DisplayText2 styleOverrides={{ displayText2: styles.value }}>{value ?? NO_DATA_VALUE}</DisplayText2>
              <BodyCopy style={styles.valueCaption}>{label}</BodyCopy>
            </View>
          ))}
        </View>
        {error && <DeviceErrorAlert error={error} onPress={() => void viewModel.load()} />}
        {charts.map(
          ({ chartData, metricType }) =>
            chartData &&
            !chartData.hasNoData && (
              <MetricChart chartData={chartData} key={metricType} metricType={metricType} range={week} showTitle />
            ),
        )}
      </View>
      <SelfReportedActivitiesDental />
    </View>
  );
}
