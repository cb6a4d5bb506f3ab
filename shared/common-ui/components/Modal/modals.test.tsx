/*
 * Drives the kit's modals the way a user would, by the role and name of what is on the screen. The
 * tests cover moving between levels, the order in which popups take turns, large text, the consent
 * of a disclaimer and the addresses that the in-app browser takes. Visibility is mostly held by
 * the test and changed by drawing again. As closing takes a while, tests wait for the content to
 * go before they go on.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions } from 'react-native';

import { delay } from '@core/utils';
import { fakeDevice } from '@testing/platform/device';

import {
  Button,
  DisclaimerPopup,
  Drawer,
  InAppBrowser,
  LevelTwoModal,
  ModalContextProvider,
  ModalPriority,
  Popup,
  ScreenBoundary,
  Text,
  useLevelTwoModalContext,
} from '../..';

/**
 * Popups take turns only inside this provider. Without it, each shows as soon as it is wanted.
 */
const wrapper = ModalContextProvider;
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Gives null for a missing heading instead of throwing, so it serves for absence as well.
 */
const heading = (name: string) => screen.queryByRole('heading', { name });

/**
 * Keeps the modal mounted while it is closed, so that what it remembers between two openings can
 * be seen.
 */
function Steps({ initialLevel }: { initialLevel?: number }) {
  const [visible, setVisible] = useState(true);
  const levels = ['Find', 'Review', 'Confirm'].map((title) => ({ render: () => <Next />, title }));
  return (
    <>
      <Button onPress={() => setVisible(true)} title="Open" />
      <LevelTwoModal
        initialLevel={initialLevel}
        levels={levels}
        onRequestClose={() => setVisible(false)}
        visible={visible}
      />
    </>
  );
}

function Next() {
  const { changeLevel, level } = useLevelTwoModalContext();
  return <Button onPress={() => changeLevel(level + 1)} title="Next" />;
}

async function closeAndReopen() {
  await press('Close');
  // A closing modal is hidden from screen readers at once but stays mounted while it leaves.
  // Without the hidden elements, the query would be null too early and the modal would reopen
  // halfway.
  await waitFor(() => expect(screen.queryByText('Next', { includeHiddenElements: true })).toBeNull());
  await press('Open');
}

test('a two-level modal goes forward and back, and reopens at its first level', async () => {
  await render(<Steps />, { wrapper });
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();

  await press('Next');
  await press('Next');
  expect(heading('Confirm')).toBeOnTheScreen();
  await press('Back');
  expect(heading('Review')).toBeOnTheScreen();

  await closeAndReopen();
  expect(heading('Find')).toBeOnTheScreen();
});

// Starts at Review and moves on to Confirm. Reopening must show Confirm, neither the first level
// nor the initial one.
test('a two-level modal that starts deeper reopens where it was closed', async () => {
  await render(<Steps initialLevel={1} />, { wrapper });
  await press('Next');
  await closeAndReopen();
  expect(heading('Confirm')).toBeOnTheScreen();
});

// The first drawing is hidden on purpose: never having been shown must not count as having left.
test('a drawer tells when it has left the screen, and not before it was ever shown', async () => {
  const onHide = jest.fn();
  const draw = (visible: boolean) => <Drawer onHide={onHide} title="Filters" visible={visible} />;
  await render(draw(false), { wrapper });
  await screen.rerender(draw(true));
  expect(onHide).not.toHaveBeenCalled();

  await screen.rerender(draw(false));
  await waitFor(() => expect(onHide).toHaveBeenCalledTimes(1));
});

