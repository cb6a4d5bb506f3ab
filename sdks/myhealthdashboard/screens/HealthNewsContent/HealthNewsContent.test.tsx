/*
 * Runs the content page inside the whole navigator with mocked answers. The first test presses the
 * button for the next step and counts the calls that leave and join activities; the second looks
 * for the texts of a recipe.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { Engagement } from '@core/models';
import { renderScreen } from '@testing/render';

import { activityIdOf, taskIdOf } from '../../content/planCatalog';
import { MyHealthDashboardFeatures, Screen } from '../../contract';
import { mockTask } from '../../mocks/plans';
import { MyHealthDashboardNavigator } from '../../MyHealthDashboardNavigator';

const actionPlanId = Engagement.ActionPlanId.GET_ACTIVE;
const taskId = taskIdOf(actionPlanId, 1);
/**
 * Both activities belong to the same task: the page is opened for `reading`, and `other` is its
 * neighbour.
 */
const [reading, other] = [activityIdOf(taskId, 1), activityIdOf(taskId, 2)];
const activity = mockTask.activities[0];

/**
 * Opens an article as a step of a plan would. `activeId` names the activity under way; without it
 * neither has a status. With the feature on, the next step leads to `ACTION_PLAN_RATE_ACTIVITY`.
 */
const openArticle = (activeId?: string) =>
  renderScreen(<MyHealthDashboardNavigator />, {
    answers: {
      GET_ACTION_PLAN_TASK: {
        ...mockTask,
        activities: [reading, other].map((activityId) => ({
          ...activity,
          activityId,
          status: activityId === activeId ? Engagement.ActionPlanActivityStatus.Active : undefined,
        })),
      },
    },
    features: [MyHealthDashboardFeatures.MIGRATION_ACTION_PLANS],
    hosted: true,
    params: {
      params: {
        actionPlanActivity: { activityId: reading },
        actionPlanId,
        fromActionPlan: 'single-day',
        id: 'sleep-1',
        taskId,
        type: 'article',
      },
      screen: Screen.HEALTH_NEWS_CONTENT,
    },
  });

// The numbers are the expected calls to leave and to join an activity: one that is under way
// elsewhere has to be left first, and the page's own needs neither call.
test.each([
  ['no activity', undefined, 0, 1],
  ['another activity', other, 1, 1],
  ['this activity', reading, 0, 0],
])('with %s under way, the next step moves the plan to the page’s own', async (_active, activeId, left, joined) => {
  const { calls, navigation } = await openArticle(activeId);
  await userEvent.press(await screen.findByRole('button', { name: 'Next step' }));
  // The route changes after the plan's calls have finished, so the counts can be checked once it
  // is there.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(Screen.ACTION_PLAN_RATE_ACTIVITY));

  expect(calls('CONSUME_ACTION_PLAN_CONTENT')).toHaveLength(1);
  expect(calls('UNREGISTER_ACTION_PLAN_ACTIVITY')).toHaveLength(left);
  expect(calls('REGISTER_ACTION_PLAN_ACTIVITY')).toHaveLength(joined);
});

test('a recipe shows its times, what goes into it and what to do', async () => {
  await renderScreen(<MyHealthDashboardNavigator />, {
    hosted: true,
    params: { params: { id: 'oats', type: 'recipe' }, screen: Screen.HEALTH_NEWS_CONTENT },
  });
  // The amount '1 1/2' is a text of its own, while the unit and the name are joined into one,
  // 'cups oats'.
  for (const text of ['10 min', '70 min', '1 1/2', 'cups oats', 'To serve', 'Berries', 'Chill for an hour.'])
    expect(await screen.findByText(text)).toBeOnTheScreen();
});
