import { getVisibleArea, hasMovedAway, lookAt } from './mapFrame';

const region = { latitude: 40, latitudeDelta: 0.4, longitude: -74, longitudeDelta: 0.2 };

test('a search of the area is about what can be seen', () => {
  const area = getVisibleArea(region, 0.5);
  expect(area).toMatchObject({ latitude: 40.1, longitude: -74 });
  // Half the diagonal of the upper half.
  expect(area.distance).toBe(9);
  const closeUp = lookAt({ latitude: 40, longitude: -74 }, 0.5);
  expect(getVisibleArea(closeUp, 0.5).latitude).toBeCloseTo(40);
});

test.each([
  ['the map as it was framed', region, false],
  ['a map that shows more to keep its proportions', { ...region, longitudeDelta: 0.9 }, false],
  ['a closer look', { ...region, latitudeDelta: 0.2, longitudeDelta: 0.1 }, true],
  ['another place', { ...region, longitude: -74.1 }, true],
])('%s: other results %s', (_case, shown, expected) => expect(hasMovedAway(shown, region)).toBe(expected));
