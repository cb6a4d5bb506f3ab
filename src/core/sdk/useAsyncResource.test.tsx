/*
 * Runs the resource hooks and cache helpers against mocked loaders and checks two things: what the
 * screen shows and how often the loader was called. Small components read a resource inside an
 * error boundary and a suspense fallback, so a pending call shows "Loading" and a failed one shows
 * "Retry". The store is shared by the whole module and keyed by loader function and arguments, so
 * the tests make their own loaders and don't meet each other's answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';

import { fakeServiceContext } from '@testing/service';

import {
  ErrorBoundary,
  preloadResource,
  readOr,
  resourceCache,
  type ResourceReader,
  useAsyncResource,
  useAsyncResourceWhen,
  waitForAsyncResource,
} from '.';
import { simpleCache } from '../cache';
import { useApi } from '../hooks';
import { runCleanUp } from '../lifecycle';
import { AbstractService, refreshAfter } from '../service';

type Load = (query: { id: number }) => Promise<string>;

const succeeding = () => jest.fn<Promise<string>, [{ id: number }]>(async ({ id }) => `letter ${id}`);
/**
 * Call 1 rejects and later calls answer, so "letter 1" on screen proves that a second call was
 * made.
 */
const failingOnce = () => succeeding().mockRejectedValueOnce(new Error('down'));

function Frame({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary renderFallback={({ reset }) => <Text onPress={reset}>Retry</Text>}>
      <Suspense fallback={<Text>Loading</Text>}>{children}</Suspense>
    </ErrorBoundary>
  );
}

/**
 * Calls the reader in its own render, so waiting and failing happen here and not in the component
 * that holds the hook.
 */
function Read({ reader }: { reader: ResourceReader<string | undefined> }) {
  return <Text>{reader() ?? 'nothing'}</Text>;
}

/**
 * The hook takes `id` on the first render; a later `id` reaches it through the press, which calls
 * `update`.
 */
function Letter({ load, id = 1 }: { load: Load; id?: number }) {
  const [read, update] = useAsyncResource(load, { id });
  return <Text onPress={() => update({ id })}>{read()}</Text>;
}

const framed = (children: ReactNode) => <Frame>{children}</Frame>;

// React logs errors that a boundary catches, which would fill the output of the tests that fail on
// purpose.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('a preload and two readers of equal arguments share one call', async () => {
  const load = succeeding();
  preloadResource(load, { id: 1 });
  await render(framed([<Letter key="a" load={load} />, <Letter key="b" load={load} />]));
  expect(await screen.findAllByText('letter 1')).toHaveLength(2);
  expect(load).toHaveBeenCalledTimes(1);
});

test('new arguments count only through update, which calls again once the resource is dropped', async () => {
  const load = succeeding();
  await render(framed(<Letter load={load} />));
  await screen.findByText('letter 1');
  await screen.rerender(framed(<Letter load={load} id={2} />));
  await fireEvent.press(screen.getByText('letter 1'));
  // This second press asks for `{ id: 2 }` again and finds it in the store, so the count stays at
  // 2.
  await fireEvent.press(await screen.findByText('letter 2'));
  expect(load).toHaveBeenCalledTimes(2);

  // The mounted reader holds `{ id: 2 }`, so the delete itself starts call 3; the press after it
  // shares that call.
  resourceCache(load).delete({ id: 2 });
  await fireEvent.press(screen.getByText('letter 2'));
  expect(load).toHaveBeenCalledTimes(3);
});

test('a first render whose call fails shows the error after one call, and a retry calls again', async () => {
  // Calls 1 and 2 reject and call 3 answers, which is why the loop presses Retry twice.
  const load = failingOnce().mockRejectedValueOnce(new Error('still down'));
  await render(framed(<Letter load={load} />));
  for (const calls of [1, 2]) {
    const retry = await screen.findByText('Retry');
    expect(load).toHaveBeenCalledTimes(calls);
    await fireEvent.press(retry);
  }
  await screen.findByText('letter 1');
});

test('a screen that is opened again after a failure calls again', async () => {
  const load = failingOnce();
  await render(framed(<Letter load={load} />));
  await screen.findByText('Retry');
  await screen.unmount();
  await render(framed(<Letter load={load} />));
  await screen.findByText('letter 1');
});

test('a failure that arrived after the member had left is not shown to a later visit', async () => {
  const answer = Promise.withResolvers<string>();
  const load = succeeding().mockReturnValueOnce(answer.promise);
  await render(framed(<Letter load={load} />));
  await screen.unmount();
  await act(async () => answer.reject(new Error('down')));

  // Taken before the spy is set, or the mock would call itself. Moving the clock by 5000 ms passes
  // the 3000 ms for which an unseen failure is held, so the next `takeResource` drops it and calls
  // again.
  const realNow = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + 5000);
  await render(framed(<Letter load={load} />));
  await screen.findByText('letter 1');
});

