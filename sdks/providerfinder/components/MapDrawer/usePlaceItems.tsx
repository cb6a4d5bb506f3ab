/*
 * Turns provider addresses into map items with a marker and a spoken label, and rebuilds them when
 * the addresses, the selection or the theme's parts change.
 */
import { useMemo } from 'react';

import { isDefined } from '@core/utils';
import type { MapItem } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import type { ProviderAddress } from '../../services/types';
import { renderMarkerIcon } from '../ProviderMap/renderMarkerIcon';

export interface PlaceItem extends MapItem {
  /**
   * Ties a point back to its address. The list can be shorter than the addresses, so an index in
   * one doesn't fit the other.
   */
  addressId: string;
}

/** Some addresses as points of a map. One without a position is left out. */
export function usePlaceItems(addresses: readonly ProviderAddress[], selectedId?: string): PlaceItem[] {
  const { colorScheme, typography } = useProviderFinderContextOnly().theme;
  return useMemo(
    () =>
      addresses.flatMap(({ addressId, city, latitude, longitude, streetAddress1 }): PlaceItem[] => {
        if (!latitude || !longitude) return [];
        const accessibilityLabel = [streetAddress1, city].filter(isDefined).join(', ');
        // The selection is drawn into the marker itself, which is why selectedId is among the
        // dependencies.
        const marker = renderMarkerIcon({ colorScheme, selected: addressId === selectedId, typography });
        return [{ accessibilityLabel, addressId, latitude, longitude, marker }];
      }),
    [addresses, colorScheme, selectedId, typography],
  );
}
