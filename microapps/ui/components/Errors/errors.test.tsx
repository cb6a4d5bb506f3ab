/*
 * Checks which texts and buttons a failure leads to, and how the boundaries recover. The first two
 * tables render ScreenError alone; the later tests put real query clients and throwing components
 * inside the boundaries and press the retry button. Query retries are turned off there, so that a
 * rejection counts as a failure at once.
 */
import { QueryClient, QueryClientProvider, useSuspenseQuery } from '@tanstack/react-query';
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { renderWithKit } from '@testing/microappKit';

import { Text } from '../Text/Text';
import { ErrorBoundaryClass } from './ErrorBoundary';
import { QueryBoundary } from './QueryBoundary';
import { ScreenError } from './ScreenError';

// The caller's "Hola" gives way only to the offline text, and the button is missing only where the
// data says retryable is false.
test.each([
  [{ code: 'NETWORK_ERROR' }, 'Parece que no tiene conexión. Revísela e inténtelo de nuevo.', true],
  [{ data: { httpStatus: 503 } }, 'Hola', true],
  [{ data: { httpStatus: 400, retryable: false } }, 'Hola', false],
])('the failure %j shows "%s"', async (error, message, canRetry) => {
  await renderWithKit(<ScreenError error={error} message="Hola" onRetry={jest.fn()} />, { language: 'ES' });
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.queryAllByRole('button')).toHaveLength(canRetry ? 1 : 0);
});

test.each([
  [{ data: { httpStatus: 500 } }, /isn’t answering/],
  [{ data: { httpStatus: 404 } }, /^Something went wrong/],
  [{ userMessage: 'The card is locked.' }, /^The card is locked/],
])('without a message of the caller’s, %j shows %s', async (error, message) => {
  await renderWithKit(<ScreenError error={error} onRetry={jest.fn()} />);
  expect(screen.getByText(message)).toBeOnTheScreen();
});

/**
 * React reports errors that a boundary catches on the console, which would clutter the test
 * output.
 */
const silence = () => jest.spyOn(console, 'error').mockImplementation();

test('a failed query asks the back end again on retry, and an earlier failure is forgotten', async () => {
  silence();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const fail = (data: object) => () => Promise.reject(Object.assign(new Error('Old'), { data }));
  // prefetchQuery swallows the rejection, so both queries simply sit in the cache as failed before
  // anything renders.
  await client.prefetchQuery({ queryFn: fail({ retryable: false }), queryKey: ['final'] });
  await client.prefetchQuery({ queryFn: fail({ httpStatus: 500 }), queryKey: ['passing'] });

  // The first request fails and the second succeeds, which lets the call count below prove that
  // the retry made exactly one more.
  const answers = [fail({ httpStatus: 503 }), async () => 'Two claims'];
  const queryFn = jest.fn(() => answers.shift()?.() ?? Promise.resolve('Two claims'));
  function Claims() {
    const { data } = useSuspenseQuery<string>({ queryFn, queryKey: ['claims'] });
    return <Text>{data}</Text>;
  }
  await renderWithKit(
    <QueryClientProvider client={client}>
      <QueryBoundary variant="screen">
        <Claims />
      </QueryBoundary>
    </QueryClientProvider>,
  );

  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Mounting the boundary reset this one, as its error does not rule out a retry. Nothing observes
  // it, so it stays pending and is not fetched.
  expect(client.getQueryState(['passing'])?.status).toBe('pending');
  // Marked as not retryable, so mounting leaves its failure alone.
  expect(client.getQueryState(['final'])?.status).toBe('error');
  await userEvent.press(retry);
  expect(await screen.findByText('Two claims')).toBeOnTheScreen();
  expect(queryFn).toHaveBeenCalledTimes(2);
  // An explicit retry resets every failed query, including the one that mounting passed over.
  expect(client.getQueryState(['final'])?.status).toBe('pending');
});

test('what failed on an earlier visit is asked for again when its part opens', async () => {
  silence();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // Without a reset on mounting, this cached error would be thrown at the first render and the
  // text below would not appear.
  await client.prefetchQuery({ queryFn: () => Promise.reject(new Error('Offline')), queryKey: ['claims'] });
  function Claims() {
    return <Text>{useSuspenseQuery({ queryFn: async () => 'Two claims', queryKey: ['claims'] }).data}</Text>;
  }
  await renderWithKit(
    <QueryClientProvider client={client}>
      <QueryBoundary>
        <Claims />
      </QueryBoundary>
    </QueryClientProvider>,
  );
  expect(await screen.findByText('Two claims')).toBeOnTheScreen();
});

test('a boundary logs what it catches, and stays as it is when the caller resets itself', async () => {
  silence();
  let isBroken = true;
  function Part() {
    if (isBroken) throw new Error('');
    return <Text>Whole again</Text>;
  }
  const logger = { error: jest.fn() };
  // The first press reports that the caller has handled the reset, the second that it has not.
  const onReset = jest.fn().mockReturnValueOnce(true).mockReturnValue(false);
  await renderWithKit(
    <ErrorBoundaryClass logger={logger} name="Part" onError={jest.fn()} onReset={onReset}>
      <Part />
    </ErrorBoundaryClass>,
  );
  expect(logger.error.mock.calls).toEqual([['', expect.objectContaining({ boundaryName: 'Part' })]]);

  // Mended before the first press, so if the part is still absent afterwards, the boundary has not
  // tried it again.
  isBroken = false;
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByText('Whole again')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The reset comes after an awaited onReset, so the part may return a moment after the press.
  await waitFor(() => expect(screen.getByText('Whole again')).toBeOnTheScreen());
});