// The drawer has no priority and so holds nothing back. The error has the default one, so not all
// requests are low and the other popup waits until the error is gone.
test('a low-priority popup shows over a drawer, but waits for other popups', async () => {
  const onPress = jest.fn();
  const draw = (hasError: boolean) => (
    <Drawer title="Chat" visible>
      <Text>Hello</Text>
      <Popup buttons={[{ onPress, text: 'Stay' }]} priority={ModalPriority.LOW} title="Still there?" visible />
      <Popup title="Error" visible={hasError} />
    </Drawer>
  );
  await render(draw(true), { wrapper });
  expect(heading('Error')).toBeOnTheScreen();
  expect(screen.queryByText('Still there?', { includeHiddenElements: true })).toBeNull();

  await screen.rerender(draw(false));
  await userEvent.press(await screen.findByRole('button', { name: 'Stay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The press only calls the handler; the popup stays for as long as its caller keeps it visible.
  expect(heading('Still there?')).toBeOnTheScreen();
});

// With a priority, a drawer joins the same queue as the popups and waits like one of them.
test('a drawer of low priority waits for popups, and comes back after one', async () => {
  const draw = (hasError: boolean) => (
    <>
      <Popup title="Error" visible={hasError} />
      <Drawer priority={ModalPriority.LOW} title="News" visible />
    </>
  );
  await render(draw(true), { wrapper });
  expect(screen.queryByText('News', { includeHiddenElements: true })).toBeNull();
  await screen.rerender(draw(false));
  expect(await screen.findByText('News')).toBeVisible();
});

test.each([
  ['popup', <Popup buttons={[{ text: 'Stay' }]} key="popup" message="Still there?" title="Hello" visible />],
  ['drawer', <Drawer buttons={[{ title: 'Stay' }]} key="drawer" title="Hello" visible />],
])('the buttons of a %s scroll with the rest where large text leaves no room for both', async (_kind, element) => {
  const window = Dimensions.get('window');
  // Text at 3.5 times its size makes the buttons too tall to stay fixed below the content.
  Dimensions.set({ screen: window, window: { ...window, fontScale: 3.5 } });
  await render(element, { wrapper });
  // Walks up from the button to the root, as the scroll view may be any number of levels above it.
  const ancestors = [];
  for (let node = screen.getByRole('button', { name: 'Stay' }).parent; node; node = node.parent)
    ancestors.push(node.type);
  expect(ancestors).toContain('RCTScrollView');
  // The dimensions are shared by all tests of the file, so they are put back. The element is still
  // mounted and draws again, hence act.
  await act(() => Dimensions.set({ screen: window, window }));
});

// Continue is pressed before and after the tick. A member's first press must not count, which
// leaves one; for a representative neither does.
test.each([
  ['a member', false, 1],
  ['a representative', true, 0],
])('%s who ticks a disclaimer (emulation: %s) continues %d times', async (_who, isEmulation, times) => {
  const onContinuePress = jest.fn();
  const content = {
    cancel: 'Cancel',
    continue: 'Continue',
    partner: { body: 'A partner runs this.', consentBody: 'I agree', title: 'Before you go' },
  };
  await render(
    <DisclaimerPopup
      content={content}
      disclaimerId="partner"
      isEmulation={isEmulation}
      onCancelPress={jest.fn()}
      onContinuePress={onContinuePress}
    />,
  );

  await press('Continue');
  await userEvent.press(screen.getByRole('checkbox', { name: 'I agree' }));
  await press('Continue');
  expect(onContinuePress).toHaveBeenCalledTimes(times);

  await press('Cancel');
  // The cancel handler does nothing here, so the popup stays and shows that it cleared the tick
  // itself.
  expect(screen.getByRole('checkbox', { name: 'I agree' })).not.toBeChecked();
});

describe('the in-app browser', () => {
  const open = async () => {
    await render(
      <InAppBrowser onClosePress={jest.fn()} source={{ uri: 'https://www.example.com/care?token=secret' }} visible />,
    );
    return screen.getByTestId('commonui.webview');
  };

  test('follows the loading and the history of its page, and shows only the host', async () => {
    const webView = await open();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    expect(screen.getByText('example.com')).toBeOnTheScreen();

    // No page loads in a test, so the events of the web view are fired by hand.
    await fireEvent(webView, 'loadEnd', { nativeEvent: { url: 'https://www.example.com/care' } });
    expect(screen.queryByRole('progressbar')).toBeNull();

    // The title of the page takes over the heading. Nothing is said about going forward, so that
    // button stays disabled.
    await fireEvent(webView, 'navigationStateChange', {
      canGoBack: true,
      loading: false,
      title: 'Help',
      url: 'https://help.test/a',
    });
    expect(heading('Help')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Previous page' })).toBeEnabled();
    expect(screen.getByRole('button', { name: 'Next page' })).toBeDisabled();
  });

  // An intent address opens as the web address it stands for, or else as its decoded fallback.
  // With neither usable, nothing opens. The last row has "tel:" only in its path and stays in the
  // web view.
  test.each([
    ['tel:8005550142', 'tel:8005550142'],
    ['mailto:help@example.com', 'mailto:help@example.com'],
    ['sms:55512', 'sms:55512'],
    ['intent://maps.example.com/a?q=1#Intent;package=com.maps;scheme=https;end', 'https://maps.example.com/a?q=1'],
    [
      'intent://join?id=7#Intent;scheme=visit;S.browser_fallback_url=https%3A%2F%2Fvisit.example.com%2F7;end',
      'https://visit.example.com/7',
    ],
    ['intent://steal#Intent;scheme=content;S.browser_fallback_url=javascript%3Asteal();end', undefined],
    ['https://example.com/tel:1', 'the page'],
  ])('a link to %s opens %s', async (url, opened) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { props } = await open();
    const loads = opened === 'the page';
    // The handler's answer tells the web view whether to load the address itself.
    expect(props.onShouldStartLoadWithRequest({ url })).toBe(loads);
    // Opening an address may finish after the handler has answered, so pending work gets a turn
    // before the check.
    await act(() => delay(0));
    expect(fakeDevice.openedUrls).toEqual(loads || !opened ? [] : [opened]);
  });

  // A refused address makes the browser fail while drawing, and the boundary around it shows its
  // error screen instead.
  test.each(['javascript:steal()', 'file:///data/data/app/files/mmkv', 'data:text/html,<script>steal()</script>'])(
    'never starts at %s',
    async (uri) => {
      // React logs an error that a boundary catches, which would clutter the output of a passing
      // test.
      const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
      await render(<InAppBrowser onClosePress={jest.fn()} source={{ uri }} visible />, { wrapper: ScreenBoundary });
      logged.mockRestore();
      expect(screen.queryByTestId('commonui.webview')).toBeNull();
      expect(screen.getByTestId('screenError')).toBeOnTheScreen();
    },
  );
});
