import { render, screen, waitFor, within } from '@testing-library/react-native';
import { Text } from 'react-native';

import { fakeDevice, setAppActivity } from '@testing/platform/device';

import { InCoveredScreen, ModalWindow, noteTouch } from '.';
import { register } from './register';
import { giveUpWaitingScreens, openSystemScreen } from './systemScreen';

jest.mock('react-native-screens', () => ({
  FullWindowOverlay: (props: object) => {
    const { View } = jest.requireActual('react-native');
    return <View {...props} testID="overlay" />;
  },
}));

const draw = (windows: Record<string, 'leaving' | 'open'>) => (
  <>
    {Object.entries(windows).map(([name, state]) => (
      <ModalWindow key={name} leaving={state === 'leaving'} onRequestClose={jest.fn()}>
        <Text>{name}</Text>
      </ModalWindow>
    ))}
  </>
);

const isDrawnOver = (name: string) => {
  const overlay = screen.queryByTestId('overlay');
  return overlay !== null && within(overlay).queryByText(name) !== null;
};

test('an iPhone presents one window, and draws over it what opens meanwhile', async () => {
  fakeDevice.os = 'ios';
  await render(draw({ Drawer: 'open', Warning: 'open' }));
  expect(screen.getByText('Drawer')).toBeOnTheScreen();
  expect([isDrawnOver('Drawer'), isDrawnOver('Warning')]).toEqual([false, true]);
});

test('an iPhone draws over the app what a covered screen asks, and would never present it', async () => {
  fakeDevice.os = 'ios';
  await render(<InCoveredScreen value>{draw({ Question: 'open' })}</InCoveredScreen>);
  await screen.findByText('Question');
  expect(isDrawnOver('Question')).toBe(true);
});

test('on an iPhone a window waits for the one that closes, and is presented then', async () => {
  fakeDevice.os = 'ios';
  await render(draw({ Drawer: 'open' }));
  await screen.findByText('Drawer');
  await screen.rerender(draw({ Drawer: 'leaving', Error: 'open' }));
  expect(screen.queryByText('Error')).toBeNull();

  await screen.rerender(draw({ Error: 'open' }));
  await waitFor(() => expect(screen.getByText('Error')).toBeOnTheScreen());
  expect(isDrawnOver('Error')).toBe(false);
});

test.each(['android', 'ios'] as const)('on %s a picker waits until our window has gone', async (os) => {
  fakeDevice.os = os;
  const open = jest.fn(async () => 'photo');
  await render(draw({ Drawer: 'open' }));
  await screen.findByText('Drawer');
  const answer = openSystemScreen(open);
  await screen.rerender(draw({ Drawer: 'leaving' }));
  expect(open).not.toHaveBeenCalled();

  await screen.rerender(draw({}));
  await expect(answer).resolves.toBe('photo');
});

test('a document that arrives while the app is aside opens on return', async () => {
  const open = jest.fn(async () => 'closed');
  setAppActivity('background');
  const answer = openSystemScreen(open);
  await new Promise(setImmediate);
  expect(open).not.toHaveBeenCalled();
  setAppActivity('active');
  await expect(answer).resolves.toBe('closed');
});

test('a screen of the system that waited for a window of the last member never opens', async () => {
  const open = jest.fn(async () => undefined);
  await render(draw({ Drawer: 'open' }));
  await screen.findByText('Drawer');
  void openSystemScreen(open);
  giveUpWaitingScreens();
  await screen.rerender(draw({}));
  await openSystemScreen(async () => undefined);
  expect(open).not.toHaveBeenCalled();
});

test('an iPhone draws a warning over a document, which counts as open until the app is touched', async () => {
  fakeDevice.os = 'ios';
  await openSystemScreen(async () => undefined, { isDocument: true });
  await render(draw({ Warning: 'open' }));
  expect(isDrawnOver('Warning')).toBe(true);

  await screen.rerender(draw({}));
  await waitFor(() => {
    noteTouch();
    expect(register.layers).toEqual([]);
  });
  await screen.rerender(draw({ Warning: 'open' }));
  expect(isDrawnOver('Warning')).toBe(false);
});
