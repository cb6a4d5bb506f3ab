/*
 * Draws one row of the device list: the name, a switch and, for the phone's own health store, a
 * tooltip and perhaps a link. The row keeps no state: the switch shows what the integration says,
 * and a press is passed to the parent, which has to supply the new value.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { healthStore } from '@platform/healthStore';
import { system } from '@platform/system';
import { Link, Text, ToggleSwitch, Tooltip } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { Integration } from '../../services/tracking/types';

interface IntegrationItemProps {
  disabled: boolean;
  integration: Integration;
  /** The phone's own health store. */
  isNative: boolean;
  /**
   * Receives the state the member asks for, not the present one.
   */
  onToggle: (isOn: boolean) => void;
}

export function IntegrationItem({ disabled, integration, isNative, onToggle }: IntegrationItemProps) {
  const { content, logger, navigation, styles, testId } = useMyHealthDashboardContext('integrationItem');
  // An integration that does not tell whether it is connected is shown as off.
  const { displayName, isConnected = false, type } = integration;

  const openSettings = () =>
    void healthStore
      .openSettings()
      .catch((error: unknown) => logger.error('Failed to open the health store', { error }));

  // The link depends on the state of the health store: connected leads to its settings, not
  // connected leads to the instructions on Android and shows no link on other systems. Other
  // devices get no link.
  return (
    <View style={styles.field.container}>
      <View style={{ alignItems: 'center', columnGap: 12, flexDirection: 'row' }}>
        <View style={{ flex: 1 }}>
          {isNative ? (
            <Tooltip body={content.tooltip} title={formatLabel(content.tooltipTitle, { integration: displayName })}>
              <Text h5>{displayName}</Text>
            </Tooltip>
          ) : (
            <Text h5>{displayName}</Text>
          )}
        </View>
        <ToggleSwitch
          accessibilityLabel={displayName}
          disabled={disabled}
          onValueChange={onToggle}
          testID={testId`switch.${type}`}
          value={isConnected}
        />
      </View>
      {isNative && isConnected && <Link label={content.settings} onPress={openSettings} small />}
      {isNative && !isConnected && system.isAndroid && (
        <Link
          label={content.androidSettings}
          onPress={() => navigation.navigate(Screen.HEALTH_CONNECT_INSTRUCTIONS)}
          small
        />
      )}
    </View>
  );
}
