import { render, screen } from '@testing-library/react-native';

import { fakeDevice } from '@testing/platform/device';

import { NativeText } from '../text';

const Count = ({ count, role }: { count: number; role?: 'status' }) => (
  <NativeText aria-live="polite" role={role} testID="count">
    {count} found
  </NativeText>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { role: undefined, spoken: ['3 found'] },
  { role: 'status', spoken: ['1 found', '3 found'] },
] as const)('an iPhone says of a text with the role $role: $spoken', async ({ role, spoken }) => {
  fakeDevice.os = 'ios';
  await render(<Count count={1} role={role} />);
  jest.runAllTimers();
  await screen.rerender(<Count count={2} role={role} />);
  // Only the last of quick changes is worth hearing.
  await screen.rerender(<Count count={3} role={role} />);
  jest.runAllTimers();
  expect(fakeDevice.announcements).toEqual(spoken);
});

test('Android, which reads a live region when it appears, gets one only once there is news', async () => {
  const liveRegion = () => screen.getByTestId('count').props.accessibilityLiveRegion;
  await render(<Count count={1} />);
  expect(liveRegion()).toBeUndefined();
  await screen.rerender(<Count count={2} />);
  expect(liveRegion()).toBe('polite');
  await screen.rerender(<Count count={1} />);
  expect(liveRegion()).toBe('polite');
  jest.runAllTimers();
  expect(fakeDevice.announcements).toEqual([]);
});
