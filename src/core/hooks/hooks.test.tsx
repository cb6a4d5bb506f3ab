import { act, renderHook } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';

import { resourceCache } from '@core/sdk';
import { type FilterGroup, GroupType } from '@core/utils';
import { setAppActivity, vendorCalls } from '@testing/platform/device';

import {
  useAction,
  useApi,
  useInterval,
  usePixelRatio,
  usePreventScreenshotsOnBackground,
  usePrevious,
  useRefinedList,
} from '.';
import { useOpeningGuard } from './usePressGuard';

describe('useApi', () => {
  test.each([
    [true, [[1], [2], [1], [1]]],
    [false, [[1], [1]]],
  ])(
    'with callServiceOnArgChange %s, changed arguments and the updater call %j',
    async (callServiceOnArgChange, calls) => {
      const service = jest.fn(async (id: number) => id);
      const hook = await renderHook((id: number) => useApi(service, [id], { callServiceOnArgChange }), {
        initialProps: 1,
      });
      for (const id of [1, 2, 1]) await hook.rerender(id);
      await act(hook.result.current.updater);
      expect(service.mock.calls).toEqual(calls);
    },
  );

  test('an overtaken call changes nothing, and a failure keeps only what was asked for in the same way', async () => {
    const answers = [0, 1, 2].map(() => Promise.withResolvers<string>());
    const service = jest.fn((id: number) => answers[id]!.promise);
    const { rerender, result } = await renderHook((id: number) => useApi(service, [id]), { initialProps: 0 });
    await rerender(1);
    await act(async () => answers[1]!.resolve('newer'));
    await rerender(2);
    await act(async () => answers[0]!.resolve('older'));
    expect(result.current).toMatchObject({ data: 'newer', loading: true });

    await act(async () => answers[2]!.reject('down'));
    expect(result.current).toMatchObject({ data: undefined, error: 'down', loading: false });

    await rerender(1);
    service.mockRejectedValueOnce('down');
    await act(result.current.updater);
    expect(result.current).toMatchObject({ data: 'newer', error: 'down', loading: false });
  });

  test('an answer that may still be true stays without a word until there is a newer one', async () => {
    const service = jest.fn(async () => 'older');
    const { result } = await renderHook(() => useApi(service, []));
    const next = Promise.withResolvers<string>();
    service.mockRejectedValueOnce('down').mockReturnValueOnce(next.promise);
    for (const _reload of ['fails', 'is under way']) {
      await act(async () => resourceCache(service).clear({ isUncertain: true }));
      expect(result.current).toMatchObject({ data: 'older', loading: false });
      expect(result.current.error).toBeUndefined();
    }
    await act(async () => next.resolve('newer'));
    expect(result.current.data).toBe('newer');
  });
});

test('an action runs once at a time, keeps its failure until the next run, and tells whether it went through', async () => {
  const answers = [0, 1].map(() => Promise.withResolvers<void>());
  const save = jest.fn((index: number) => answers[index]!.promise);
  const onFailure = jest.fn();
  const { result } = await renderHook(() => useAction(save, onFailure));

  let outcomes: Promise<boolean[]> | undefined;
  await act(async () => {
    outcomes = Promise.all([result.current.run(0), result.current.run(0)]);
  });
  expect(result.current.loading).toBe(true);
  await act(async () => answers[0]!.reject('down'));
  expect(await outcomes).toEqual([false, false]);
  expect(result.current).toMatchObject({ error: 'down', loading: false });
  expect(onFailure.mock.calls).toEqual([['down', expect.any(Function)]]);

  await act(async () => void result.current.run(1));
  expect([result.current.error, result.current.loading]).toEqual([undefined, true]);
  await act(async () => answers[1]!.resolve());
  expect(result.current.loading).toBe(false);
  expect(save.mock.calls).toEqual([[0], [1]]);
});

test('useInterval calls the latest callback without restarting, and stops for a delay of 0', async () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = await renderHook(
    ({ callback, delay }: { callback: () => void; delay: number }) => useInterval(callback, delay),
    {
      initialProps: { callback: first, delay: 1000 },
    },
  );
  jest.advanceTimersByTime(600);
  await rerender({ callback: second, delay: 1000 });
  jest.advanceTimersByTime(600);
  await rerender({ callback: second, delay: 0 });
  jest.advanceTimersByTime(5000);
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  jest.useRealTimers();
});

