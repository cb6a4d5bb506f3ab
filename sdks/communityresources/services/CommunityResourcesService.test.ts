/*
 * Checks the community resources services against a fake back end, through their public methods
 * and the real adapters. The tests read the recorded calls to see what was requested, and so also
 * what the cache spared. `pages` cuts its answer out of a list by cursor and limit, so the paging
 * test can let the claimed count disagree with the programs really there.
 */
import { buildService, httpError, type RecordedCall } from '@testing/service';

import { mockProgram } from '../mocks';
import { CommercialCommunityResourcesService } from './CommercialCommunityResourcesService';
import { TolvaCommunityResourcesService } from './TolvaCommunityResourcesService';
import { SortBy } from './types';

const { DISTANCE } = SortBy;

const serviceAnswering = (answer: object) =>
  buildService(CommercialCommunityResourcesService, { answers: { GET_COMMUNITY_RESOURCES_PROGRAMS: answer } });

/** A back end that holds `held` programs and claims to have `count`. */
const pages =
  (held: number, count: number) =>
  ({ params }: RecordedCall) => ({
    count,
    programs: Array.from({ length: held }, () => mockProgram).splice(Number(params.cursor), Number(params.limit)),
  });

// The rows cover a correct count, one that is too low and one that is too high. The last needs a
// third request at 25, which comes back empty and ends the list.
test.each([
  { held: 45, count: 45, cursors: [0, 20, 40] },
  { held: 25, count: 22, cursors: [0, 20] },
  { held: 25, count: 60, cursors: [0, 20, 25] },
])('$held programs counted as $count are paged at $cursors', async ({ count, cursors, held }) => {
  const { calls, service } = serviceAnswering(pages(held, count));
  let page = await service.getPrograms('95814', '', 0, DISTANCE);
  while (page.nextCursor !== undefined) page = await service.getPrograms('95814', '', page.nextCursor, DISTANCE);

  expect(calls.map(({ params }) => Number(params.cursor))).toEqual(cursors);
  // The last page must hold the programs of the earlier pages too.
  expect(page.programs).toHaveLength(held);
});

test('only the order of the filters makes no difference to a search', async () => {
  const { calls, service } = serviceAnswering(pages(1, 1));
  const filters = ['b', 'a'];
  // The second search repeats the first in another order and must be answered from the cache.
  for (const each of [filters, ['a', 'b'], ['ab'], []]) await service.getPrograms('95814', '', 0, DISTANCE, each);
  await service.getPrograms('95814', '', 0, DISTANCE, [], 'ab');

  // Five searches make four calls. The two undefined entries are the search without filters and
  // the one by category, which must not share a cache entry.
  expect(calls.map(({ params }) => params.attributeNm)).toEqual(['a,b', 'ab', undefined, undefined]);
  // The caller's own array must keep its order.
  expect(filters).toEqual(['b', 'a']);
});

test('only a 404 code in the body means that there are no programs', async () => {
  // Builds a new service for each search, so nothing cached carries over from one case to the
  // other.
  const search = (error: Error) => serviceAnswering(error).service.getPrograms('95814', '', 0, DISTANCE);
  await expect(search(httpError(400, { code: 'CR-4041' }))).resolves.toMatchObject({
    nextCursor: undefined,
    programs: [],
  });
  await expect(search(httpError(404))).rejects.toMatchObject({ status: 404 });
});

test('an office may have its distance and place as texts, or neither', async () => {
  const [office] = mockProgram.offices ?? [];
  // The office without a distance comes first here, so the expected order below also proves the
  // sorting.
  const offices = [
    { ...office, distance: undefined, location: undefined },
    { ...office, distance: '1.25', location: { latitude: '38.5', longitude: '-121.5' } },
  ];
  const { service } = serviceAnswering({ count: 1, programs: [{ ...mockProgram, offices }] });
  // 1.25 is rounded up to one decimal as 1.3, and the texts of the place come out as numbers.
  expect((await service.getPrograms('95814', '', 0, DISTANCE)).programs[0]?.offices).toMatchObject([
    { coordinates: { latitude: 38.5, longitude: -121.5 }, distance: '1.3' },
    { coordinates: undefined, distance: undefined },
  ]);
});

test('the Tolva line keeps a category that it does not know, with a warning', async () => {
  const answers = { GET_COMMUNITY_RESOURCES_CATEGORIES: { categories: [{ name: 'food' }, { name: 'pets' }] } };
  const { context, service } = buildService(TolvaCommunityResourcesService, { answers });
  // Both names come out in upper case, and the unknown one stays in the list.
  await expect(service.getCategories('78702')).resolves.toMatchObject([{ name: 'FOOD' }, { name: 'PETS' }]);
  // Exactly one warning: FOOD is known and must not cause one.
  expect(context.logger.warn.mock.calls).toEqual([['cannot convert unknown resource category: PETS']]);
});
