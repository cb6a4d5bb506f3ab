/*
 * Runs the news services against canned answers and checks both what they return and which calls
 * they make. Answers are keyed by endpoint name, and calls records the key, parameters and body of
 * what was sent. Some tests replace an answer after the service is built to see how the next call
 * behaves. Together they cover paging, filtering by flag, pictures, empty and failed answers, the
 * member's own fields, languages and interests.
 */
import { Engagement } from '@core/models';
import { buildService, httpError } from '@testing/service';

import { MyHealthDashboardFeatures as Flag } from '../../contract';
import { EngagementContentService } from './EngagementContentService';
import { InterestsService } from './InterestsService';
import { ThumbStatus } from './types';
import type { TopicDTO } from './wire';

const { TopicCategory } = Engagement;

/**
 * A plain topic that passes the filter with every flag off, so a test states just the fields that
 * matter to it.
 */
const topic = (topicId: string, fields: Partial<TopicDTO> = {}): TopicDTO => ({
  author: 'Meredith',
  category: { id: 'SLEEP', name: 'Sleep' },
  contentType: 'article',
  title: 'Sleep well',
  topicId,
  ...fields,
});

/**
 * The two hosts differ, so an expected address also shows which base path was used.
 */
const paths = { damImageBasePath: 'https://dam.test/', imageBasePath: 'https://img.test/', semImageBasePath: '' };

/**
 * The state starts without user fields, so whatever a test finds there was put in by its own
 * calls.
 */
const build = (answers: Record<string, unknown>, features: Flag[] = []) =>
  buildService(EngagementContentService, {
    ...paths,
    answers: answers as Record<string, object>,
    features,
    state: { healthNewsItemsUserFields: {} },
  });

// The category id decides the endpoint. In the last row a limit of 10 and an offset of 20 become
// page 20 / 10 + 1 = 3; the first two rows rely on the defaults.
test.each([
  [{ id: 'NEW' }, 'GET_HEALTH_NEWS_TOPICS', { limit: 10, mbrUid: 'member-1', page: 1, tag: 'newcontent' }],
  [{ id: 'DENTAL' }, 'GET_DENTAL_HEALTH_NEWS_ARTICLES', { limit: 10, page: 1 }],
  [
    { id: 'SLEEP', limit: 10, offset: 20 },
    'GET_HEALTH_NEWS_CATEGORIES',
    { categoryId: 'SLEEP', limit: 10, mbrUid: 'member-1', page: 3 },
  ],
])('the category %j is asked for by %s', async (request, key, params) => {
  // All three endpoints have an answer in each row, so a wrong choice shows up in calls and not as
  // a missing answer.
  const { calls, service } = build({
    GET_DENTAL_HEALTH_NEWS_ARTICLES: { topics: [] },
    GET_HEALTH_NEWS_CATEGORIES: { categories: [{ categoryId: 'SLEEP', topics: [] }] },
    GET_HEALTH_NEWS_TOPICS: { topics: [] },
  });
  await expect(service.getHealthNewsCategory(request)).resolves.toMatchObject({ id: request.id });
  // An array in toMatchObject has to match in length, so this also proves that a single call was
  // made.
  expect(calls).toMatchObject([{ key, params }]);
});

// Topic 1 is left in each row, and each flag brings back the one topic that it governs.
test.each([
  [[], ['1']],
  [[Flag.SHOW_QUELLAN], ['1', '2']],
  [[Flag.SHOW_COVID], ['1', '3']],
])('with the flags %j the topics %j are left, and the category keeps its name', async (flags, ids) => {
  // Sorting puts topic 1 in front, which the check of the first picture below depends on.
  const topics = [
    topic('2', { author: 'Quellan' }),
    topic('1'),
    topic('3', { title: 'Rest in times of COVID-19' }),
  ].sort((a, b) => a.topicId.localeCompare(b.topicId));
  const { service } = build({ GET_HEALTH_NEWS_CATEGORIES: { categories: [{ categoryId: 'SLEEP', topics }] } }, flags);
  const category = await service.getHealthNewsCategory({ id: 'SLEEP' });
  expect(category.topics.map(({ id }) => id)).toEqual(ids);
  expect(category.name).toBe('Sleep');
  // A single category takes its pictures from damImageBasePath, not from imageBasePath.
  expect(category.topics[0]?.image).toBe('https://dam.test/sme_md_lg_1.jpg');
});

