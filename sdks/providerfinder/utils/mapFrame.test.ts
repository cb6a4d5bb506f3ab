import { frameInUpperPart, getVisibleArea, hasMovedAway, lookAt } from './mapFrame';

const region = { latitude: 40, latitudeDelta: 0.4, longitude: -74, longitudeDelta: 0.2 };

test('everyone is framed in the part of the map that the drawer leaves free', () => {
  const { x0, x1, y0, y1 } = frameInUpperPart({ x0: -75, x1: -74, y0: 40, y1: 41 }, 0.5);
  expect([x0 < -75, x1 > -74, y1 > 41]).toEqual([true, true, true]);
  expect((y0 + y1) / 2).toBeLessThan(40);
});

test('a window too low to leave any of the map free is framed all the same', () => {
  const { y0, y1 } = frameInUpperPart({ x0: -75, x1: -74, y0: 40, y1: 41 }, 0);
  expect(y1 - y0).toBeLessThan(10);
});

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
