/*
 * Tests the action plans from the back end's answers up to navigation: transformers turn records
 * into plans and messages, services fetch and share them, and view models decide what may open and
 * where an answer leads. The network and the navigation are mocks, so the tests read requests and
 * routes from their calls. A small catalogue and the helpers activity and transform build the
 * plans. The state holder is shared by the tests, so each sets the state it relies on.
 */
import { Engagement as Model } from '@core/models';
import { engagementConfig } from '@testing/engagement';

import type { PlanRecord } from '../clients/ActionPlansApi';
import { EngagementRoutes } from '../contract';
import { getEngagement } from '../core/Engagement';
import { MetricType } from '../devices/data/metrics';
import type { ActionPlansCmsContent } from '../documents/types/plans';
import { EngagementSDK } from '../EngagementSDK';
import { Status } from './data/ActionPlan';
import type { ActionPlanMasterData } from './data/ActionPlanMasterData';
import { NotificationStatus, NotificationType } from './data/messages';
import { activeDisplayHelper } from './plans/planSteps';
import { ActionPlansService } from './services/ActionPlansService';
import { ActionPlansTransformer } from './services/ActionPlansTransformer';
import { EngageMessageGraphQlTransformer } from './services/EngageMessageGraphQlTransformer';
import { InAppService } from './services/InAppService';
import { ActionPlanActivityViewModel } from './viewModels/ActionPlanActivityViewModel';
import { ActionPlanInAppViewModel } from './viewModels/ActionPlanInAppViewModel';

const { EAT_HEALTHY, GET_ACTIVE, INCREASE_ENERGY } = Model.ActionPlanId;

const fetchApi = jest.fn();
const navigate = jest.fn();
const replace = jest.fn();
const config = engagementConfig({ fetchApi, navigation: { navigate, replace } });

beforeEach(() => {
  // Forgets the recorded calls but keeps implementations, so an answer given to fetchApi in one
  // test remains until another replaces it.
  jest.clearAllMocks();
  // The first run creates the state holder; later runs hand the same configuration to the one that
  // exists.
  EngagementSDK.initialize(config);
});

const picture = { url: '' };
/**
 * Three plans with the same three step ids. INCREASE_ENERGY alone needs no device, which is what
 * the check on metricType relies on.
 */
const catalogue = {
  actionPlans: [EAT_HEALTHY, GET_ACTIVE, INCREASE_ENERGY].map((id) => ({
    assetType: 'action_plans',
    deviceRequired: id !== INCREASE_ENERGY,
    id,
    images: { card: picture, current: picture, details: picture, inactive: picture, progress: picture },
    planDetailDesc: '',
    planDetailTitle: '',
    planListSubtitle: '',
    planName: id,
    steps: ['step', 'step-2', 'step-3'].map((stepId) => ({ description: '', id: stepId, stepTitle: 'Step' })),
    widgetSubtitle: '',
  })),
} as unknown as ActionPlansCmsContent;

/**
 * The two ids differ on purpose: activity "a" has the reference "content-a", so a test shows which
 * of them a lookup accepts.
 */
const activity = (activityId: string, status?: string, createdTMS?: string) => ({
  activityId,
  activityType: 'MEALPLAN',
  createdTMS,
  feedback: [],
  referenceId: `content-${activityId}`,
  status,
});

/**
 * Fills in what a test does not care about. A plan missing from the catalogue comes back
 * undefined, which is turned into an error here so that callers get a plan without checking.
 */
function transform(plan: Partial<PlanRecord>) {
  const record = { actionPlanId: EAT_HEALTHY, totalTasks: 3, ...plan };
  const result = new ActionPlansTransformer().transformActionPlanResponse(record, catalogue);
  if (!result) throw new Error('No plan');
  return result;
}

test('a plan knows how far the member is, whatever case the back end writes in', () => {
  // 29 of 100 are expected as 28: in floating point 29 / 100 * 100 is 28.999999999999996, and
  // rounding down leaves 28.
  expect(transform({ status: 'aCTIVE', tasksCompleted: 29, totalTasks: 100 })).toMatchObject({
    allTasksAreCompleted: false,
    inProgress: true,
    metricType: MetricType.Calories,
    percentComplete: 28,
    status: Status.ACTIVE,
    version: 'ap1eatkvw',
  });
  // With a total of 0 the plan must not count as completed, although 2 of 0 would pass a plain "at
  // least as many" comparison.
  expect(transform({ status: 'paused', tasksCompleted: 2, totalTasks: 0 })).toMatchObject({
    allTasksAreCompleted: false,
    status: Status.INACTIVE,
  });
  expect(transform({ actionPlanId: INCREASE_ENERGY }).metricType).toBeUndefined();
});