// Each source brings its own size: the crop here has none, a picture built from an id is 600 by
// 400, and a video poster is 1200 by 675. With no source the image is undefined.
test.each([
  ['a crop', { images: [{ imageCrops: { classic: { medium: { uri: 'a' } } } }] }, { uri: 'a' }],
  ['an id', { images: [{ id: '7' }] }, { height: 400, uri: 'https://dam.test/sme_md_lg_7.jpg', width: 600 }],
  ['a poster', { textWithHtml: '<video poster="p.jpg">' }, { height: 675, uri: 'p.jpg', width: 1200 }],
  ['nothing', {}, undefined],
])('an article takes its picture from %s', async (_source, body, image) => {
  const { service } = build({ GET_HEALTH_NEWS_ARTICLE: { title: 'Sleep', ...body } });
  const article = await service.getArticle({ healthwise: true, id: '1' });
  expect(article.image).toEqual(image);
  // None of these three values is in the answer: the id and the provider follow from the request,
  // and isSaved falls back to false.
  expect(article).toMatchObject({ contentProvider: 'Healthwise', id: '1', isSaved: false });
});

// Both rows fit a page size of 10. From item 0, 1 * 10 is below 25 and page 2 follows; from item
// 20, 3 * 10 is not, so page 3 is the last.
test.each([
  [0, 25, { currentPage: 1, nextPage: 2, total: 25 }],
  [20, 25, { currentPage: 3, nextPage: undefined, total: 25 }],
])('from item %s of %s the saved items have the pages %j', async (lastTopicIndex, total, pagination) => {
  // TopicDTO has no isDental, so it is added outside the helper. It turns "video" into
  // "dental-video".
  const topics = [{ ...topic('1', { contentType: 'video' }), isDental: true }];
  const { service } = build({ GET_HEALTH_NEWS_SAVED_ITEMS: { pagination: { lastTopicIndex, total }, topics } });
  const page = await service.getSavedItems({ offset: lastTopicIndex });
  expect(page).toMatchObject({ pagination, topics: [{ contentType: 'dental-video', id: '1' }] });
});

test('where the back end has nothing, the lists are empty, and another failure passes on', async () => {
  // "Nothing there" comes in two shapes, a status of 404 and an error with the code "404", and
  // both have to give an empty list. The 500 is there to show that other failures are not
  // swallowed.
  const { service } = build({
    GET_DENTAL_HEALTH_NEWS_ARTICLES_BY_CATEGORY: httpError(500),
    GET_HEALTH_NEWS_CARE_MANAGER_CATEGORY: httpError(404),
    GET_HEALTH_NEWS_SAVED_ITEMS: httpError(404),
    SEARCH_DENTAL_HEALTH_NEWS: Object.assign(new Error('None'), { code: '404' }),
  });
  const none = { topics: [] };
  await expect(service.getHealthNewsCareManagerCategory()).resolves.toMatchObject(none);
  await expect(service.getSavedItems({})).resolves.toMatchObject(none);
  // Stricter than the two checks above: toEqual would fail on any further defined field, such as a
  // pagination.
  await expect(service.searchDentalContent({ query: 'gums' })).resolves.toEqual(none);
  await expect(service.getDentalHealthNewsArticlesByCategory({ id: 'X' })).rejects.toMatchObject({ status: 500 });
});

test('a list that the back end leaves out is empty, and an answer of another kind a failure', async () => {
  const pagination = { count: 0, skip: 0, top: 10 };
  // The list is missing at three places: inside a category, from an answer with no fields at all,
  // and beside a pagination.
  const answers: Record<string, unknown> = {
    GET_HEALTH_NEWS_CATEGORIES: { categories: [{ categoryId: 'SLEEP' }] },
    SEARCH_DENTAL_HEALTH_NEWS: {},
    SEARCH_HEALTH_NEWS_CONTENT: { pagination },
  };
  const { service } = build(answers);
  await expect(service.getHealthNewsCategories()).resolves.toMatchObject({ categories: [{ topics: [] }] });
  await expect(service.searchDentalContent({ query: 'piano' })).resolves.toEqual({ topics: [] });
  await expect(service.searchContent({ query: 'piano' })).resolves.toMatchObject({ topics: [] });
  // Changed after build, which works because the service was given this same object. A field that
  // is not known must not pass for an empty list.
  answers.SEARCH_DENTAL_HEALTH_NEWS = { unexpected: true };
  await expect(service.searchDentalContent({ query: 'piano' })).rejects.toThrow('"items"');
});

