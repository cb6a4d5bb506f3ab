/*
 * Runs the engagement clients against a sandbox server. signIn connects for a line of business,
 * logs a member in and then builds the clients from the service config. The first test calls each
 * operation just to see that a handler answers; the others follow documents, messages, bookings,
 * care plan steps and incentives through their calls. The sandbox is reset before each test, so
 * that no test has to reckon with the bookings or closed steps of another.
 */
import { engageMessaging } from '@app/features/engagement/mocks/documents/actionPlans';
import { getServiceConfig } from '@app/transport/engagementServiceConfig';
import { Business } from '@core/models';
import type { HttpResponse } from '@platform/http';
import { clientOperations } from '@sdks/engagement/clients';
import { GenericContentApi, HealthNewsContentApi } from '@sdks/engagement/clients/contentClients';
import { createApi } from '@sdks/engagement/clients/createApi';
import { GenericGraphqlApi } from '@sdks/engagement/clients/GenericGraphqlApi';
import { defaultServiceParams } from '@sdks/engagement/core/serviceParams';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

// What is asked by queries has a test of its own.
const { engageMessageGraphql: _asked, ...operations } = clientOperations;

class AllClients extends createApi(operations) {}

const sandbox = sandboxForTests();
beforeEach(() => sandbox.reset());

async function signIn(business: Business, username: string) {
  const { host, signIn: logIn } = connect(sandbox.url, business);
  await logIn(username);
  const { endpoint, fetchApi } = getServiceConfig();
  return { clients: new AllClients(endpoint.basePath.replace(/\/$/, ''), fetchApi), host };
}

/**
 * Arguments by parameter name. In the first test a name without an entry becomes 'any' or stays
 * undefined.
 */
const SAMPLES: Record<string, string | undefined> = {
  actionPlanId: 'ap3getkvwvr1',
  appointmentType: 'CPCC_CMR',
  articleId: 'sleep-1',
  questionnaireId: 'Questionnaire_8',
  startDate: '2031-03-03',
  taskId: 'ap3getkvwvr1t1',
  topicId: 'sleep-1',
};

test.each([
  [Business.COMMERCIAL, 'maria.alvarez', 'c1001'],
  [Business.TOLVA, 'tanya.brooks', 't1001'],
])('on the %s line, every operation of every client finds its handler', async (business, username, mbrUid) => {
  const { clients } = await signIn(business, username);
  jest.spyOn(console, 'warn').mockImplementation();
  const lost: string[] = [];
  for (const [name, { headers = {}, path, query = [], required }] of Object.entries(operations)) {
    // The names in braces, in the order of the path: '/a/{x}/b/{y}' gives ['x', 'y'].
    const inPath = Array.from(path.matchAll(/\{(\w+)\}/g), ([, parameter = '']) => parameter);
    // The arguments go by position, so this relies on the client methods taking path parameters
    // first, then query parameters, then headers.
    const args = [...inPath, ...query, ...Object.keys(headers)].map((parameter, index) => {
      if (parameter === 'mbrUid') return mbrUid;
      // A path parameter without a sample still gets text, as its index is below inPath.length. A
      // query parameter or header gets it only if the operation is marked required, and is
      // otherwise left out as undefined.
      return SAMPLES[parameter] ?? (required || index < inPath.length ? 'any' : undefined);
    });
    // The method is read by a name known only at run time and comes without its client, so apply
    // has to supply the client as this.
    const operation: (...args: unknown[]) => Promise<unknown> = Reflect.get(clients, name);
    await operation.apply(clients, args).catch((failure: HttpResponse) => {
      // Most writes are refused for want of a body, by a handler that reads it.
      if (!failure.headers || failure.headers.has('x-sandbox-unknown-route')) lost.push(name);
    });
  }
  // Names are collected instead of failing at the first, so a single run shows all the operations
  // that lack a handler.
  expect(lost).toEqual([]);
});

test.each([
  [Business.COMMERCIAL, 'maria.alvarez'],
  [Business.TOLVA, 'tanya.brooks'],
])('on the %s line, documents come in the language of the app', async (business, username) => {
  const { host } = await signIn(business, username);
  const { endpoint, fetchApi } = getServiceConfig();
  const contentApi = new GenericContentApi({ basePath: endpoint.contentPath, language: 'ES' }, fetchApi);
  // The client was made with the language ES, yet English is expected: the answer follows the
  // language in the host's state, which changes next while the client stays the same.
  await expect(contentApi.getContent('ENGAGE_BADGES_V1')).resolves.toHaveProperty('notStarted', 'Not started');
  Object.assign(host.state.current, { appLanguage: 'ES', appLocale: 'es-US' });
  await expect(contentApi.getContent('ENGAGE_BADGES_V1')).resolves.toHaveProperty('notStarted', 'Sin empezar');
  await expect(contentApi.getContent('NOTHING')).rejects.toHaveProperty('status', 404);

  const news = new HealthNewsContentApi(endpoint.contentPath, fetchApi);
  const pages = [news.getCategories(), news.getDashboard(), news.getExplore(), news.getSavedList(), news.getWhatsNew()];
  // Promise.all rejects as soon as one page fails, so this passes only when all five have loaded.
  await expect(Promise.all(pages)).resolves.toHaveLength(5);
});

