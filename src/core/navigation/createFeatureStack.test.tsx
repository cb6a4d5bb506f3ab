import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';

import { accessibility } from '@platform/accessibility';
import { createEmitter } from '@platform/emitter';
import { NativeText } from '@platform/text';
import { fakeDevice } from '@testing/platform/device';

import type { Theme } from '../host';
import { createFeatureStack } from './createFeatureStack';
import { useFocusOnArrival } from './useFocusOnArrival';

const navigation = createNavigationContainerRef<ParamListBase>();
const changes = createEmitter<void>();
let share = 0;

function setShare(next: number) {
  share = next;
  changes.emit();
}

function Page() {
  const answered = useSyncExternalStore(changes.subscribe, () => share);
  const title = useFocusOnArrival(answered > 0);
  return (
    <NativeText ref={title} accessibilityLabel={`${answered}% answered`} aria-live="polite">
      {answered}
    </NativeText>
  );
}

const page = { getComponent: () => Page, header: 'none' } as const;
const theme = { errorBoundary: { screen: ({ children }) => children }, headers: {} } as Theme;
const Stack = createFeatureStack(() => ({ theme }), { First: page, Second: page });

test('only the screen in front speaks, and leads a screen reader to its title once that is there', async () => {
  jest.useFakeTimers();
  fakeDevice.os = 'ios';
  const focus = jest.spyOn(accessibility, 'focus');
  await render(
    <NavigationContainer ref={navigation}>
      <Stack />
    </NavigationContainer>,
  );
  await act(() => navigation.navigate('Second'));
  expect(focus).not.toHaveBeenCalled();

  await act(() => setShare(20));
  await act(() => jest.runAllTimers());
  expect(fakeDevice.announcements).toEqual(['20% answered']);
  expect(focus).toHaveBeenCalledTimes(1);
});