test('what the member saved and liked outlives answers that do not tell, and a failed update changes nothing', async () => {
  const answers: Record<string, unknown> = {
    GET_HEALTH_NEWS_TOPICS: { topics: [topic('1', { isSaved: true }), topic('2')] },
    UPDATE_HEALTH_NEWS_ITEM: undefined,
  };
  const { calls, context, service } = build(answers);
  // Reads the state afresh at each call, so the checks also hold if the service replaces the
  // object.
  const fields = () => context.state.healthNewsItemsUserFields;

  // The list records topic 1 as saved. The update then adds the thumb, and its body carries the
  // changed field alone.
  await service.getHealthNewsCategory({ id: TopicCategory.NEW });
  await service.updateItem({ thumbStatus: ThumbStatus.UP, topicId: '1' });
  expect(calls.at(-1)?.body).toEqual({ contents: [{ thumbStatus: 'UP', topicId: '1' }] });
  // Topic 1 comes without isSaved, so the saved and liked marks have to survive; topic 2 says
  // false, and that is taken over.
  service.syncHealthNewsItemsUserFields([{ id: '1' }, { id: '2', isSaved: false }]);
  expect(fields()).toMatchObject({ 1: { isSaved: true, thumbStatus: 'UP' }, 2: { isSaved: false } });

  // Had the service written the new value before the call succeeded, isSaved would be false after
  // this rejection.
  answers.UPDATE_HEALTH_NEWS_ITEM = httpError(503);
  await expect(service.updateItem({ isSaved: false, topicId: '1' })).rejects.toMatchObject({ status: 503 });
  expect(fields()['1']?.isSaved).toBe(true);
});

test('a search result shows its title in the language of the app, or in the one that it has', async () => {
  // The second item has no Spanish title, so its English one is expected.
  const items = [
    { data: { id: '1', title: { consumer: { 'en-us': 'Sleep', 'es-us': 'Sueño' } } } },
    { data: { id: '2', title: { consumer: { 'en-us': 'Naps' } } } },
  ];
  // Calls buildService directly, because build takes no language.
  const { service } = buildService(EngagementContentService, {
    ...paths,
    answers: { SEARCH_HEALTH_NEWS_CONTENT: { items, pagination: { count: 12, skip: 5, top: 5 } } },
    language: 'ES',
  });
  await expect(service.searchContent({ query: 's' })).resolves.toMatchObject({
    pagination: { currentPage: 2, nextPage: 3, total: 12 },
    topics: [{ title: 'Sueño' }, { title: 'Naps' }],
  });
});

test('interests are a flat list, of which the chosen ones are sent in groups and then read again', async () => {
  const { calls, service } = buildService(InterestsService, {
    answers: {
      GET_HEALTH_INTERESTS: {
        interestTypes: [
          {
            interests: [
              { isSelected: true, value: 'Sleep' },
              { isSelected: false, value: 'Food' },
            ],
            type: 'Physical',
          },
          { interests: [{ isSelected: true, value: 'Stress' }], type: 'Emotional' },
        ],
      },
      UPDATE_HEALTH_INTERESTS: undefined,
    },
  });
  const { interests } = await service.getInterests();
  expect(interests.map(({ name, selected, type }) => [name, selected, type])).toEqual([
    ['Sleep', true, 'Physical'],
    ['Food', false, 'Physical'],
    ['Stress', true, 'Emotional'],
  ]);

  await service.updateInterests({ hasAnswered: true, interests });
  // "Food" was not chosen and is left out, so the "Physical" group shrinks to one interest.
  expect(calls.at(-1)?.body).toMatchObject({
    hasAnswered: true,
    interestTypes: [
      { interests: [{ name: 'Sleep' }], type: 'Physical' },
      { interests: [{ name: 'Stress' }], type: 'Emotional' },
    ],
  });
  // One read came before the update. A total of two means that the update made it stale and that
  // the second read here was served without a call.
  await service.getInterests();
  await service.getInterests();
  expect(calls.filter(({ key }) => key === 'GET_HEALTH_INTERESTS')).toHaveLength(2);
});
