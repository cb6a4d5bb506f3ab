/*
 * Tests the alerts by what a user or a screen reader meets: roles, spoken names and texts. The
 * queue is driven through the buttons of a small screen, while the other tests render a component
 * directly, under a context where they need one. Tables pair each input with its expected result,
 * so one body covers both the positive and the negative case.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import {
  Button,
  ComponentsContext,
  defaultComponentsColors,
  defaultContent,
  InlineAlert,
  Link,
  makeStyles,
  NetInfoContext,
  PageAlert,
  ScrollView,
  Text,
  usePageAlert,
  withPageAlert,
} from '../..';

/**
 * Has no `log`, so useLogging returns early unless a test adds one.
 */
const base = { content: defaultContent, styles: makeStyles(defaultComponentsColors) };

/**
 * The wrapper puts a provider above this component. Without it, usePageAlert would return the
 * default context, which only warns and renders nothing.
 */
const Screen = withPageAlert(function Screen() {
  const { addAlert, addError, clearAlerts, renderAlerts } = usePageAlert();
  return (
    <>
      {renderAlerts()}
      <Button onPress={() => addError({ body: 'Try later.', title: 'Not saved' })} title="Fail" />
      <Button onPress={() => addAlert({ title: 'Sent', type: 'success' })} title="Send" />
      <Button onPress={() => addAlert({ title: 'Not yet', type: 'info' })} title="Ask" />
      <Button onPress={clearAlerts} title="Clear" />
    </>
  );
});

test('page alerts queue newest first without repeats, are logged, and can be dismissed or cleared', async () => {
  const log = jest.fn();
  await render(
    <ComponentsContext value={{ ...base, log }}>
      <Screen />
    </ComponentsContext>,
  );
  // Three presses leave two alerts: the second failure has the type, title and body of the first
  // and replaces it.
  for (const name of ['Fail', 'Fail', 'Send']) await userEvent.press(screen.getByRole('button', { name }));

  expect(screen.getAllByRole('alert')).toHaveLength(2);
  // useLogging reports from a 100 ms timer, so the call may not have come yet.
  await waitFor(() =>
    expect(log).toHaveBeenCalledWith({
      componentName: 'PageAlert',
      level: 'error',
      message: 'Try later.',
      title: 'Not saved',
    }),
  );

  // The title is part of the button's name, which tells the two close buttons apart.
  await userEvent.press(screen.getByRole('button', { name: 'Dismiss: Sent' }));
  expect(screen.getByRole('alert')).toHaveTextContent(/Not saved/);
  await userEvent.press(screen.getByRole('button', { name: 'Ask' }));
  // The queue marks its alerts as news, which gives an info alert the role 'status'. The failure
  // still on screen keeps the role 'alert'.
  expect(screen.getByRole('status')).toHaveTextContent(/Not yet/);
  await userEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  [1, false],
  [2, true],
])('with text %d times as large, an alert scrolls with its page: %s', async (fontScale, scrolls) => {
  // Kept for the last line of the test, which restores it: Dimensions is shared, and the larger
  // scale would reach the tests that follow.
  const window = Dimensions.get('window');
  Dimensions.set({ screen: window, window: { ...window, fontScale } });
  await render(
    <ComponentsContext value={base}>
      <ScrollView pinned={<PageAlert title="Not saved" type="error" />} />
    </ComponentsContext>,
  );
  // Walks from the alert up to the root. A pinned alert should have the native scroll view among
  // its ancestors only at the larger text size.
  const ancestors = [];
  for (let node = screen.getByRole('alert').parent; node; node = node.parent) ancestors.push(node.type);
  expect(ancestors.includes('RCTScrollView')).toBe(scrolls);
  await act(() => Dimensions.set({ screen: window, window }));
});

// An error mentions the lost connection by default; `networkRelated: false` turns that off, and an
// info alert doesn't mention it.
test.each([
  [{ type: 'error' }, true],
  [{ networkRelated: false, type: 'error' }, false],
  [{ type: 'info' }, false],
] as const)('offline, an inline alert %j says so: %s', async (props, saysSo) => {
  const netInfo = { isConnected: false, isInternetReachable: false };
  await render(
    <NetInfoContext value={netInfo}>
      <InlineAlert {...props}>Not saved</InlineAlert>
    </NetInfoContext>,
  );
  expect(screen.queryAllByText("You're offline")).toHaveLength(saysSo ? 1 : 0);
  expect(screen.getByText('Not saved')).toBeOnTheScreen();
});

// A view that is accessible as a whole hides the controls in it from a screen reader, so an alert
// with something to press must not be grouped.
test.each([
  ['a link', <Link key="link" label="Get help" />],
  ['a button', <Button key="button" title="Get help" />],
  [
    'a link in a sentence',
    <Text key="text">
      Stuck? <Text onPress={() => {}}>Get help</Text>
    </Text>,
  ],
])('an alert is spoken as a whole unless it holds %s', async (_, control) => {
  // Finding the role here first shows that its absence after the rerender is due to the control.
  await render(<InlineAlert type="error">Not saved</InlineAlert>);
  expect(screen.getByRole('alert')).toBeOnTheScreen();

  await screen.rerender(<InlineAlert type="error">{control}</InlineAlert>);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.getByText('Get help')).toBeOnTheScreen();
});

test.each([
  ['Try later.', undefined],
  [<Link key="link" label="Call us" />, 'polite'],
])('a failure of which Android’s reader would say only the title is a live region: %#', async (body, liveRegion) => {
  await render(<PageAlert body={body} testID="alert" title="Not saved" type="error" />);
  // The live region sits on the view around the title, not on the outer one that carries the test
  // ID.
  expect(screen.getByText('Not saved').parent?.props.accessibilityLiveRegion).toBe(liveRegion);
});
