/*
 * Invites the member to link a device, as one large touchable card. A member who already has a
 * connected device is led to the device landing page, anyone else to the page where a device is
 * added.
 */
import { CardLargeHorizontal } from '@components';

import { Touchable } from '@ui';

import { useContent, useImages, useStyles } from '../../core/hooks';
import { onAddDeviceClicked, onSettingsClicked } from './cardActions';

export function AddDeviceCard({ hasConnectedDevices }: { hasConnectedDevices: boolean }) {
  const { deviceIntegration: labels } = useContent();
  const { addDevice: styles } = useStyles().devices;
  return (
    <Touchable
      onPress={() => (hasConnectedDevices ? onSettingsClicked() : onAddDeviceClicked('AddDeviceCard'))}
      style={styles.card}
      testID="engagement.activityTracking.addDeviceCard"
    >
      <CardLargeHorizontal
        body={labels.addDeviceSourceBody}
        headline={labels.addDeviceSourceHeadline}
        image={useImages().png.watchInCircle}
      />
    </Touchable>
  );
}
