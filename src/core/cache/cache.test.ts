import { MappedCache, PaginatedCache, SimpleCache } from '.';
import { runCleanUp } from '../lifecycle';
import { argumentsKey } from './argumentsKey';

test('calls for one key share a request, and a failure is not held', async () => {
  const cache = new MappedCache<string>();
  const load = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('up');
  await expect(cache.getCachedOrExecute(load, 'a')).rejects.toThrow('down');
  await Promise.all(['a', 'a', 'b'].map((key) => cache.getCachedOrExecute(load, key)));
  await cache.getCachedOrExecute(load, 'a');
  expect(load).toHaveBeenCalledTimes(3);
});

test.each<[string, (cache: SimpleCache<string>) => unknown]>([
  ['an update', (cache) => cache.executeAndClear(async () => {})],
  ['a failed update', (cache) => cache.executeAndClear(() => Promise.reject(new Error('no'))).catch(() => {})],
  ['logout', () => runCleanUp('logout')],
])('an answer that was on its way during %s is not held', async (_name, interrupt) => {
  const cache = new SimpleCache<string>();
  const stale = Promise.withResolvers<string>();
  const first = cache.getCachedOrExecute(() => stale.promise);
  await interrupt(cache);
  stale.resolve('old');
  await expect(first).resolves.toBe('old');
  await expect(cache.getCachedOrExecute(async () => 'new')).resolves.toBe('new');
});

test('pages are joined in order, per key, and can be refreshed one by one', async () => {
  const cache = new PaginatedCache<{ items: string[]; token: string }>();
  const page =
    (token: string, ...items: string[]) =>
    async () => ({ items, token });
  await cache.getCachedOrExecute(page('t1', 'a', 'b'), 1, 'items', 'labs');
  await cache.getCachedOrExecute(page('other', 'x'), 1, 'items', 'visits');
  await expect(cache.getCachedOrExecute(page('t2', 'c'), 2, 'items', 'labs')).resolves.toEqual({
    items: ['a', 'b', 'c'],
    token: 't2',
  });

  await cache.invalidatePageAndRefresh(page('t1', 'A'), 'labs', 1);
  await expect(cache.getCachedOrExecute(page('unused'), 2, 'items', 'labs')).resolves.toEqual({
    items: ['A', 'c'],
    token: 't2',
  });
  await expect(cache.getCachedOrExecute(page('unused'), 1, 'items', 'labs')).resolves.toEqual({
    items: ['A'],
    token: 't1',
  });
});

test('a page is asked for once at a time, and after a drop the next page brings back those before it', async () => {
  const cache = new PaginatedCache<{ items: number[] }>();
  const loaders = [1, 2, 3].map((item) => jest.fn(async () => ({ items: [item] })));
  const read = async (page: number) => (await cache.getCachedOrExecute(loaders[page]!, page, 'items', 'labs')).items;
  await Promise.all([read(0), read(0)]);
  await read(1);
  cache.invalidateEntry('labs');
  await expect(read(2)).resolves.toEqual([1, 2, 3]);
  expect(loaders.map((loader) => loader.mock.calls.length)).toEqual([2, 2, 1]);
});

test.each<[unknown[], unknown[], boolean]>([
  [[{ a: 1, b: [2] }], [{ b: [2], a: 1, c: undefined }], true],
  [[new Date(5), undefined], [new Date(5)], true],
  [[new Date(5)], [new Date(6)], false],
  [['1'], [1], false],
  [['a,b'], ['a', 'b'], false],
  [[new Set([1])], [new Set([2])], false],
  [[() => 1], [() => 1], false],
])('arguments %j and %j are the same: %s', (a, b, same) => {
  expect(argumentsKey(a) === argumentsKey(b)).toBe(same);
});