test('activities are found by either id, and the one that is under way stands in the way of others', () => {
  const tasks = [{ activities: [activity('a', 'Active'), activity('b')], taskId: 'step', taskOrder: 1 }];
  const plan = transform({ tasks });
  expect(plan.getTaskForActivity('content-b')).toBe(plan.getTaskForActivity('b'));
  // "a" is under way, so nothing else stands in its own way; for "b" it does. An unknown id gives
  // false rather than an error.
  expect(['content-a', 'content-b', 'unknown'].map((id) => plan.hasOtherActiveActivity(id))).toEqual([
    false,
    true,
    false,
  ]);
});

test('what the catalogue lacks fails aloud, except for a whole plan', () => {
  const transformer = new ActionPlansTransformer();
  // The back end may know a plan that the catalogue does not, and that plan is left out. A missing
  // step within a known plan throws instead, with the record in the message.
  expect(transformer.transformActionPlanResponse({ actionPlanId: 'new', totalTasks: 1 }, catalogue)).toBeUndefined();
  expect(() => transform({ tasks: [{ taskId: 'other', taskOrder: 1 }] })).toThrow(
    'Missing WCS data for task {"taskId":"other","taskOrder":1}',
  );
  expect(() => transformer.transformActivityType('recipe')).toThrow('Invalid activity type recipe');
});

test('only the active plan is read with its steps, once for all who ask', async () => {
  const plans = [
    { actionPlanId: GET_ACTIVE, totalTasks: 1 },
    { actionPlanId: EAT_HEALTHY, status: 'Active', totalTasks: 1 },
  ];
  // The first pattern that matches wins, so the order matters: the narrower addresses come before
  // /v2/, which could match them as well.
  const answers: [pattern: RegExp, answer: object][] = [
    [/taskinfo/, { taskId: 'step', taskOrder: 1 }],
    [new RegExp(EAT_HEALTHY), { tasks: [{ taskId: 'step' }] }],
    [/v2/, { actionPlans: plans }],
  ];
  fetchApi.mockImplementation(async (url: string) => ({
    json: async () => answers.find(([pattern]) => pattern.test(url))?.[1],
    ok: true,
  }));
  const service = new ActionPlansService(config);
  // taskOrder comes from the taskinfo answer alone, so finding it proves that the details of the
  // step were merged into the plan.
  expect((await service.fetchDcs()).actionPlans).toMatchObject([{ totalTasks: 1 }, { tasks: [{ taskOrder: 1 }] }]);
  // One call for the list, one for the active plan and one for its step. GET_ACTIVE has no active
  // status and costs none.
  expect(fetchApi).toHaveBeenCalledTimes(3);

  // Placed in front, this answer now wins over the earlier /v2/ one. A reply without plans has to
  // become an empty list.
  answers.unshift([/v2/, {}]);
  expect(await service.fetchDcs()).toEqual({ actionPlans: [] });

  // A promise that never settles keeps the first load pending, so the second call must return the
  // very same promise, as toBe demands.
  jest.spyOn(service.actionPlansContentService, 'getContent').mockReturnValue(new Promise(() => {}));
  expect(service.loadMasterData()).toBe(service.loadMasterData());
});

test('a catalogue that came incomplete is read anew', async () => {
  // An empty list lacks the plans that are needed, so the load rejects.
  fetchApi.mockImplementation(async () => ({ json: async () => ({ actionPlans: [] }), ok: true }));
  const service = new ActionPlansService(config);
  await expect(service.loadMasterData()).rejects.toThrow();
  await expect(service.loadMasterData()).rejects.toThrow();
  // Two requests for two loads show that the rejected promise was not kept; otherwise the second
  // caller would get the old failure without a new request.
  expect(fetchApi.mock.calls.filter(([url]) => url.includes('ACTION-PLANS'))).toHaveLength(2);
});

