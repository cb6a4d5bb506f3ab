/*
 * Checks how ActionPlansService puts plans together from several calls, and how it treats gaps and
 * refusals in the answers. The plan and its steps are separate endpoints, so planAnswers supplies
 * both in matching form. The cases cover step status, missing lists, the choice of the active
 * plan, challenge pictures and ratings.
 */
import { Engagement } from '@core/models';
import { buildService } from '@testing/service';

import { defaultContent } from '../../content';
import { taskIdOf } from '../../content/planCatalog';
import { mockPlan, mockTask } from '../../mocks/plans';
import { ActionPlansService } from './ActionPlansService';
import type { TaskDTO } from './wire';

const { ActionPlanId, ActionPlanStatus, ActionPlanStepStatus: Status } = Engagement;

/**
 * The ids come from taskIdOf, and their position stands for the order of the steps in the plan.
 */
const ids = [1, 2, 3].map((order) => taskIdOf(mockPlan.actionPlanId, order));

const build = (answers = {}) =>
  buildService(ActionPlansService, {
    answers,
    damImageBasePath: 'https://images.example/',
    content: defaultContent.EN,
  });

function planAnswers(tasks: Partial<TaskDTO>[], plan = mockPlan) {
  return {
    GET_ACTION_PLAN: { ...plan, tasks: ids.map((taskId) => ({ taskId })) },
    // Answers by taskId and not by turn, so the result does not depend on the order of the calls.
    // A step without an entry in tasks is a plain mockTask, and taskId comes last so that no entry
    // can change it.
    GET_ACTION_PLAN_TASK: ({ params }: { params: Record<string, unknown> }) => ({
      ...mockTask,
      ...tasks[ids.findIndex((id) => id === params.taskId)],
      taskId: params.taskId,
    }),
  };
}

// With the second step current, the first counts as completed and the third as inactive. The
// current step is active even if its record says completed, whereas a later step keeps a completed
// status of its own.
test.each([
  [
    'the current step wins over what its record says',
    [{}, { status: Status.Completed }, {}],
    ids[1],
    [Status.Completed, Status.Active, Status.Inactive],
  ],
  [
    'a status that is given stays',
    [{}, {}, { status: Status.Completed }],
    ids[1],
    [Status.Completed, Status.Active, Status.Completed],
  ],
  [
    'without a current step all are locked',
    [{}, {}, {}],
    undefined,
    [Status.Inactive, Status.Inactive, Status.Inactive],
  ],
])('%s', async (_case, tasks, currentTaskId, expected) => {
  const { service } = build(planAnswers(tasks, { ...mockPlan, currentTaskId }));
  const { steps } = await service.getActionPlan({ id: mockPlan.actionPlanId });
  expect(steps.map(({ status }) => status)).toEqual(expected);
});

test('a plan without programs and an activity without questions are read like any other', async () => {
  // Both lists are set to undefined, and the service has to hand out empty arrays in their place.
  const activities = mockTask.activities.map((activity) => ({ ...activity, feedback: undefined }));
  const plan = { ...mockPlan, displayPrograms: undefined };
  const { service } = build({ ...planAnswers([{ activities }]), GET_ACTION_PLANS: { actionPlans: [plan] } });
  const { actionPlan, actionPlans } = await service.getActiveActionPlan();
  expect(actionPlans).toMatchObject([{ programs: [] }]);
  expect(actionPlan?.steps[0]?.activities[0]?.feedback).toEqual([]);
});

test('a plan without steps and a step without activities are read as empty', async () => {
  const request = { id: mockPlan.actionPlanId };
  const { steps } = await build(planAnswers([{ activities: undefined }])).service.getActionPlan(request);
  expect(steps[0]?.activities).toEqual([]);

  // Here mockPlan goes in without the tasks that planAnswers would add, so there is no step to ask
  // for.
  const { service } = build({ GET_ACTION_PLAN: mockPlan });
  await expect(service.getActionPlan(request)).resolves.toMatchObject({ steps: [] });
});

test('the active plan is the first of its status, and without one no plan is asked for', async () => {
  const completed = { ...mockPlan, actionPlanId: ActionPlanId.EAT_HEALTHY, status: ActionPlanStatus.Completed };
  // Copies the status of mockPlan and comes before it, yet it is not picked, because a plan with
  // this id is dropped from the list first.
  const unknown = { ...mockPlan, actionPlanId: 'ap99' };
  const answers = { ...planAnswers([{}, {}, {}]), GET_ACTION_PLANS: { actionPlans: [completed, unknown, mockPlan] } };
  const { calls, service } = build(answers);
  await expect(service.getActiveActionPlan()).resolves.toMatchObject({
    actionPlan: { currentStepId: mockPlan.currentTaskId, id: mockPlan.actionPlanId },
    actionPlans: [{ id: ActionPlanId.EAT_HEALTHY }, { id: mockPlan.actionPlanId }],
  });

  answers.GET_ACTION_PLANS = { actionPlans: [completed] };
  // Empties the log, so that the count below covers the second request alone: one call for the
  // list, and none for a plan or its steps.
  calls.length = 0;
  await expect(service.getActiveActionPlan()).resolves.toMatchObject({ actionPlans: [{}] });
  expect(calls).toHaveLength(1);
});

// The wide picture is taken although it comes second, and its own address is kept. In the other
// row the given address gives way to one built from damImageBasePath and the picture's id.
test.each([
  [
    [
      { aspectRatio: 'FourToThree', id: 'a' },
      { aspectRatio: 'SixteenToNine', id: 'b', uri: 'https://x.example/b.jpg' },
    ],
    'https://x.example/b.jpg',
  ],
  [[{ id: 'a', uri: 'https://old.example/efssites/dam/engage/a' }], 'https://images.example//sme_md_lg_a.jpg'],
])('a challenge with the pictures %j shows %s', async (images, uri) => {
  const challenge = { contentType: 'challenge', days: [], id: '1', images, subtitle: '', title: '' };
  const { service } = build({ GET_ACTION_PLAN_CHALLENGE: challenge });
  await expect(service.getChallenge({ challengeId: '1' })).resolves.toMatchObject({ image: { uri } });
});

test('a rating that the back end does not confirm has failed', async () => {
  // The call itself succeeds; it is the flag in its answer that has to cause the rejection.
  const { calls, service } = build({ RATE_ACTION_PLAN_ACTIVITY: { isSuccess: false } });
  const request = {
    actionPlanId: 'p',
    activityId: 'a',
    feedback: { question: '?', questionId: 'q' },
    helpful: false,
    stepId: 's',
  };
  await expect(service.rateActivity(request)).rejects.toThrow('error updating activity rating');
  // The request was still sent. In it stepId is named taskId, the question sits in a list, and
  // helpful: false reads as "no".
  expect(calls[0]?.body).toEqual({
    actionPlanId: 'p',
    activityId: 'a',
    feedback: [{ question: '?', questionId: 'q', response: 'no' }],
    taskId: 's',
  });
});
