/*
 * Shows the locations of a provider as cards in a drawer over a map. One selected address ties
 * both together: a press on a marker or on a card's link goes through the same function, which
 * marks the card and moves the map. The locations are read first, then turned into map items, and
 * both the frame of the map and the lookup of a place work on those items.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';

import { openMap } from '@core/device';
import { formatAddress, formatPhoneNumber } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { frameInUpperPart, getBoundingBox } from '@core/utils';
import type { MapHandle } from '@platform/map';
import { Link, MapView, PhoneLink, Text } from '@ui';

import { MapDrawer } from '../../components/MapDrawer/MapDrawer';
import { usePlaceItems } from '../../components/MapDrawer/usePlaceItems';
import { useProviderDetailsMapDrawer } from '../../components/MapDrawer/useProviderDetailsMapDrawer';
import { RecenterMapButton } from '../../components/ProviderMap/RecenterMapButton';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderLocation } from '../../services/types';
import { lookAt } from '../../utils/mapFrame';

/**
 * Sets the bottom margin of both links to 0, as the row around them does the spacing.
 */
const inLine = { container: { marginBottom: 0 } };

interface LocationProps {
  isSelected: boolean;
  location: ProviderLocation;
  onShowPress?: () => void;
}

/**
 * The links for directions and the map need both coordinates. The test is for truthiness, so a
 * latitude or longitude of 0 counts as missing too. The street is added to the accessibility
 * labels because the link texts are the same on every card.
 */
function Location({ isSelected, location: { address }, onShowPress }: LocationProps) {
  const { content, styles, testId } = useProviderFinderContext('providerLocations');
  const { latitude, longitude, phone, streetAddress1 } = address;
  return (
    <View style={[styles.location, isSelected && styles.selected]} testID={testId(address.addressId)}>
      <Text h5 role="heading">
        {streetAddress1}
      </Text>
      <Text>{formatAddress(address)}</Text>
      {phone && <PhoneLink displayNumber={formatPhoneNumber(phone)} />}
      {latitude && longitude ? (
        <View style={styles.links}>
          <Link
            accessibilityLabel={`${content.directions}: ${streetAddress1}`}
            label={content.directions}
            onPress={() => void openMap({ latitude, longitude }, { directions: true })}
            styles={inLine}
          />
          <Link
            accessibilityLabel={`${content.showOnMap}: ${streetAddress1}`}
            label={content.showOnMap}
            onPress={onShowPress}
            role="button"
            styles={inLine}
            testID={testId(`show.${address.addressId}`)}
          />
        </View>
      ) : null}
    </View>
  );
}

/** Everywhere that a provider can be seen. */
export function ProviderLocations() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.PROVIDER_LOCATIONS>>();
  const { providerFinderService } = useProviderFinderContext('providerLocations');
  const [readLocations] = useAsyncResource(providerFinderService.getProviderLocations, params.request);
  // The list is used at once, so waiting and failure are left to what surrounds this screen.
  const { providerLocations } = readLocations();
  // Starts with the address the member came from, so its card is marked before anything is
  // pressed. Being initial state, it does not follow a later change of the parameters.
  const [selectedId, setSelectedId] = useState(params.request.address.addressId);
  const mapViewRef = useRef<MapHandle>(null);
  const drawer = useProviderDetailsMapDrawer();
  // The addresses are memoized so that usePlaceItems gets the same array until the locations
  // change; otherwise each render, also one caused by a selection, would pass it a new one.
  const items = usePlaceItems(
    useMemo(() => providerLocations.map(({ address }) => address), [providerLocations]),
    selectedId,
  );

  // Selects first and moves the map second. An address without an item on the map is still marked
  // in the list, but the map stays where it is, and the optional call covers a map that is not
  // mounted.
  function show(addressId: string) {
    setSelectedId(addressId);
    const place = items.find((item) => item.addressId === addressId);
    if (place) mapViewRef.current?.animateToRegion(lookAt(place, 1));
  }

  // Without items no map is drawn, so getBoundingBox is not asked to frame an empty list. Cards
  // come from providerLocations and not from items, so a location without a place on the map is
  // still listed. Marker and card find each other by addressId, which therefore has to be unique
  // within the list, where it is the key as well.
  return (
    <MapDrawer
      buttons={<RecenterMapButton mapViewRef={mapViewRef} />}
      drawer={drawer}
      map={
        items.length > 0 && (
          <MapView
            boundingBox={frameInUpperPart(getBoundingBox(items), 1)}
            coordinates={items}
            onMarkerPress={({ addressId }) => show(addressId)}
            ref={mapViewRef}
            showsUserLocation
          />
        )
      }
    >
      {providerLocations.map((location) => (
        <Location
          isSelected={location.address.addressId === selectedId}
          key={location.address.addressId}
          location={location}
          onShowPress={() => show(location.address.addressId)}
        />
      ))}
    </MapDrawer>
  );
}
