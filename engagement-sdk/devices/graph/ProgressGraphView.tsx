/*
 * Joins the snapshot, the tabs, the date selector and the chart of one metric around a single view
 * model. The focus effect starts the view model for the metric, and tabs, carets and label then
 * call it to move through time. What stands below the selector follows from one display value: a
 * chart, a spinner or an error alert. When there is no device to read from, the invitation to link
 * one replaces everything.
 */
import { H3 } from '@components';
import { useCallback, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useBehaviorSubject } from '@core/hooks';
import { Tabs } from '@ui';

import { hasFailed } from '../../core/ApiFailure';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import { type MetricType, metricTypeToName } from '../data/metrics';
import { chartDurations } from './chartDurations';
import { DateRangeSelectorView } from './DateRangeSelectorView';
import { LinkDeviceView } from './LinkDeviceView';
import { MetricChart } from './MetricChart';
import { SnapshotView } from './SnapshotView';

interface ProgressGraphViewProps {
  darkMode?: boolean;
  isReportedLog?: boolean;
  metricType: MetricType;
  /** Names the metric above its value. */
  showHeader?: boolean;
}

function useProgressGraph(metricType: MetricType) {
  const [viewModel] = useViewModel('progressGraph');
  const [error] = useBehaviorSubject(viewModel.$error);
  // Counts the runs of the focus effect and serves as the key of Tabs. A new key makes React mount
  // Tabs afresh and forget the chosen tab, which keeps it in step with initialize, as that sets
  // the selected duration back to the week.
  const [visit, setVisit] = useState(0);
  // The callback stays the same function until the metric or the view model changes. Since it sets
  // state itself, one made anew on each render could set the effect off again.
  useNavFocusEffect(
    useCallback(() => {
      setVisit((last) => last + 1);
      void viewModel.initialize(metricType);
    }, [metricType, viewModel]),
  );
  // A chart error goes before the display state, so a failed piece shows the alert even when
  // earlier pieces are loaded and could still be drawn.
  return { display: error ?? viewModel.getProgressGraphDisplayState(), error, viewModel, visit };
}

/** The latest value of a metric, and its history by week, month and year. */
export function ProgressGraphView({ darkMode, isReportedLog, metricType, showHeader }: ProgressGraphViewProps) {
  const { display, error, viewModel, visit } = useProgressGraph(metricType);
  const { deviceIntegration: labels } = useContent();
  const { progressGraph, progressGraphDarkMode } = useStyles().devices;
  const styles = darkMode ? progressGraphDarkMode : progressGraph;
  // A failed fetch leaves isLoading true while the error stands, which is why the selector's
  // spinner also asks that there be no error.
  const { displayedRange, isLoading } = viewModel.getSelectedChartState();

  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (display === 'no device') return <LinkDeviceView darkMode={darkMode} />;
  // The label takes presses only while the shown period ends before today, and then leads back to
  // the current one.
  return (
    <View style={styles.container}>
      {showHeader && <H3 styleOverrides={{ h3: styles.metricHeader }}>{metricTypeToName(labels, metricType)}</H3>}
      <SnapshotView darkMode={darkMode} viewModel={viewModel} />
      <Tabs
        inline={!darkMode}
        inlineDark={darkMode}
        // A new visit begins with the week.
        key={visit}
        onTabChange={({ duration }) => void viewModel.fetchIfNeeded(duration)}
        tabs={chartDurations.map((duration) => ({
          duration,
          label: labels[duration.duration],
          testID: `engagement.activityTracking.${duration.duration}`,
        }))}
      />
      <DateRangeSelectorView
        darkMode={darkMode}
        enableForward={viewModel.canGoForward}
        endDate={displayedRange.endInclusive}
        onBackClicked={() => viewModel.onBackClicked()}
        onForwardClicked={() => viewModel.onForwardClicked()}
        onLabelClicked={viewModel.canGoForward ? () => viewModel.resetDateRange() : undefined}
        showAlert={error !== undefined}
        showLoading={isLoading && !error}
        startDate={displayedRange.start}
      />
      {display === 'chart' && (
        <MetricChart
          chartData={viewModel.getSelectedChartData()}
          darkMode={darkMode}
          isReportedLog={isReportedLog}
          metricType={metricType}
          range={displayedRange}
        />
      )}
      {display === 'loading' && (
        <View style={styles.waiting}>
          <ActivityIndicator accessibilityLabel={labels.loading} color={styles.metricHeader.color} size="large" />
        </View>
      )}
      {hasFailed(display) && error && (
        <DeviceErrorAlert error={error} onPress={() => void viewModel.retryLastFetch()} />
      )}
    </View>
  );
}
