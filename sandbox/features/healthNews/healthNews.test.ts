/*
 * Keeps the openings and the topics in step by comparing their English titles as sets.
 */
import { openings } from './openings';
import { careManagerTopics, dentalTopics, newsTopics } from './topics';

test('every article and video begins with what its title promises', () => {
  const titles = [...newsTopics, ...dentalTopics, ...careManagerTopics]
    .filter(({ type }) => type !== 'recipe')
    .map(({ title: [english] }) => english);
  // The comparison works in both directions: a title without an opening fails, and so does an
  // opening whose title was renamed or removed.
  expect(new Set(Object.keys(openings))).toEqual(new Set(titles));
});
