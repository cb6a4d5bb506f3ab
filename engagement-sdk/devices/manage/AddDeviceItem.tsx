/*
 * Draws one row of the device list: name, switch, an optional tooltip and an optional link to
 * connect this phone. It keeps no state, and hands the whole connection back to the parent on a
 * press.
 */
import { BodyLink, H5 } from '@components';
import { View } from 'react-native';

import { ToggleOption, Tooltip } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { type Connection, shouldDisableSwitch } from '../data/connections';
import { getSpecialDevice } from '../special/specialDevices';

interface AddDeviceItemProps {
  connection: Connection;
  /**
   * Applies to the switch only; the parent leaves out onConnectPhone when the link should not
   * appear.
   */
  disabled: boolean;
  /** For a health store that is connected on another phone only. */
  onConnectPhone?: (connection: Connection) => void;
  /**
   * Receives no new switch value. The switch shows isConnected, so the parent decides between
   * connecting and removing from the connection itself.
   */
  onPress: (connection: Connection) => void;
}

/** A device with its switch. */
export function AddDeviceItem({ connection, disabled, onConnectPhone, onPress }: AddDeviceItemProps) {
  const { deviceIntegration: labels } = useContent();
  const { addDevice: styles } = useStyles().devices;
  const { displayName, isConnected, isSpecial, tagline, type } = connection;
  // Only a special device that is connected gets a tooltip.
  const special = isSpecial && isConnected ? getSpecialDevice(type) : undefined;

  // The switch is read out as name and tagline joined, such as "Scale. Tracks weight", or just
  // "Scale" when there is no tagline.
  return (
    <View style={[styles.item, { borderBottomColor: styles.itemBottomLine.backgroundColor }]}>
      <View style={styles.itemTitle}>
        <H5 style={styles.title}>{displayName}</H5>
        {special && <Tooltip body={special.getTooltipBody(labels)} title={special.getTooltipTitle(labels)} />}
      </View>
      <ToggleOption
        accessibilityLabel={[displayName, tagline].filter(Boolean).join('. ')}
        disabled={disabled || shouldDisableSwitch(connection)}
        label={tagline}
        onValueChange={() => onPress(connection)}
        testID={`engagement.devices.${type}`}
        value={isConnected}
      />
      {onConnectPhone && (
        <BodyLink onPress={() => onConnectPhone(connection)} style={styles.connectPhone}>
          {labels.connectThisPhone}
        </BodyLink>
      )}
    </View>
  );
}