// The days needed are not simply the duration: 3 days need 3, 5 days need 4, and 7 days can be
// finished at once.
test.each([
  [3, 2, false],
  [3, 3, true],
  [5, 3, false],
  [5, 4, true],
  [7, 0, true],
])('an activity of %i days can be finished after %i days: %s', (duration, days, expected) => {
  // A day has 86,400,000 milliseconds, so 2 days put the start 172,800,000 before now.
  const started = new Date(Date.now() - days * 86_400_000).toISOString();
  const activities = [{ ...activity('a', 'Active', started), duration }];
  const viewModel = new ActionPlanActivityViewModel(getEngagement());
  viewModel.setState({ actionPlans: [transform({ tasks: [{ activities, taskId: 'step', taskOrder: 1 }] })] });
  // The view model finds its activity by the reference id, so this has to name one in the plan set
  // above.
  viewModel.updateExtraState({ activityReferenceId: 'content-a' });
  expect(viewModel.hasEnoughTimeElapsed()).toBe(expected);
});

test('an activity of a locked step does not open, and one of a finished step asks before it takes over', async () => {
  // Three steps in three states: the first finished, the second under way, the third still ahead
  // and therefore locked.
  const plan = transform({
    status: 'Active',
    tasks: [
      { activities: [activity('done')], status: 'Completed', taskId: 'step', taskOrder: 1 },
      { activities: [activity('current', 'Active')], taskId: 'step-2', taskOrder: 2 },
      { activities: [activity('locked')], taskId: 'step-3', taskOrder: 3 },
    ],
  });
  const viewModel = new ActionPlanActivityViewModel(getEngagement());
  jest
    .spyOn(viewModel.service, 'loadMasterData')
    .mockResolvedValue({ actionPlans: [plan], activeActionPlan: plan } as ActionPlanMasterData);

  // The locked activity and the unknown one end alike: the route is replaced by the progress
  // screen.
  await viewModel.loadActivity('content-locked', false);
  await viewModel.loadActivity('content-of-another-plan', false);
  expect(replace.mock.calls.map(([{ routeName }]) => routeName)).toEqual(
    Array(2).fill(EngagementRoutes.ACTION_PLAN_PROGRESS),
  );
  await viewModel.loadActivity('content-done', false);
  await viewModel.tryActivity();
  // Still the two calls from before, so the finished step's activity did open. Trying it raises
  // the question, because "current" is under way.
  expect(replace).toHaveBeenCalledTimes(2);
  expect(viewModel.extraState.showNewActivityModal).toBe(true);
});

test('of two messages the one without progress counts; none of two invitations does', () => {
  const message = (ntfctnIntent: string) => ({
    buttons: [],
    desc: '',
    header: '',
    id: '1',
    lastUpdatedTms: '',
    ntfctnIntent,
  });
  // Puts the given intents into one list of messages and returns the intent of the message that
  // was chosen, or undefined if none was.
  const read = (...intents: string[]) =>
    new EngageMessageGraphQlTransformer().transformGraphQlResponse({
      data: { memberMessaging: { messages: [{ msg: intents.map(message) }] } },
    })?.notificationIntent;
  // NP wins although it comes second. A single NGNA counts, two of them cancel out, and an empty
  // list gives nothing.
  expect([read('NGNA', 'NP'), read('NGNA'), read('NGNA', 'NGNA'), read()]).toEqual([
    'NP',
    'NGNA',
    undefined,
    undefined,
  ]);
});

// In a JavaScript replacement string "$&" stands for the matched text, so a plain replace would
// turn "a$&b" into "a{MCID}b"; the id has to arrive unchanged. A query that declares the variable
// stays as it is and gets the id beside it, while one that does not gets the id written into its
// text, in quotes if it has none.
test.each([
  ['query Q($mcid: String!) { m(id: $mcid) }', undefined, 'query Q($mcid: String!) { m(id: $mcid) }', { mcid: 'a$&b' }],
  ['query Q($id: String!) { m(id: $id) }', 'id', 'query Q($id: String!) { m(id: $id) }', { id: 'a$&b' }],
  ['{ m(id: "{MCID}") }', '{MCID}', '{ m(id: "a$&b") }', undefined],
  ['{ m(id: $mcid) }', undefined, '{ m(id: "a$&b") }', undefined],
])('the query %s asks for the member’s messages', async (query, placeholder, asked, variables) => {
  fetchApi.mockResolvedValue({ json: async () => ({ data: { memberMessaging: { messages: [] } } }), ok: true });
  const { serviceParams } = config;
  const service = new InAppService({ ...config, serviceParams: { ...serviceParams, mbrUid: 'a$&b' } });
  await expect(service.getActionPlanInAppData(query, placeholder)).resolves.toBeUndefined();
  // JSON leaves out undefined values, and toEqual treats a missing key like an undefined one, so
  // the last two rows expect no variables.
  expect(JSON.parse(fetchApi.mock.calls[0][1].body)).toEqual({ query: asked, variables });
});

