/*
 * Lists the connected devices for a metric as radio buttons and asks for confirmation before
 * changing the one that counts. A tap only stores the device as pending; the popup's update button
 * passes it to the view model, which saves and reloads.
 */
import { Popup, RadioButton, SubsectionHeader } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { useContent } from '../../core/hooks';
import { sprintf } from '../../utils/sprintf';
import { type MetricType, metricTypeToName } from '../data/metrics';
import type { DevicesLandingViewModel } from './DevicesLandingViewModel';

interface TrackingPreferencesProps {
  metric: MetricType;
  viewModel: DevicesLandingViewModel;
}

/** Which of the member's devices counts for a metric. */
export function TrackingPreferences({ metric, viewModel }: TrackingPreferencesProps) {
  const { deviceIntegration: labels } = useContent();
  // The device tapped but not yet confirmed. Its presence is what makes the popup visible.
  const [pending, setPending] = useState<{ deviceType: string; displayName: string }>();
  const devices = viewModel.getDevicesForTrackingPreferences(metric);
  // This return must stay below the hooks, which React needs in the same order on each render.
  if (devices.length === 0) return null;

  const name = metricTypeToName(labels, metric);
  const leave = () => setPending(undefined);
  // Closes the popup without waiting for the save. The selected button moves only when the view
  // model has new data.
  const update = () => {
    if (pending) void viewModel.setDeviceForMetric(metric, pending.deviceType);
    leave();
  };

  return (
    <View>
      <SubsectionHeader>{labels.trackingPreferences}</SubsectionHeader>
      {devices.map((device) => (
        <RadioButton
          accessibilityLabel={device.displayName}
          key={device.deviceType}
          label={device.displayName}
          onPress={() => setPending(device)}
          selected={device.isSelected}
        />
      ))}
      <Popup
        body={pending && sprintf(labels.trackingPreferencesPopupBody, pending.displayName, name)}
        buttons={[
          { onPress: leave, text: labels.cancel, type: 'secondary' },
          { onPress: update, text: labels.update, type: 'primary' },
        ]}
        isVisible={pending !== undefined}
        onBackdropPress={leave}
        title={sprintf(labels.trackingPreferencesPopupTitle, name)}
      />
    </View>
  );
}
