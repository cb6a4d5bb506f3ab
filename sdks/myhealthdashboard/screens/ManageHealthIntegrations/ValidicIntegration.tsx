/*
 * Connects the phone's health store from a drawer: it asks for access, opens a vendor session for
 * the member, subscribes to what was granted and reports the matching metrics to the parent.
 * Refusal and failure are kept apart, since a refusal also offers a way to the settings, while a
 * failure shows the error of the action.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { Icon } from '@core/models';
import { healthStore } from '@platform/healthStore';
import { Button, Drawer, InlineAlert, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { VendorAccount } from '../../services/tracking/types';
import {
  initializeValidicSession,
  metricOfHealthData,
  type NativeIntegrationType,
  subscribeAndroid,
  subscribeIos,
} from '../../utils/healthPlatform';

interface ValidicIntegrationProps {
  account: VendorAccount;
  displayName: string;
  onClose: () => void;
  /**
   * Awaited as part of connecting, so the button keeps loading until the parent is done, and a
   * rejection shows as a failed connection.
   */
  onConnected: (supportedMetrics: string[]) => Promise<void>;
  type: NativeIntegrationType;
  visible: boolean;
}

/** Connects the phone's own health store. */
export function ValidicIntegration({
  account,
  displayName,
  onClose,
  onConnected,
  type,
  visible,
}: ValidicIntegrationProps) {
  const { content, getIcon, logger, metrics, styles, testId } = useMyHealthDashboardContext('validicIntegration');
  // The phone's question shows only while no window of ours is open.
  const [isAsking, setIsAsking] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const fill = (text: string) => formatLabel(text, { integration: displayName });

  const connect = useAction(
    async () => {
      setIsAsking(true);
      // The finally also covers a request that rejects; without it the drawer would stay hidden
      // along with its error.
      const granted = await healthStore.requestAccess().finally(() => setIsAsking(false));
      // Granting nothing counts as a refusal, granting some of the data does not, and the
      // connection goes on with that part. A later attempt that succeeds clears the flag.
      setIsRefused(granted.length === 0);
      if (granted.length === 0) return;
      // A false answer is turned into an error, so that it is logged and shown like a rejected
      // call, and no subscription is made.
      if (!(await initializeValidicSession(account))) throw new Error('The vendor does not know the member');
      await (type === 'apple_health' ? subscribeIos : subscribeAndroid)(metrics, granted);
      await onConnected(granted.map((data) => metricOfHealthData[data]));
    },
    (error) => logger.error('Failed to connect the health store', { error }),
  );

  // The drawer stays mounted while closed, so an old refusal or error would greet the member the
  // next time.
  function close() {
    setIsRefused(false);
    connect.dismissError();
    onClose();
  }

  return (
    <Drawer onRequestClose={close} title={fill(content.title)} visible={visible && !isAsking}>
      <View style={styles.logosContainer}>
        {getIcon(Icon.HEART_WITH_PULSE, { style: [styles.integrationLogo, styles.connectionArrow] })}
        {getIcon(Icon.ARROWS_LONG_RIGHT, { style: styles.connectionArrow })}
        {getIcon(Icon.HEALTH_PLUS, { style: [styles.tavrinLogo, styles.connectionArrow] })}
      </View>
      {isRefused || connect.error ? (
        <InlineAlert type="error">{fill(isRefused ? content.refused : content.failed)}</InlineAlert>
      ) : null}
      <Text>{fill(content.body)}</Text>
      <Button
        loading={connect.loading}
        onPress={() => void connect.run()}
        styles={styles.button}
        testID={testId`connect`}
        title={content.connect}
      />
      {isRefused && <Button inverted onPress={() => void healthStore.openSettings()} title={fill(content.settings)} />}
    </Drawer>
  );
}