test('usePrevious lags one render behind', async () => {
  const { rerender, result } = await renderHook(usePrevious<string>, { initialProps: 'first' });
  expect(result.current).toBeUndefined();
  await rerender('second');
  expect(result.current).toBe('first');
});

test('usePixelRatio sees a text size that was changed while the app was away', async () => {
  const getFontScale = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1);
  const { result } = await renderHook(usePixelRatio);
  getFontScale.mockReturnValue(1.5);
  await act(() => setAppActivity('active'));
  expect(result.current).toBe(1.5);
  getFontScale.mockRestore();
});

test('the window is secure only while the app is away', async () => {
  const { unmount } = await renderHook(usePreventScreenshotsOnBackground);
  for (const activity of ['background', 'active', 'inactive'] as const) await act(() => setAppActivity(activity));
  await unmount();
  expect(vendorCalls('screenSecurity', 'setSecureFlag').flat()).toEqual([false, true, false, true, false]);
});

describe('useRefinedList', () => {
  const choice = (label: string, isSelected = false) => ({
    action: (words: string[]) => words.filter((word) => word.startsWith(label)),
    isSelected,
    label,
  });
  // Built anew on every render, as most lists do.
  const filters = (): FilterGroup<string>[] => [
    { id: '1', label: 'First letter', modifiers: [choice('a', true), choice('b', true)], type: GroupType.CHECKBOX },
    { id: '2', label: 'Beginning', modifiers: [choice(''), choice('ab')], type: GroupType.RADIO },
  ];
  const render = () =>
    renderHook(
      (words: string[]) => useRefinedList(words, { filters: filters(), getSearchText: (word: string) => word }),
      { initialProps: ['abc', 'acd', 'bcd', 'xyz'] },
    );
  type List = Awaited<ReturnType<typeof render>>['result'];

  const choose = async ({ current }: List, group: number, modifier: number) => {
    const chosen = current.drawer.filterGroups[group]!;
    await act(() => current.drawer.onFilterChange(chosen, chosen.modifiers[modifier]));
  };

  test('choices count once they are applied, survive another list, and go one by one', async () => {
    const { rerender, result } = await render();
    expect(result.current).toMatchObject({ chips: [], items: ['abc', 'acd', 'bcd', 'xyz'] });

    await choose(result, 0, 1);
    await choose(result, 1, 1);
    expect(result.current.items).toHaveLength(4);
    await act(() => result.current.drawer.close());
    const boxes = result.current.drawer.filterGroups[0]?.modifiers;
    expect(boxes?.map(({ isSelected }) => isSelected)).toEqual([true, true]);

    await choose(result, 0, 1);
    await choose(result, 1, 1);
    await act(() => result.current.drawer.apply());
    expect(result.current.items).toEqual(['abc']);

    await rerender(['abd', 'acd', 'bcd']);
    expect(result.current.items).toEqual(['abd']);
    expect(result.current.chips.map(({ label }) => label)).toEqual(['a', 'ab']);
    await act(() => result.current.chips[1]!.onRemove());
    expect(result.current.items).toEqual(['abd', 'acd']);
    await act(() => result.current.chips[0]!.onRemove());
    expect(result.current).toMatchObject({ chips: [], items: ['abd', 'acd', 'bcd'] });
  });

  test('of two people with one name each can be left out', async () => {
    const people = ['a1', 'a2'].map((word) => ({ ...choice('a', true), action: () => [word] }));
    const family = { id: '3', label: 'Patient', modifiers: people, type: GroupType.CHECKBOX };
    const { result } = await renderHook(() => useRefinedList(['a1', 'a2'], { filters: [family] }));
    await choose(result, 0, 1);
    await act(() => result.current.drawer.apply());
    expect(result.current).toMatchObject({ chips: [{ label: 'a' }], items: ['a1'] });
  });

  test('a search looks among what the choices keep', async () => {
    const { result } = await render();
    await choose(result, 0, 1);
    await act(() => result.current.drawer.apply());
    await act(() => result.current.setSearchText(' CD '));
    expect(result.current).toMatchObject({ items: ['acd'], total: 4 });
  });
});

test('a second press on what has opened a window does nothing there, also where it is open from the start', async () => {
  jest.useFakeTimers();
  const { rerender, result } = await renderHook(useOpeningGuard, { initialProps: true });
  expect(result.current).not.toBeNull();
  await act(() => jest.advanceTimersByTime(400));
  expect(result.current).toBeNull();
  await rerender(false);
  await rerender(true);
  expect(result.current).not.toBeNull();
});
