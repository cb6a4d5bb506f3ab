/*
 * Checks the clients from the outside, through a mocked `fetchApi` that records each request and
 * returns a prepared response. The first tests look at the address, headers and body that a call
 * produces, the next ones at missing parameters, refusals and unread bodies. The rest cover the
 * content service, GraphQL queries and two helpers. The mock is shared, so an answer set with
 * `mockResolvedValue` stays in force for later tests until it is replaced.
 */
import { cannedResponse } from '@app/transport/provider/responseBody';

import { defaultServiceParams } from '../core/serviceParams';
import { getOrSet } from '../utils/getOrSet';
import { sprintf } from '../utils/sprintf';
import { ActionPlansApi } from './ActionPlansApi';
import { DefaultApi, EligibleCareplanResponseApi } from './CarePlanApi';
import { GenericContentApi, HealthNewsContentApi } from './contentClients';
import { ContentHubApi } from './ContentHubApi';
import { ContentHubService } from './ContentHubService';
import type { ApiFetch } from './createApi';
import { GenericGraphqlApi } from './GenericGraphqlApi';
import { HealthNewsApi } from './HealthNewsApi';

const BASE = 'https://api.example.com';
/**
 * Sets `ok` from the status, as `send` decides by `ok` alone whether to reject: 200 passes and 404
 * does not.
 */
const answerWith = (status: number, body: unknown) => ({
  ...cannedResponse(BASE),
  ok: status < 300,
  status,
  json: async () => body,
});

const fetchApi = jest.fn<ReturnType<ApiFetch>, Parameters<ApiFetch>>(async () => answerWith(200, { fine: true }));
/**
 * Puts the address, without its base, beside the fields of the request, so that one object can
 * describe both.
 */
const lastRequest = () => {
  const [url = '', request] = fetchApi.mock.lastCall ?? [];
  return { url: url.replace(BASE, ''), ...request };
};

const plans = new ActionPlansApi(BASE, fetchApi);
/**
 * The member id 'M/1 a' after encoding: the slash becomes %2F and the space %20, which keeps the
 * id within one path segment.
 */
const PLANS = '/member/secure/api/tcp/engage/member/M%2F1%20a/actionplans';
/**
 * The number 7 is expected as text, because `readArguments` turns header values into strings.
 */
const CONSUMER = { 'meta-consumer': '7', 'Content-Type': 'application/json' };

test.each<[string, () => Promise<unknown>, object]>([
  [
    'a path with a member id that needs encoding, and no query',
    () => plans.actionPlansControllerGetActionPlans('M/1 a'),
    { url: PLANS, method: 'GET', headers: {} },
  ],
  [
    'the query in its order',
    () => plans.actionPlansControllerGetActionPlansTaskInfo('M/1 a', 'T', 'P'),
    { url: `${PLANS}/tasks/taskinfo?taskId=T&actionPlanId=P` },
  ],
  [
    'a query without what was left out',
    () => plans.actionPlansControllerGetActionPlans('M/1 a', undefined, 'CA'),
    { url: `${PLANS}?stateCd=CA` },
  ],
  [
    'a zero',
    () => new HealthNewsApi(BASE, fetchApi).healthNewsControllerGetSavedTopics('M', 10, 0, 0),
    { url: '/member/secure/api/tcp/engage/member/M/healthnews/savedlist?limit=10&page=0&lastTopicIndex=0' },
  ],
  [
    'an empty record for a write without a body',
    () => plans.actionPlansControllerRegisterActionPlan('M/1 a', 'P/1'),
    { url: `${PLANS}/P%2F1`, method: 'POST', body: '{}', headers: { 'Content-Type': 'application/json' } },
  ],
  [
    'a header parameter as text',
    () => new DefaultApi(BASE, fetchApi).careplanControllerCarePlanUpdate(7),
    { url: '/fed/clinical/v1/careplans', headers: CONSUMER, body: '{}' },
  ],
  [
    'options over what the operation would send',
    () =>
      plans.actionPlansControllerGetActionPlans('M/1 a', 'yes', undefined, {
        method: 'HEAD',
        headers: { 'X-Client': 'plans' },
        query: { activeActionPlan: 'no', page: 2 },
      }),
    { url: `${PLANS}?activeActionPlan=no&page=2`, method: 'HEAD', headers: { 'X-Client': 'plans' } },
  ],
  [
    'the language of a document',
    () => new GenericContentApi({ basePath: BASE, language: 'ES' }, fetchApi).getContent('CANCER_RN_V1'),
    { url: '/CANCER_RN_V1', headers: { 'Accept-Language': 'ES' } },
  ],
  [
    'no language that is not given',
    () => new HealthNewsContentApi(BASE, fetchApi).getExplore(),
    { url: '/HN_EXPLORE_RN_V1', headers: {} },
  ],
])('sends %s', async (_name, call, request) => {
  await call();
  // `toMatchObject` compares only the fields that a case lists, so each case can name just those
  // it is about.
  expect(lastRequest()).toMatchObject(request);
});

