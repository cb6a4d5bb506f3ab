/*
 * Shows a provider's details in a drawer over a map of their address. The outermost component
 * makes the drawer state and hands it both to the wrapper, which uses it for the header buttons,
 * and to the body. The wrapper builds the details and passes them to `renderBody`, which places
 * them in the drawer. The body in turn reads the loaded details from the context to find the
 * address and the title.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';

import { Icon } from '@core/models';
import { frameInUpperPart, getBoundingBox } from '@core/utils';
import type { MapHandle } from '@platform/map';
import { FloatingActionButton, MapView } from '@ui';

import { MapDrawer } from '../../components/MapDrawer/MapDrawer';
import { usePlaceItems } from '../../components/MapDrawer/usePlaceItems';
import {
  type MapDrawerState,
  useProviderDetailsMapDrawer,
} from '../../components/MapDrawer/useProviderDetailsMapDrawer';
import { useProviderDetailsContext } from '../../components/ProviderDetails/ProviderDetailsContext';
import { ProviderDetailsWrapper } from '../../components/ProviderDetails/ProviderDetailsWrapper';
import { useShareProviderDetails } from '../../components/ProviderDetails/useShareProviderDetails';
import { RecenterMapButton } from '../../components/ProviderMap/RecenterMapButton';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ListedProvider } from '../../services/types';

/**
 * `children` are the details as built by the wrapper, and `provider` is the one from the route,
 * used for sharing.
 */
interface DetailsOverMapProps {
  children: ReactNode;
  drawer: MapDrawerState;
  provider: ListedProvider;
}

/**
 * A component of its own because it reads the details context, which it can do only when rendered
 * inside the wrapper.
 */
function DetailsOverMap({ children, drawer, provider }: DetailsOverMapProps) {
  const { providerDetails, providerOverViewScrollRef } = useProviderDetailsContext();
  const { content, getIcon, navigation, styles, theme } = useProviderFinderContext();
  const { address, providerName } = providerDetails;
  // Links the recenter button to the map. It is null as long as no map is drawn, which the button
  // has to allow for.
  const mapViewRef = useRef<MapHandle>(null);
  // The memo keeps the same one-element array until the address changes; a fresh array on each
  // render would look like a new list of places to the hook.
  const items = usePlaceItems(useMemo(() => [address], [address]));
  const onSharePress = useShareProviderDetails({ provider });

  // A link knows a provider by number alone.
  useEffect(() => navigation.setOptions({ title: providerName }), [navigation, providerName]);

  // Without an item to place there is no map, and `getBoundingBox` is not asked for the bounds of
  // an empty list. The drawer is drawn either way and gets false for its map.
  const map = items.length > 0 && (
    <MapView
      boundingBox={frameInUpperPart(getBoundingBox(items), 1)}
      coordinates={items}
      ref={mapViewRef}
      showsUserLocation
    />
  );

  // The scroll ref comes from the details context, so the drawer and the details inside it deal
  // with the same scroll view.
  return (
    <MapDrawer
      buttons={
        <>
          <RecenterMapButton mapViewRef={mapViewRef} />
          <FloatingActionButton
            accessibilityLabel={content.providerDetailsWrapper.share}
            color={theme.colorScheme.white}
            onPress={onSharePress}
            styles={styles.recenterMapButton.recenterButton}
            testID="shareOverMap"
          >
            {getIcon(Icon.SHARE, { style: styles.recenterMapButton.icon })}
          </FloatingActionButton>
        </>
      }
      drawer={drawer}
      map={map}
      scrollViewRef={providerOverViewScrollRef}
    >
      {children}
    </MapDrawer>
  );
}

/** One provider's details, over a map of where they are. */
export function ProviderDetail() {
  // The provider in these params may be less complete than the loaded details, so it is passed on
  // for sharing while name and address come from the context.
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.VELTRACE_PROVIDER_DETAIL>>();
  const { navigation } = useProviderFinderContext();
  // Made here, above the wrapper, as both the header and the drawer depend on it.
  const drawer = useProviderDetailsMapDrawer();
  // The header buttons are hidden until the drawer is fully open; up to then, sharing is offered
  // by the floating button over the map.
  return (
    <ProviderDetailsWrapper
      {...params}
      hasFloatingButtons
      hideHeaderButtons={!drawer.isFullyOpen}
      onDismiss={navigation.goBack}
      renderBody={(children) => (
        <DetailsOverMap drawer={drawer} provider={params.provider}>
          {children}
        </DetailsOverMap>
      )}
    />
  );
}
