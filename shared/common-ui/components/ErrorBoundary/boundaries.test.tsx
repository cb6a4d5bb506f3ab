/*
 * Runs the boundaries through loading, failure and retry with a widget that suspends on a promise.
 * The loaders are mocks whose results the tests control, so each phase can be checked before the
 * next begins. The last two tests cover which texts win and what is spoken to a screen reader.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { getUIError } from '@core/errors';
import { useAsyncResource } from '@core/sdk';
import { fakeDevice } from '@testing/platform/device';

import { InlineBoundary, ScreenBoundary, Text, WidgetErrorBoundary } from '../..';

/**
 * `read` suspends while the promise is pending and throws once it has failed, which is what hands
 * control to the boundary.
 */
function Widget({ load }: { load: () => Promise<string> }) {
  const [read] = useAsyncResource(load);
  return <Text>{read()}</Text>;
}

// React logs errors that a boundary catches, so the expected failures would otherwise fill the
// test output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['a widget', InlineBoundary],
  ['a screen', ScreenBoundary],
])('%s loads, fails, shows its retry and recovers without disturbing its neighbour', async (_name, Boundary) => {
  const first = Promise.withResolvers<string>();
  // The first call gets the promise that the test rejects by hand; later calls, such as the one
  // after the retry, succeed.
  const loadClaims = jest.fn<Promise<string>, []>().mockReturnValueOnce(first.promise).mockResolvedValue('3 claims');
  const loadBalance = jest.fn(async () => '$120');
  await render(
    <>
      <Boundary>
        <Widget load={loadClaims} />
      </Boundary>
      <InlineBoundary>
        <Widget load={loadBalance} />
      </InlineBoundary>
    </>,
  );
  // The neighbour has loaded while the first widget is still pending, so the one 'Loading' label
  // found belongs to the first.
  const balance = await screen.findByText('$120');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();

  await act(async () => first.reject(new Error('Bad gateway')));
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  // The failure alone must not start another load; that waits for the press on retry.
  expect(loadClaims).toHaveBeenCalledTimes(1);

  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('3 claims')).toBeOnTheScreen();
  // This is the element found before the failure, so the check also shows that the neighbour was
  // not mounted anew.
  expect(balance).toBeOnTheScreen();
  expect(loadBalance).toHaveBeenCalledTimes(1);
});

test("an error's own texts win, and without a retry label there is no button", async () => {
  // The error brings a title but no body, so the title replaces 'Unavailable' while 'Come back
  // later.' remains.
  const load = () => Promise.reject(getUIError(new Error('Gone'), { title: 'No longer covered' }));
  await render(
    <WidgetErrorBoundary body="Come back later." title="Unavailable">
      <Widget load={load} />
    </WidgetErrorBoundary>,
  );

  expect(await screen.findByText('No longer covered')).toBeOnTheScreen();
  expect(screen.getByText('Come back later.')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a failure is spoken, also without a title, and again when the retry fails', async () => {
  await render(
    <WidgetErrorBoundary body="Come back later." buttonLabel="Try again">
      <Widget load={() => Promise.reject(new Error('Bad gateway'))} />
    </WidgetErrorBoundary>,
  );
  await waitFor(() => expect(fakeDevice.announcements).toEqual(['Come back later.']));
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The same words are spoken a second time because the failed retry mounts a new error view.
  await waitFor(() => expect(fakeDevice.announcements).toEqual(['Come back later.', 'Come back later.']));
});