test('a missing parameter throws at once, the first one by its name, and nothing is sent', () => {
  // Drops the calls recorded by earlier tests, without which the final check that nothing was sent
  // would fail.
  fetchApi.mockClear();
  // Gets a null past the compiler, since `JSON.parse` returns `any`.
  const nobody: string = JSON.parse('null');
  // Wrapped in a function because the error is thrown during the call itself and not through the
  // promise. Both ids are null, and `mbrUid` is named because it comes first in the path.
  expect(() => plans.actionPlansControllerRegisterActionPlan(nobody, nobody)).toThrow(
    'Required parameter mbrUid was null or undefined when calling actionPlansControllerRegisterActionPlan.',
  );
  // Neither value is null, so both pass the first check and are stopped while the path is filled
  // in. Left in, they would change which address is called.
  for (const id of ['', '..']) {
    expect(() => plans.actionPlansControllerGetActionPlansInfo('M', id)).toThrow(
      expect.objectContaining({ field: 'actionPlanId' }),
    );
  }
  expect(() => plans.actionPlansControllerUnregisterActivity('M', 'P', nobody, 'A')).toThrow('parameter taskId');
  expect(fetchApi).not.toHaveBeenCalled();
});

test('a refusal rejects with the whole response; a raw answer resolves with it', async () => {
  const refusal = answerWith(404, { errorCode: 12 });
  fetchApi.mockResolvedValueOnce(refusal);
  const carePlans = new EligibleCareplanResponseApi(BASE, fetchApi);
  // `toBe` asks for the very same object: `send` throws the response itself, so callers can still
  // read its status and body.
  await expect(carePlans.careplanControllerEligibleCareplan()).rejects.toBe(refusal);

  // A successful response whose body cannot be parsed. The raw operation resolves because it never
  // calls `json`, while the ordinary one rejects with the parse error.
  const done = { ...cannedResponse(BASE), json: () => Promise.reject(new SyntaxError('no body')) };
  fetchApi.mockResolvedValue(done);
  const update = { contents: [{ contentType: 'video', isRead: true, topicId: 'T' } as const] };
  await expect(new ContentHubApi(BASE, fetchApi).contentHubControllerUpdate('M', update)).resolves.toBe(done);
  await expect(plans.actionPlansControllerGetActionPlans('M')).rejects.toThrow('no body');
});

test('reading is noted without the member, saving is not', async () => {
  // Replaces the answer left by the previous test, whose `json` rejects.
  fetchApi.mockResolvedValue(cannedResponse(BASE));
  const service = new ContentHubService({ fetchApi, language: 'EN', serviceParams: defaultServiceParams });
  const item = { contentType: 'article', topicId: 'T' } as const;
  await service.updateContentItem('M', { contents: [{ ...item, isRead: true, secondsSpent: 9 }] });
  // Noting that something was read counts as the app's own doing, so a representative's session
  // may leave it out silently. Saving is the member's choice and must not carry that mark.
  expect(lastRequest()).toMatchObject({ method: 'PUT', unattended: true });
  await service.updateContentItem('M', { contents: [{ ...item, isSaved: false }] });
  expect(lastRequest()).toMatchObject({ unattended: false });
});

test('a query gives its data, and fails when it has none', async () => {
  const client = new GenericGraphqlApi({ basePath: BASE, language: 'EN' }, fetchApi);
  fetchApi.mockResolvedValueOnce(answerWith(200, { data: { programs: [] } }));
  await expect(client.query('/graphql', '{ programs }')).resolves.toEqual({ programs: [] });
  // The body has no `variables` key, because `JSON.stringify` drops undefined values.
  expect(lastRequest()).toMatchObject({ allowedInEmulation: true, body: '{"query":"{ programs }"}', url: '/graphql' });
  // The status is 200, so `send` lets it through; it is the check for `data` in `query` that makes
  // this fail.
  fetchApi.mockResolvedValueOnce(answerWith(200, { data: null, errors: [{ message: 'no' }] }));
  await expect(client.query('/graphql', '{ programs }')).rejects.toThrow('not answered');
});

test('getOrSet shares a running load and forgets a failure', async () => {
  const map = new Map<string, Promise<string>>();
  const load = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('document');
  // Both calls are made before the first load settles, so they share one promise and one failure.
  const both = [getOrSet(map, 'M', load), getOrSet(map, 'M', load)];
  await expect(Promise.allSettled(both)).resolves.toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  expect(load).toHaveBeenCalledTimes(1);
  // The failed promise is no longer in the map, so this loads a second time. The next call finds
  // the stored document, which keeps the count at two.
  await expect(getOrSet(map, 'M', load)).resolves.toBe('document');
  await expect(getOrSet(map, 'M', load)).resolves.toBe('document');
  expect(load).toHaveBeenCalledTimes(2);
});

// The cases cover numbered placeholders, a value containing `$&`, which `String.replace` would
// expand if given it as a plain replacement string, and a placeholder without a value, which
// becomes empty text.
test.each([
  ['%1$d/%2$d Steps', [2, 5], '2/5 Steps'],
  ['%s: %s', ['Walker', '$& steps'], 'Walker: $& steps'],
  ['Day %d', [], 'Day '],
])('sprintf fills "%s"', (template, values, text) => expect(sprintf(template, ...values)).toBe(text));
