/*
 * Finds one activity in the active plan and hands out actions to start it and to finish it. Both
 * go through begin, which swaps the registered activity by way of actionPlansService, and
 * finishing then moves on to the rating screen. Failures of either action end in the same log
 * entry.
 */
import { useAction } from '@core/hooks';
import { Engagement } from '@core/models';

import { Screen } from '../../contract';
import { useActiveActionPlan } from '../../hooks/useActiveActionPlan';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ChallengeItem } from '../../services/plans/types';

const { Active } = Engagement.ActionPlanActivityStatus;

/** The state of the activity that opens `referenceId`, and what the member can do about it. */
export function useActionPlanActivity({ referenceId, stepId }: { referenceId: string; stepId: string }) {
  const context = useMyHealthDashboardContext('actionPlanActivityCommon');
  const { actionPlansService, logger, navigation } = context;
  const { actionPlan } = useActiveActionPlan();
  const activities = actionPlan?.steps.flatMap((step) => step.activities) ?? [];
  // Both ids must match, so content that occurs in two steps resolves to the step asked for.
  // Without a match, start and finish change nothing.
  const activity = activities.find((candidate) => candidate.referenceId === referenceId && candidate.taskId === stepId);

  // The member is on one activity at a time.
  async function begin() {
    // An activity that is already active needs no calls, so finish can run this whether or not the
    // member pressed start.
    if (!activity || activity.status === Active) return;
    const { actionPlanId, id, taskId } = activity;
    const current = activities.find(({ status }) => status === Active);
    if (current) {
      // The current activity may belong to another step, hence its own taskId. If this call
      // rejects, the registration below is not attempted.
      await actionPlansService.unregisterActivity({ actionPlanId, activityId: current.id, stepId: current.taskId });
    }
    await actionPlansService.registerActivity({ actionPlanId, activityId: id, stepId: taskId });
  }
  const logFailure = (error: unknown) => logger.error('Failed to change the activity of an action plan', { error });
  const start = useAction(begin, logFailure);
  const finish = useAction(async () => {
    await begin();
    if (activity) navigation.replace(Screen.ACTION_PLAN_RATE_ACTIVITY, { activityId: activity.id });
  }, logFailure);

  return {
    ...context,
    activity,
    finish,
    hasStarted: activity?.status === Active,
    onActivityPress: ({ id, type = 'article' }: ChallengeItem) =>
      navigation.navigate(Screen.HEALTH_NEWS_CONTENT, { healthwise: false, id, type }),
    planName: actionPlan?.name,
    start,
  };
}
