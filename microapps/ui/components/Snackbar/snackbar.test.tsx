/*
 * Tests the snackbars through the user's presses and a fake clock. A small button component opens
 * the first one and also hands its show function to the test, which can then open another without
 * a press. The first test follows two overlapping timers, the second a snackbar that moves into a
 * dialog and back.
 */
import { act, screen, userEvent, within } from '@testing-library/react-native';
import { useRef } from 'react';

import { renderWithKit } from '@testing/microappKit';

import type { Focusable } from '../../utils/useFocusElement';
import { Button } from '../Button/Button';
import { Dialog } from '../Dialog/Dialog';
import { Text } from '../Text/Text';
import { type ShowSnackbar, useSnackbar } from './SnackbarContext';
import { SnackbarProvider } from './SnackbarProvider';

/**
 * Set by the press on Download, so a test has to press that button before it calls this.
 */
let show: ShowSnackbar;
/**
 * Serves both as the Retry action and as the focus call, so the calls have to be cleared between
 * the two checks.
 */
const seen = jest.fn();

function Download() {
  const showSnackbar = useSnackbar();
  const button = useRef<Focusable>({ focus: seen });
  return (
    <Button
      label="Download"
      onPress={() => {
        show = showSnackbar;
        showSnackbar({ actions: [{ label: 'Retry', onPress: seen }], message: 'First', restoreFocusRef: button });
      }}
    />
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * The async act lets React finish the updates that the timers cause before the next expectation
 * reads the screen.
 */
const wait = (ms: number) =>
  act(async () => {
    jest.advanceTimersByTime(ms);
  });

test('two snackbars keep their own time, and each is drawn once', async () => {
  await renderWithKit(
    <SnackbarProvider>
      <Download />
    </SnackbarProvider>,
    { language: 'ES' },
  );
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'Download' }));
  await wait(1000);
  await act(async () => show({ message: 'Second', showClose: false }));
  // Both snackbars are open here, but the second was asked for without a close button, so just one
  // is found.
  expect(screen.getAllByRole('button', { name: 'Cerrar notificación' })).toHaveLength(1);

  await user.press(screen.getByRole('button', { name: 'Retry' }));
  // Pressing an action leaves the snackbar open; its timer goes on.
  expect(screen.getByText('First')).toBeOnTheScreen();
  seen.mockClear();
  // Together with the earlier 1000 this reaches the 4000 of the first snackbar. The second was
  // opened about 1000 later and has that much left.
  await wait(3000);
  expect(screen.queryByText('First')).toBeNull();
  // The calls were cleared after Retry, so this one is the focus going back to the opener.
  expect(seen).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  await wait(1000);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a snackbar shows in the window that is open above the screen, and stays when that closes', async () => {
  const screenWith = (visible: boolean) => (
    <>
      <Download />
      <Dialog onDismiss={jest.fn()} testID="dialog" title="Card" visible={visible}>
        <Text>Inside</Text>
      </Dialog>
    </>
  );
  const { rerender } = await renderWithKit(screenWith(false));
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'Download' }));
  await rerender(screenWith(true));
  expect(within(screen.getByLabelText('Card')).queryAllByText('First')).toHaveLength(1);
  // Hidden elements count too, so a second copy drawn on the screen behind the dialog would fail
  // this.
  expect(screen.getAllByText('First', { includeHiddenElements: true })).toHaveLength(1);
  await rerender(screenWith(false));
  expect(screen.getByText('First')).toBeOnTheScreen();
});
