/*
 * Tests the care plan dashboard's view model against a fake back end, with navigation mocked. Each
 * test begins with open, which initializes the SDK, puts the back end in its normal state and
 * loads the plans. A test then alters backEnd to get another list or a refusal, and as fetchApi
 * reads it at each request, the change holds from the next call on.
 */
import { engagementConfig } from '@testing/engagement';

import { EngagementRoutes } from '../contract';
import { getEngagement } from '../core/Engagement';
import type { EngagementConfig } from '../core/types';
import { EngagementSDK } from '../EngagementSDK';
import { isDone, stepsOf } from './goalStatus';
import { CarePlanDashboardViewModel } from './viewModels/CarePlanDashboardViewModel';

/**
 * Each call makes a new object, so a step passed in by a test equals the one in the plans but is
 * not the same object.
 */
const step = (interventionId: string) => ({ interventionId, interventionStatus: 'OPEN', memberText: interventionId });
const plans = {
  carePlans: [{ goals: [{ goalId: 'g', intervention: [step('a')], status: 'OPEN' }], name: 'Care', programCode: 'P' }],
};

const backEnd: { plans: () => object; refusal?: number } = { plans: () => plans };
const navigate = jest.fn();
const replace = jest.fn();

const fetchApi: EngagementConfig['fetchApi'] = async (url, { method }) => {
  const { refusal } = backEnd;
  // Only a POST can be refused: a refusal of 500 gives ok false with status 500, while lists still
  // load.
  if (method === 'POST') return { json: async () => ({}), ok: !refusal, status: refusal ?? 200 } as never;
  const body = url.includes('careplans') ? backEnd.plans() : { content: {} };
  return { json: async () => body, ok: true, status: 200 } as never;
};

async function open() {
  jest.spyOn(console, 'warn').mockImplementation();
  EngagementSDK.initialize(engagementConfig({ fetchApi, navigation: { navigate, replace } }));
  // Has to come before the load, as an earlier test may have left a refusal or other plans behind.
  Object.assign(backEnd, { plans: () => plans, refusal: undefined });
  const viewModel = new CarePlanDashboardViewModel(getEngagement());
  await viewModel.load();
  return viewModel;
}

test('a finished step stays so when an older answer arrives after it, and only its own page leads on', async () => {
  const viewModel = await open();
  // Left without await on purpose. Its list still has the step as OPEN, so the checks below fail
  // if that answer overwrites the finished step.
  const late = viewModel.load();
  await viewModel.completeStep(step('a'));
  await late;
  expect(stepsOf(viewModel.planOf()).every(isDone)).toBe(true);
  expect(viewModel.state.apiLoading).toBe(false);
  expect(replace).toHaveBeenCalledWith(expect.objectContaining({ from: [EngagementRoutes.CAREPLAN_GOAL_DETAILS] }));
});

test('a plan without goals has no steps, and is introduced like any that nobody has begun', async () => {
  const viewModel = await open();
  backEnd.plans = () => ({ carePlans: [{ name: 'Rest', programCode: 'R' }] });
  await viewModel.load();
  expect(stepsOf(viewModel.planOf())).toEqual([]);
  viewModel.handleNavigation('Rest');
  expect(navigate).toHaveBeenCalledWith(expect.objectContaining({ routeName: EngagementRoutes.CAREPLAN_START }));
});

test('a refusal is told at its own step, and an answer without its list is a failure', async () => {
  const viewModel = await open();
  backEnd.refusal = 500;
  await viewModel.completeStep(step('a'));
  expect(viewModel.state.failedStep).toBe('a');

  backEnd.plans = () => ({ unexpected: [1] });
  await viewModel.load();
  expect(viewModel.state.apiError).toBeDefined();
  // The step from the first load is still there, so the failed answer has not replaced the plans.
  expect(stepsOf(viewModel.planOf())).toHaveLength(1);
});
