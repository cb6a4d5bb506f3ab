/*
 * Draws a sideways-scrolling row of tiles, one for each connection marked as connected. A press
 * leads to the page for adding devices, whichever tile was pressed. With nothing connected the row
 * is empty, so the choice to show it is made beforehand, in the view model.
 */
import { CardSmall } from '@components';
import { useMemo } from 'react';
import { Image, ScrollView, View } from 'react-native';

import { useStyles, useSvgs } from '../../core/hooks';
import type { Connection, DeviceConnectionsData } from '../data/connections';
import { onAddDeviceClicked } from './cardActions';

const LOGO = { height: 44, width: 44 };

function DeviceTile({ displayName, logoUrl }: Connection) {
  const { WatchBlack } = useSvgs();
  // React takes a new function for a new component type. Keeping this one until logoUrl or
  // WatchBlack changes lets a re-render keep the mounted logo.
  const Logo = useMemo(
    () => () => (logoUrl ? <Image aria-hidden source={{ uri: logoUrl }} style={LOGO} /> : <WatchBlack {...LOGO} />),
    [logoUrl, WatchBlack],
  );
  return (
    <CardSmall
      accessibilityLabel={displayName}
      accessibilityRole="button"
      Icon={Logo}
      onPress={() => onAddDeviceClicked('AllDevicesCard')}
      text={displayName}
    />
  );
}

/** The member's connected devices, side by side. */
export function AllDevicesCard({ connectionsData }: { connectionsData: DeviceConnectionsData }) {
  const { allDevicesCard: styles } = useStyles().devices;
  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.scrollView} horizontal showsHorizontalScrollIndicator={false}>
        {connectionsData.connections
          .filter(({ isConnected }) => isConnected)
          .map((connection) => (
            <DeviceTile key={connection.type} {...connection} />
          ))}
      </ScrollView>
    </View>
  );
}
