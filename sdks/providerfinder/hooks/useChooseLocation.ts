/*
 * Stores a chosen place as the current one and moves it to the front of the recent places, without
 * its older equal and cut to five.
 */
import { useProviderFinderContextOnly } from '../ProviderFinderContext';
import type { SearchLocation } from '../services/types';

const RECENT_COUNT = 5;

/**
 * Places of one kind are equal whatever their coordinates, so a new device position replaces the
 * old one.
 */
const isSame = (a: SearchLocation, b: SearchLocation) => (a.kind ? a.kind === b.kind : a.name === b.name);

/** Takes the place that the member has chosen, and offers it again later. */
export function useChooseLocation() {
  const { setState } = useProviderFinderContextOnly();
  return (selectedLocation: SearchLocation) =>
    setState(({ recentLocations }) => ({
      recentLocations: [
        selectedLocation,
        ...recentLocations.filter((recent) => !isSame(recent, selectedLocation)),
      ].slice(0, RECENT_COUNT),
      selectedLocation,
    }));
}
