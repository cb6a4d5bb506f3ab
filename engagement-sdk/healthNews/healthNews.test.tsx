import { engagementConfig } from '@testing/engagement';

import { viewModelOf } from '../core/useViewModel';
import { EngagementSDK } from '../EngagementSDK';
import { type CardOptions, careManagerOptions, navigateToCardDetail } from './navigateToCardDetail';
import { HealthNewsService } from './services/HealthNewsService';
import { HealthNewsTransformer } from './services/HealthNewsTransformer';
import type { ContentDetail } from './types';
import { useHealthNewsCache } from './useHealthNewsCache';

const fetchApi = jest.fn();
const ssoNavigate = jest.fn();
const track = jest.fn();
const config = engagementConfig({ fetchApi, getDamImage: (name) => `dam/${name}`, ssoNavigate, track });

let plan = 0;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  // Other parameters make new view models.
  EngagementSDK.initialize({ ...config, serviceParams: { ...config.serviceParams, planCode: String(++plan) } });
});

afterEach(() => jest.useRealTimers());

const item = (topicId: string, fields: Partial<ContentDetail> = {}): ContentDetail => ({
  category: {},
  contentType: 'article',
  image: '',
  title: topicId,
  topicId,
  ...fields,
});

const sent = () => fetchApi.mock.calls.map(([, { body }]) => body && JSON.parse(body).contents[0]).filter(Boolean);

test('an item without a category or a list of news without items is no failure', () => {
  const transformer = new HealthNewsTransformer();
  const wire = { contentType: 'article', title: 'Sleep', topicId: 'CL1' };
  expect(transformer.transformTopics(wire)).toMatchObject({ category: {}, image: 'dam/sme_md_lg_CL1.jpg' });
  expect(transformer.transformHealthNewsResponse({})).toEqual({ categories: [] });
});

test.each([
  ['the ids of saved items', { contents: [{ isSaved: true, topicId: 'CL1' }] }, true],
  ['nothing, since there is none', {}, false],
])('a search shows its results when the list of saved items holds %s', async (_case, saved, isSaved) => {
  const found = {
    items: [{ data: { id: 'CL1', title: { consumer: { 'en-us': 'Sleep' } } } }],
    pagination: { count: 1 },
  };
  const backEnd = jest.fn().mockImplementation(async (url: string) => ({
    json: async () => (url.includes('search') ? found : saved),
    ok: true,
  }));
  const { topics } = await new HealthNewsService({ ...config, fetchApi: backEnd }).search('sleep', 5, 0);
  expect(topics).toMatchObject([{ isSaved, title: 'Sleep', topicId: 'CL1' }]);
});

test('a search that finds nothing may come without its list', async () => {
  const backEnd = jest.fn().mockResolvedValue({ json: async () => ({ pagination: { count: 0 } }), ok: true });
  const service = new HealthNewsService({ ...config, fetchApi: backEnd });
  await expect(service.search('piano', 5, 0)).resolves.toMatchObject({ topics: [] });
});

test.each<[string, Partial<ContentDetail>, CardOptions | undefined, unknown[]]>([
  ['an article', { author: 'a' }, undefined, ['engagement/healthNews/article', { author: 'a', topicId: 'CL1' }]],
  ['a topic', { contentType: 'topic' }, undefined, ['engagement/healthNews/article', { topicId: 'CL1' }]],
  [
    'a care manager’s article',
    {},
    careManagerOptions,
    ['engagement/healthNews/careManagerArticle', { topicId: 'CL1', topicType: 'article' }],
  ],
  [
    'a care manager’s video',
    { contentType: 'video' },
    careManagerOptions,
    ['engagement/healthNews/video', { hideActions: true, isCareManager: true, topicId: 'CL1' }],
  ],
])('%s opens its screen', (_kind, fields, options, [route, params]) => {
  const navigate = jest.fn();
  navigateToCardDetail(navigate, item('CL1', fields), options);
  expect(navigate.mock.calls).toEqual([[route, { params }]]);
  expect(track).toHaveBeenCalledTimes(route === 'engagement/healthNews/careManagerArticle' ? 1 : 0);
});

test('a partner’s video opens on the web, and an unknown kind nowhere', () => {
  const navigate = jest.fn();
  navigateToCardDetail(navigate, item('CL1', { author: 'Quellan', contentType: 'video', url: 'https://q.example' }));
  navigateToCardDetail(navigate, item('CL2', { contentType: 'audio' }));
  expect(navigate).not.toHaveBeenCalled();
  expect(ssoNavigate.mock.calls).toEqual([[{ ssoSubType: 'web', ssoType: 'static-link', url: 'https://q.example' }]]);
});

