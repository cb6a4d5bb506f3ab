/*
 * Lets the member switch each metric of a new device on or off and saves the choice. The
 * navigation parameters fill the view model, whose map of metrics is drawn as toggles; a change
 * goes back through toggleMetric. Saving hands over pageAlert, which the list of devices then
 * announces.
 */
import { BodyCopy, H2 } from '@components';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { consoleLog } from '@core/utils';
import { Button, InlineAlert, ScrollView, ToggleOptionGroup } from '@ui';

import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { type MetricType, metricTypeToName } from '../data/metrics';
import { AddRemoveDeviceScreen } from '../manage/AddRemoveDeviceScreen';
import type { Notice } from '../notices';

type ScreenProps = Parameters<typeof useNavigationParams>[0];

/** What the area's own screens send. A link may lack all of it. */
interface Params {
  deviceName?: string;
  deviceType?: string;
  pageAlert?: Notice;
  supportedMetrics?: readonly MetricType[];
}

/**
 * A single array for all renders: a fresh [] each time would change the dependencies of the focus
 * callback below.
 */
const NO_METRICS: readonly MetricType[] = [];

/** The member picks what a new device counts for. */
export function PrimaryTrackerScreen(props: ScreenProps) {
  const params: Params = useNavigationParams(props);
  const { deviceName = '', deviceType = '', pageAlert } = params;
  // The declared type proves nothing about what a link sends, so anything but an array counts as
  // no metrics.
  const supportedMetrics = Array.isArray(params.supportedMetrics) ? params.supportedMetrics : NO_METRICS;
  const isValid = deviceName !== '' && deviceType !== '' && supportedMetrics.length > 0;
  const [viewModel, { busy, error, metrics }] = useViewModel('primaryTracker');
  const { deviceIntegration: labels } = useContent();
  const { primaryTracker: styles } = useStyles().devices;

  // React needs the same hooks on each render, so the effects stand before the early return.
  // Logging from an effect warns when isValid changes, not on each render.
  useEffect(() => {
    if (!isValid) consoleLog.warn('Invalid navigation to PrimaryTrackerScreen without correct props');
  }, [isValid]);
  // Each run of initialize switches every metric back on and clears the error, so toggles not yet
  // saved are lost.
  useNavFocusEffect(
    useCallback(() => viewModel.initialize(deviceType, supportedMetrics), [deviceType, supportedMetrics, viewModel]),
  );
  // A bare link comes out at the devices themselves.
  if (!isValid) return <AddRemoveDeviceScreen />;

  // A Map keeps its insertion order even when a value is replaced, so a metric keeps its position
  // after a toggle.
  const entries = [...metrics];
  return (
    <View style={{ flex: 1 }}>
      <ScrollView>
        <H2 testID={deviceName}>{deviceName}</H2>
        <BodyCopy style={styles.bodyCopy}>{sprintf(labels.primaryTrackerBody, deviceName)}</BodyCopy>
        <ToggleOptionGroup
          items={entries.map(([metric, value]) => ({ label: metricTypeToName(labels, metric), value }))}
          onValueChange={(_value, index) => {
            // The group reports a position, which is looked up in the entries just drawn: with
            // Steps and Sleep, index 1 is Sleep. The reported value is ignored because
            // toggleMetric flips the stored one.
            const entry = entries[index];
            if (entry) viewModel.toggleMetric(entry[0]);
          }}
        />
        {error && <InlineAlert type="error">{error}</InlineAlert>}
      </ScrollView>
      <View style={styles.container}>
        <Button loading={busy} onPress={() => void viewModel.save(pageAlert)} title={labels.save} />
      </View>
    </View>
  );
}
