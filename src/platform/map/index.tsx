import { useEffect, useImperativeHandle, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import type { MapMarker, MapProps } from './types';

export type * from './types';

const DRAWING_MS = 500;

/** Android paints a marker with content of its own over and over for as long as it tracks changes. */
function useTracksViewChanges(content: ReactNode): boolean {
  const [drawn, setDrawn] = useState<ReactNode>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(content), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [content]);
  return drawn !== content;
}

function MapPin({ content, label, latitude, longitude, onPress, testID }: MapMarker) {
  return (
    <Marker
      aria-label={label}
      coordinate={{ latitude, longitude }}
      onPress={(event) => {
        event.stopPropagation();
        onPress?.();
      }}
      stopPropagation
      testID={testID}
      tracksViewChanges={useTracksViewChanges(content)}
    >
      {content ? <View style={styles.content}>{content}</View> : null}
    </Marker>
  );
}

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
      // What a press shows may cover the middle.
      moveOnMarkerPress={false}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
    >
      {markers.map((marker) => (
        <MapPin {...marker} key={marker.key} />
      ))}
    </MapView>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', justifyContent: 'center' } });
