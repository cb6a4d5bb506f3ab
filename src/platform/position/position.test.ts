/*
 * Checks with fake timers that the time limit covers the wait for a fix but not the member's wait
 * before it.
 */
import { enableNetworkProviderAsync, getCurrentPositionAsync } from 'expo-location';

const { getCurrentPosition } = jest.requireActual<typeof import('.')>('.');

jest.mock('expo-location', () => ({
  Accuracy: {},
  enableNetworkProviderAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

// The limit is 6000 ms. Turning on after 10,000 ms and a fix 100 ms later succeeds; a fix that
// takes 10,000 ms is given up at 6000.
test.each([
  ['the member takes their time to turn the location on', 10_000, 100, true],
  ['there is no fix', 0, 10_000, false],
])('where %s, the position comes: %s', async (_, msToTurnOn, msToFix, expected) => {
  jest.useFakeTimers();
  const after = <T>(ms: number, value: T) => new Promise<T>((resolve) => void setTimeout(resolve, ms, value));
  const coords = { latitude: 39.77, longitude: -86.16 };
  jest.mocked(enableNetworkProviderAsync).mockImplementation(() => after(msToTurnOn, undefined));
  jest.mocked(getCurrentPositionAsync).mockImplementation(() => after(msToFix, { coords } as never));
  // The catch is attached before the clock moves, so the timeout is never an unhandled rejection.
  const position = getCurrentPosition(6000).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await position).toEqual(expected ? coords : undefined);
});
