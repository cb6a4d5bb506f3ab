/*
 * Checks when `SlideGuard` claims a touch for itself, on a fake clock: the touch must follow a
 * route change both closely in time and closely in place.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { RouteEvent, routeEmitter } from '@core/events';

import { SlideGuard } from './SlideGuard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The near touch is about 5 points from the first and the far one about 100, against a limit of
// 44. Waits of 500 and -60,000 ms both exceed 400 in absolute value.
test.each([
  ['in the same place', 0, { pageX: 105, pageY: 198 }, true],
  ['elsewhere', 0, { pageX: 105, pageY: 300 }, false],
  ['once the screen is there', 500, { pageX: 105, pageY: 198 }, false],
  ['on a clock that was set back', -60_000, { pageX: 105, pageY: 198 }, false],
])('a touch after the one that opened a screen, %s', async (_case, wait, place, isCaught) => {
  await render(
    <SlideGuard>
      <Text>Send</Text>
    </SlideGuard>,
  );
  const touch = (nativeEvent: object) =>
    fireEvent(screen.getByText('Send'), 'startShouldSetResponderCapture', { nativeEvent });
  expect(await touch({ pageX: 100, pageY: 200 })).toBe(false);
  routeEmitter.emit(RouteEvent.ROUTE_CHANGE, { appUrl: undefined, screenName: 'Email' });
  jest.setSystemTime(Date.now() + wait);
  expect(await touch(place)).toBe(isCaught);
});