test('a message shows once its days have passed, and never after the member has acted upon it', () => {
  const service = new InAppService(config);
  // The days passed are a number while the limits are strings, so the check has to compare them as
  // numbers.
  const shows = (status: NotificationStatus, days: number) =>
    service.statusCheck(status, NotificationType.NO_PROGRESS, days, '7', '0');
  // Day 6 is too early and day 7 is enough. After 30 days the message would be long due, yet
  // having been acted upon keeps it hidden.
  expect([
    shows(NotificationStatus.INBOX, 6),
    shows(NotificationStatus.REMINDER, 7),
    shows(NotificationStatus.ACTEDUPON, 30),
  ]).toEqual([false, true, false]);
});

// "Yes" has three targets, chosen by the plan: its current step, the rating when currentTaskId is
// END, or the activity itself when the record names one.
test.each<[string, Partial<PlanRecord>, string, string, EngagementRoutes | undefined]>([
  ['yes', { currentTaskId: 'step' }, 'Yes', NotificationStatus.ACTEDUPON, EngagementRoutes.ACTION_PLAN_STEP],
  ['yes, at the end', { currentTaskId: 'END' }, 'Yes', NotificationStatus.ACTEDUPON, EngagementRoutes.ACTION_PLAN_RATE],
  [
    'yes, on an activity',
    { activityType: 'Challenge', currentTaskId: 'step', referenceId: 'c' },
    'Yes',
    NotificationStatus.ACTEDUPON,
    EngagementRoutes.ACTION_PLAN_CHALLENGE,
  ],
  ['another plan', {}, 'Try a different plan', NotificationStatus.ACTEDUPON, EngagementRoutes.ACTION_PLAN_CHANGE],
  ['later', {}, 'Later', NotificationStatus.REMINDER, EngagementRoutes.ACTION_PLAN_SELECT],
  ['no', {}, 'No', NotificationStatus.RETRIGGER, undefined],
])('the answer "%s" leads on', (_name, plan, button, status, route) => {
  const viewModel = new ActionPlanInAppViewModel(getEngagement());
  // The label "different" is just a part of the button text "Try a different plan", so the button
  // must be recognised by containing it. END is the marker that the second row's currentTaskId is
  // compared with.
  const labels = { planLevelFeedback: 'END', tryDifferent: 'different', yesBtn: 'Yes' };
  viewModel.updateExtraState({ content: labels as never });
  viewModel.setState({ activeActionPlan: transform({ status: 'Active', ...plan }) });
  viewModel.handleNavigation(status, button, NotificationType.NO_PROGRESS);
  // Without a route the list must be empty, so "no" may not navigate at all.
  expect(navigate.mock.calls.map(([{ routeName }]) => routeName)).toEqual(route ? [route] : []);
});

test('steps are counted in the texts of the list', () => {
  const texts = { completed: 'Done', step: 'Step', steps: 'Steps' };
  // Two tasks are done in each case; the third argument asks for the bare total in place of the
  // progress.
  const text = (status: Status, totalTasks: number, total?: boolean) =>
    activeDisplayHelper({ status, tasksCompleted: 2, totalTasks }, texts, total).stepText;
  // Progress reads 2/5, the total drops the 2, and a total of 1 takes the singular word.
  expect([text(Status.ACTIVE, 5), text(Status.ACTIVE, 5, true), text(Status.INACTIVE, 1, true)]).toEqual([
    '2/5 Steps',
    '5 Steps',
    '1 Step',
  ]);
  expect(text(Status.COMPLETED, 5)).toBe('Done');
});
