/*
 * Checks which distance survives when a search moves to another place, while the name always comes
 * from the new parameters.
 */
import type { SearchParams } from '../hooks/useSearchParams';
import { moveSearch } from './resultsSearch';

const params: SearchParams = {
  alphaPrefix: undefined,
  brand: undefined,
  location: { name: 'Boulder' },
  selectedMemberUid: 'a',
  selectedNetworks: [],
  selectedPlan: undefined,
};

// Columns: the search's distance, the map area's radius, the distance expected. Only equality with
// the radius, as in 37 and 37, drops it.
test.each([
  ['takes along the distance that the member chose', 10, undefined, 10],
  ['leaves the radius of the map behind', 37, 37, undefined],
  ['keeps a distance chosen after the map was searched', 10, 37, 10],
])('a search that moves %s', (_case, distance, areaDistance, expected) => {
  const moved = moveSearch({ location: { distance, name: 'Map Area' } }, params, areaDistance);
  expect(moved.location).toEqual({ distance: expected, name: 'Boulder' });
});