test('a reader held above its boundary calls again on a retry', async () => {
  const load = failingOnce();
  function Page() {
    const [read] = useAsyncResource(load, { id: 1 });
    // `Page` passes the reader on without calling it, so it stays mounted with the failed resource
    // while the boundary below shows the error. A retry has to replace that resource, as rendering
    // the children again would throw the same failure.
    return framed(<Read reader={read} />);
  }
  await render(<Page />);
  await fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('letter 1');
  expect(load).toHaveBeenCalledTimes(2);
});

test('after a change every reader on screen loads again, past the cache of its method, and keeps its content meanwhile', async () => {
  const answer = Promise.withResolvers<string>();
  const fetchName = jest.fn<Promise<string>, []>().mockResolvedValueOnce('Ann').mockReturnValue(answer.promise);
  class Names extends AbstractService {
    @simpleCache
    getName() {
      return fetchName();
    }
  }
  // Built once, outside the components, because `names.getName` is the key under which both
  // readers and the clear find the resource.
  const names = new Names(fakeServiceContext());
  function Suspending() {
    return <Text>{useAsyncResource(names.getName)[0]()}</Text>;
  }
  function Waiting() {
    return <Text>{useApi(names.getName, []).data}</Text>;
  }
  await render(framed([<Suspending key="a" />, <Waiting key="b" />]));
  expect(await screen.findAllByText('Ann')).toHaveLength(2);
  expect(fetchName).toHaveBeenCalledTimes(1);

  await act(async () => resourceCache(names.getName).clear());
  // The second answer is still pending here, so this proves that neither reader fell back to a
  // loading state.
  expect(screen.getAllByText('Ann')).toHaveLength(2);
  await act(async () => answer.resolve('Anna'));
  expect(await screen.findAllByText('Anna')).toHaveLength(2);
  expect(fetchName).toHaveBeenCalledTimes(2);
});

test('after a write without an answer a reader keeps what it shows, unless it can be read again', async () => {
  // Call 1 gives "before", call 2 fails and leaves it on screen, and call 3 gives "letter 1",
  // which replaces it.
  const load = succeeding().mockResolvedValueOnce('before').mockRejectedValueOnce(new Error('down'));
  const change = () => act(() => refreshAfter(() => Promise.reject(new Error('lost')), load).catch(() => {}));
  await render(framed(<Letter load={load} />));
  await screen.findByText('before');
  await change();
  screen.getByText('before');
  await change();
  screen.getByText('letter 1');
  expect(load).toHaveBeenCalledTimes(3);
});

test('optional content that fails is left out without another call', async () => {
  const [optional, needed] = [failingOnce(), succeeding()];
  function Page() {
    const [readOptional] = useAsyncResource(optional, { id: 1 });
    const [readNeeded] = useAsyncResource(needed, { id: 2 });
    return <Text>{`${readOr(readOptional, 'none')}, ${readNeeded()}`}</Text>;
  }
  await render(framed(<Page />));
  // A repeated optional call would have succeeded and shown "letter 1, letter 2".
  await screen.findByText('none, letter 2');
  expect(optional).toHaveBeenCalledTimes(1);
});

test('a conditional resource loads once its condition holds; an empty list means no arguments', async () => {
  const load = jest.fn(async () => 'loaded');
  function Page({ ready }: { ready: boolean }) {
    const [read] = useAsyncResourceWhen(ready, load, []);
    return <Read reader={read} />;
  }
  await render(framed(<Page ready={false} />));
  expect(screen.getByText('nothing')).toBeOnTheScreen();
  await screen.rerender(framed(<Page ready />));
  await screen.findByText('loaded');
  // One call with no arguments at all: the empty list was not passed on.
  expect(load.mock.calls).toEqual([[]]);
});

test('outside a render, neither a failure nor a former member is remembered', async () => {
  const load = failingOnce();
  const wait = () => waitForAsyncResource(preloadResource(load, { id: 1 }));
  // Nothing rendering claimed this failure, so it leaves the store as it settles. The calls then
  // add up as 1 for the failure, 2 for the answer, still 2 for the stored read, and 3 after the
  // family switch has emptied the store.
  await expect(wait()).rejects.toThrow('down');
  await expect(wait()).resolves.toBe('letter 1');
  await wait();
  await runCleanUp('familySwitch');
  await wait();
  expect(load).toHaveBeenCalledTimes(3);
});
