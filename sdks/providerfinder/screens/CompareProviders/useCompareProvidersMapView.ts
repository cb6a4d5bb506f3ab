/*
 * Holds the state of the map above the comparison: whether it is unfolded and which provider's
 * card is selected. The selection is kept as an index into providers, from which both the
 * highlighted ids and the card's provider are derived. Marker presses set it, while pressing the
 * map or toggling it clears it.
 */
import { type RefObject, useMemo, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';

import { getBoundingBox } from '@core/utils';
import type { MapHandle } from '@platform/map';
import { type ScrollViewHandle, useAccessibility } from '@ui';

import { useProviderMapItems } from '../../components/ProviderMap/useProviderMapItems';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';

export interface CompareProvidersMapViewProps {
  /** The map unfolds at its top. */
  providerDetailsScroll: RefObject<ScrollViewHandle | null>;
  providers: Provider[];
}

export function useCompareProvidersMapView({ providerDetailsScroll, providers }: CompareProvidersMapViewProps) {
  const context = useProviderFinderContext('compareProvidersMapView');
  const mapViewRef = useRef<MapHandle>(null);
  const [mapVisible, setMapVisible] = useState(false);
  const [selectedProviderIndex, setSelectedProviderIndex] = useState<number>();
  const selectedIds = providers.flatMap(({ id }, index) => (index === selectedProviderIndex ? id : []));
  const { describe, mapItems } = useProviderMapItems(providers, selectedIds);
  const cardRef = useRef<HostInstance>(null);
  const { setAccessibilityFocus } = useAccessibility();
  const select = (id: string | undefined) => {
    // An id that is not found gives -1, at which providers holds nothing, so no card results.
    setSelectedProviderIndex(providers.findIndex((one) => one.id === id));
    setAccessibilityFocus(cardRef);
  };

  return {
    ...context,
    cardRef,
    boundingBox: useMemo(() => (mapItems.length > 0 ? getBoundingBox(mapItems) : undefined), [mapItems]),
    grouping: {
      describe,
      // For providers at one address, a press takes the first, and the next press moves on to the
      // second if the first is already selected.
      onSharedAddressPress: ([first, second]: typeof mapItems) =>
        select((selectedIds.includes(first?.provider.id ?? '') ? second : first)?.provider.id),
    },
    handleToggleMapPress() {
      // mapVisible still has its value from before the press, so the scroll to the top happens on
      // opening and not on closing.
      if (!mapVisible) providerDetailsScroll.current?.scrollTo({ animated: true, y: 0 });
      setSelectedProviderIndex(undefined);
      setMapVisible(!mapVisible);
    },
    mapEnabled: mapItems.length > 0,
    mapItems,
    mapViewRef,
    mapVisible,
    onMapPress: () => setSelectedProviderIndex(undefined),
    onMarkerPress: ({ provider }: (typeof mapItems)[number]) => select(provider.id),
    selectedProvider: selectedProviderIndex === undefined ? undefined : providers[selectedProviderIndex],
  };
}
