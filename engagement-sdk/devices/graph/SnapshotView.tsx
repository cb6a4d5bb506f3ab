/*
 * Shows the summary side of the view model: an error alert, a spinner, or an icon beside the
 * latest value and its caption. It reads the view model's state through its own hook, and the
 * alert's button loads only the summary again, leaving the chart and its pieces alone.
 */
import { DisplayText2, BodyCopy } from '@components';
import { createElement } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useContent, useLocale, useStyles, useSvgs } from '../../core/hooks';
import { useViewModelState } from '../../core/useViewModel';
import { DeviceErrorAlert } from '../components/DeviceErrorAlert';
import { metricTypeToIcon, metricTypeToSnapshotCaption } from '../data/metrics';
import type { ProgressGraphViewModel } from './ProgressGraphViewModel';
import { formatSnapshot } from './snapshotState';

interface SnapshotViewProps {
  darkMode?: boolean;
  viewModel: ProgressGraphViewModel;
}

/** The latest value of the metric. */
export function SnapshotView({ darkMode = false, viewModel }: SnapshotViewProps) {
  const { snapshotState: state } = useViewModelState(viewModel);
  const { deviceIntegration: labels } = useContent();
  const locale = useLocale();
  const svg = useSvgs();
  const { snapshot, snapshotDarkMode } = useStyles().devices;
  const styles = darkMode ? snapshotDarkMode : snapshot;

  // Both checks have to come before the final return: they narrow the state to the ready one,
  // which alone has a metric type and summary data.
  if (state.status === 'error')
    return <DeviceErrorAlert error={state.error} onPress={() => void viewModel.fetchSummary()} />;
  if (state.status === 'loading') {
    return (
      <View style={styles.activityIndicatorContainer}>
        <ActivityIndicator accessibilityLabel={labels.loading} color={styles.value.color} size="large" />
      </View>
    );
  }
  // Icon, value and caption take the metric type from the loaded state and not from the view
  // model, so they match each other.
  return (
    <View style={styles.container}>
      {createElement(metricTypeToIcon(svg, state.metricType), { height: 64, width: 64 })}
      <View style={styles.texts}>
        <DisplayText2 styleOverrides={{ displayText2: styles.value }}>{formatSnapshot(state, locale)}</DisplayText2>
        <BodyCopy style={styles.valueCaption}>{metricTypeToSnapshotCaption(labels, state.metricType)}</BodyCopy>
      </View>
    </View>
  );
}