test('the query of a document finds the message that the member has', async () => {
  await signIn(Business.COMMERCIAL, 'maria.alvarez');
  const { endpoint, fetchApi } = getServiceConfig();
  const query = engageMessaging((english) => english).default.query;
  const graphql = new GenericGraphqlApi({ basePath: endpoint.basePath.replace(/\/$/, ''), language: 'EN' }, fetchApi);
  for (const path of Object.values(defaultServiceParams.serviceEndpointPaths)) {
    const data = await graphql.query(path, query);
    // NP is the intent that messageFor gives to someone whose plan is under way. Without a plan it
    // would be NGNA.
    expect(data).toHaveProperty('memberMessaging.messages.0.msg.0.ntfctnIntent', 'NP');
  }
});

test('a consultation is booked, moved and found again', async () => {
  const { clients } = await signIn(Business.COMMERCIAL, 'walter.brandt');
  const statuses = async () =>
    (await clients.questionnaireControllerEligibleQuestionnaires()).questionnaires?.map(({ status }) => status);
  const { dateTimes: [first, second] = [] } = await clients.slotControllerSlot('EST', 'CPCC_GIT', '2031-03-07', 'free');
  // A Friday, and the Monday after it.
  expect([first?.date, second?.date]).toEqual(['2031-03-07', '2031-03-10']);
  // With nothing booked yet, these are 9:00 on the Friday and 10:00 on the Monday, so the move
  // changes both the day and the hour.
  const [oldSlotId, newSlotId] = [first?.slots[0]?.id ?? '', second?.slots[1]?.id ?? ''];

  expect(await statuses()).toEqual(['UNSCHEDULED', 'UNSCHEDULED']);
  await clients.slotControllerBookAppointment(oldSlotId, {});
  await clients.slotControllerUpdateAppointment(newSlotId, { oldSlotId });
  // The statuses come in the order of TYPES: the medication review first, then CPCC_GIT, which is
  // the type booked here.
  expect(await statuses()).toEqual(['UNSCHEDULED', 'SCHEDULED']);
  const booked = await clients.slotControllerAppointment('EST', '2031-03-07', 'busy', 'CPCC_GIT');
  // The Friday is passed as the date, but the answer holds just the day of the booked slot. A
  // single entry also shows that the move left no second booking behind.
  expect(booked.dateTimes).toEqual([{ date: '2031-03-10', slots: [second?.slots[1]] }]);
  // After the move the old id is no longer the one on record for its type, so cancelling it is
  // refused.
  await expect(clients.slotControllerCancelAppointment(oldSlotId, {})).rejects.toHaveProperty('status', 404);
});

test('a step of the care plan stays done, and what has been earned adds up', async () => {
  const { clients } = await signIn(Business.COMMERCIAL, 'maria.alvarez');
  const stepsDone = async () => {
    const { carePlans } = await clients.careplanControllerEligibleCareplan('VREK');
    const steps = carePlans.flatMap(({ goals = [] }) => goals).flatMap(({ intervention = [] }) => intervention);
    return steps.map(({ interventionStatus }) => interventionStatus === 'CLOSED');
  };
  expect(await stepsDone()).toEqual([false, false, false]);
  const step = { interventionId: 'medicines', interventionStatus: 'CLOSED', programCode: 'VREK' };
  await clients.careplanControllerCarePlanUpdate('MOBILE', { ...step, statusReason: 'DGTLMBCM' });
  expect(await stepsDone()).toEqual([false, true, false]);

  const { earnedDollarAmount } = await clients.bhrControllerGetBhrIncentives('c1001');
  const { activities = [] } = await clients.bhrControllerGetBhrActivities('c1001');
  // Compares the answers of two operations with each other, so the test holds whatever the sum is,
  // as long as the activities add up to the total.
  expect(activities.reduce((sum, { dollarAmount }) => sum + dollarAmount, 0)).toBe(earnedDollarAmount);
});
