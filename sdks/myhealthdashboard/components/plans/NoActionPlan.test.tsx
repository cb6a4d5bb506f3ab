/*
 * Opens each screen that needs a plan in progress while the service answers with no plans, and
 * expects a way to choose one.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { Screen } from '../../contract';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

// Parameters are given where the screen is about one step or activity; the ids match nothing, as
// there is no plan.
test.each([
  [Screen.ACTION_PLAN, undefined],
  [Screen.ACTION_PLAN_STEP, { stepId: 'a' }],
  [Screen.ACTION_PLAN_RATE_ACTIVITY, { activityId: 'a' }],
  [Screen.ACTION_PLAN_RATE_PLAN, undefined],
])('%s of a plan that has ended leads to the others', async (name, params) => {
  await renderScreen(<MyHealthDashboardNavigator />, {
    answers: { GET_ACTION_PLANS: { actionPlans: [] } },
    hosted: true,
    params: { params, screen: name },
  });
  expect(await screen.findByRole('button', { name: 'Choose a plan' })).toBeVisible();
});
