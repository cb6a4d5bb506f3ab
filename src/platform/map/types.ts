import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import type { Coordinates } from '../position/types';

export interface MapRegion extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinates {
  key: string;
  /** Drawn anew when it is another element. Without it the platform's own pin shows. */
  content?: ReactNode;
  label: string;
  /** The map's own `onPress` does not fire as well. */
  onPress?: () => void;
  testID?: string;
}

export interface MapHandle {
  animateToRegion(region: MapRegion, durationMs?: number): void;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  markers: MapMarker[];
  showsUserLocation?: boolean;
  onPress?: () => void;
  onMapReady?: () => void;
  onRegionChange?: (region: MapRegion) => void;
  onRegionChangeComplete?: (region: MapRegion, details: { isGesture?: boolean }) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
