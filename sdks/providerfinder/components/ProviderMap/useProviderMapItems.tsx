/*
 * Turns providers into map points with a marker each, and offers `describe` for the label and
 * marker of a group of points. Both get their markers from `getPin`, which keeps what it has drawn
 * for as long as the component is mounted.
 */
import { useCallback, useMemo, useState } from 'react';

import { argumentsKey } from '@core/cache';
import { formatLabel } from '@core/format';
import type { MapItem } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { Provider } from '../../services/types';
import { getDisplayAddress } from '../../utils/displayAddress';
import { type MarkerIconOptions, renderMarkerIcon } from './renderMarkerIcon';

export interface ProviderMapItem extends MapItem {
  provider: Provider;
}

/** The providers as points of a map. Those without a place, such as virtual ones, are left out. */
export function useProviderMapItems(providers: readonly Provider[], selectedIds: readonly string[] = []) {
  const { content, theme } = useProviderFinderContext('searchResultMapView');
  const { colorScheme, typography } = theme;

  // Kept in state for a stable identity, and filled in place because a new entry needs no render.
  const [drawn] = useState(() => new Map<string, ReturnType<typeof renderMarkerIcon>>());
  /** A marker is painted again for a new element, so those that look alike share one. */
  const getPin = useCallback(
    (look: Pick<MarkerIconOptions, 'count' | 'outOfNetwork' | 'selected'>) => {
      const key = argumentsKey([colorScheme.primary, look]);
      const pin = drawn.get(key) ?? renderMarkerIcon({ colorScheme, typography, ...look });
      drawn.set(key, pin);
      return pin;
    },
    [colorScheme, drawn, typography],
  );

  // A string is compared by value, so a new array with the same ids does not rebuild the points.
  // The default `[]` is such a new array on each render.
  const selected = selectedIds.join(',');
  const mapItems = useMemo(
    () =>
      providers.flatMap((provider): ProviderMapItem[] => {
        const { latitude, longitude } = getDisplayAddress(provider);
        // Tested against undefined, because 0 is a valid latitude or longitude.
        if (latitude === undefined || longitude === undefined) return [];
        const look = { outOfNetwork: !provider.inNetwork, selected: selected.split(',').includes(provider.id) };
        return [{ accessibilityLabel: provider.providerName, latitude, longitude, marker: getPin(look), provider }];
      }),
    [getPin, providers, selected],
  );

  // A group looks out of network only if all its providers are, but selected as soon as one is.
  return {
    /** One pin for several, with their number. */
    describe: (items: ProviderMapItem[]) => ({
      accessibilityLabel: formatLabel(content.group, { count: items.length }),
      marker: getPin({
        count: items.length,
        outOfNetwork: items.every(({ provider }) => !provider.inNetwork),
        selected: items.some(({ provider }) => selectedIds.includes(provider.id)),
      }),
    }),
    mapItems,
  };
}