test('reading counts after 20 seconds from the first opening, and leaves the bookmark alone', async () => {
  jest.useFakeTimers();
  fetchApi.mockResolvedValue({ ok: true });
  const details = viewModelOf('healthNewsDetails');
  await details.setContentAndLoad('CL1', 'article');
  details.setStatus(true, details.state.liked);
  jest.advanceTimersByTime(20_000);
  await details.submitTimeTracked();
  expect(sent()).toEqual([]);
  await details.setContentAndLoad('CL1', 'article');
  jest.advanceTimersByTime(500);
  await details.submitTimeTracked();
  expect(sent()).toEqual([{ contentType: 'article', isRead: true, secondsSpent: 20.5, topicId: 'CL1' }]);
  expect(details.state.bookmarked).toBe(true);
});

test('a save that fails is undone on every list, but not on the item that the member has moved on to', async () => {
  const { save } = useHealthNewsCache();
  const [details, web] = [viewModelOf('healthNewsDetails'), viewModelOf('aroundWeb')];
  web.setState({ topics: [item('CL1'), item('CL2')] });
  await details.setContentAndLoad('CL1', 'article');
  let fail = (_error: Error) => {};
  fetchApi.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  const saving = save(item('CL1'), true);
  // A second press while the first is on its way.
  await save(item('CL1'), false);
  expect(web.state.topics.map(({ isSaved }) => isSaved)).toEqual([true, undefined]);
  expect(details.state.bookmarked).toBe(true);

  await details.setContentAndLoad('CL2', 'article');
  fail(new Error('offline'));
  await saving;
  expect(web.state.topics.map(({ isSaved }) => isSaved)).toEqual([false, undefined]);
  expect(details.state.bookmarked).toBe(true);
  expect(sent()).toEqual([{ contentType: 'article', isSaved: true, topicId: 'CL1' }]);
});

test('a list that was read before a save arrived shows the bookmark all the same', async () => {
  const web = viewModelOf('aroundWeb');
  const arrived = Promise.withResolvers<object>();
  fetchApi.mockReturnValueOnce(arrived.promise);
  const saving = useHealthNewsCache().save(item('CL1'), true);
  web.setState({ topics: [item('CL1', { isSaved: false })] });
  arrived.resolve({ ok: true });
  await saving;
  expect(web.state.topics).toMatchObject([{ isSaved: true }]);
});

test.each([
  ['Healthwise', /CL1\?author=healthwise$/],
  ['healthwise', /CL1\?author=healthwise$/],
  ['Meredith', /CL1$/],
])('the back end is asked for an article by %s at %s', async (author, address) => {
  await viewModelOf('healthNewsDetails').readArticle('CL1', author);
  expect(fetchApi.mock.calls).toEqual([[expect.stringMatching(address), expect.anything()]]);
});

test('a question about a bookmark that was left open is gone at the next visit', async () => {
  const news = viewModelOf('whatsNewCard');
  news.toggleModal(true);
  await news.load();
  expect(news.state.showSavedConfirmationModal).toBe(false);
});

test.each([
  [
    'video',
    (id: string) => viewModelOf('healthNewsVideo').setArticle(id),
    () => viewModelOf('healthNewsVideo').state.article,
  ],
  [
    'recipe',
    (id: string) => viewModelOf('healthNewsRecipe').load(id),
    () => viewModelOf('healthNewsRecipe').state.recipe,
  ],
])('a late answer for one %s does not show under the next', async (_kind, open, getShown) => {
  const slow = Promise.withResolvers<void>();
  fetchApi.mockImplementation(async (url: string) => {
    if (url.includes('CL1')) await slow.promise;
    return { json: async () => ({ id: url.includes('CL1') ? 'CL1' : 'CL2', title: 'Sleep' }), ok: true };
  });
  const first = open('CL1');
  await open('CL2');
  slow.resolve();
  await first;
  expect(getShown()?.id).toBe('CL2');
});

test('an activity of a plan begins only when all of its ids are known', async () => {
  const details = viewModelOf('healthNewsDetails');
  const activity = { activityId: 'a', activityType: 'ARTICLE', referenceId: 'CL1' };
  await details.setContentAndLoad('CL1', 'article', true, activity, 'plan');
  await details.markArticleActivityAsStarted();
  expect(fetchApi).not.toHaveBeenCalled();
  expect(details.state).toMatchObject({ error: undefined, loading: false });
});
