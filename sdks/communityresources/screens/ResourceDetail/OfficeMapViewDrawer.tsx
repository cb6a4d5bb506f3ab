/*
 * Shows where an office is: a map when its coordinates are known, and its address in either case.
 * It fills the common office drawer with this content and adds a directions button when it is
 * given a handler.
 */
import { View } from 'react-native';

import { formatAddress } from '@core/format';
import { Icon } from '@core/models';
import { MapView, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { OfficeDrawer, type OfficeDrawerProps } from './OfficeDrawer';

/**
 * The handler is required but may be undefined, so a caller has to decide. The contacts hook
 * leaves it undefined for an office without coordinates, which removes the map and the button
 * together.
 */
export function OfficeMapViewDrawer({
  office,
  onGetDirectionsPress,
  ...drawer
}: OfficeDrawerProps & { onGetDirectionsPress: (() => void) | undefined }) {
  const { content, getIcon, styles } = useCommunityResourcesContext('resourceDetail');
  const { address, coordinates } = office;
  return (
    <OfficeDrawer
      {...drawer}
      buttons={onGetDirectionsPress && [{ onPress: onGetDirectionsPress, title: content.getDirections }]}
      title={content.location}
    >
      {coordinates && (
        <View style={styles.map}>
          <MapView
            coordinates={[{ ...coordinates, accessibilityLabel: address.streetAddress1 }]}
            markerIcon={getIcon(Icon.MARKER_SOLID, { style: styles.marker })}
          />
        </View>
      )}
      <View style={styles.address}>
        {getIcon(Icon.MARKER, { style: styles.addressIcon })}
        <Text style={styles.addressText}>{`${address.streetAddress1}\n${formatAddress(address)}`}</Text>
      </View>
    </OfficeDrawer>
  );
}
