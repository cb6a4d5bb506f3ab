import { useImperativeHandle, useRef } from 'react';
import MapView, { Marker } from 'react-native-maps';

import type { MapProps } from './types';

export type * from './types';

export function PlatformMap({ ref, markers, onPress, ...props }: MapProps) {
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
  }));

  return (
    <MapView
      {...props}
      ref={map}
      loadingEnabled
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
    >
      {markers.map(({ key, latitude, longitude, content, label, testID, onPress: onMarkerPress }) => (
        <Marker
          key={key}
          coordinate={{ latitude, longitude }}
          aria-label={label}
          testID={testID}
          stopPropagation
          onPress={(event) => {
            event.stopPropagation();
            onMarkerPress?.();
          }}
        >
          {content}
        </Marker>
      ))}
    </MapView>
  );
}
