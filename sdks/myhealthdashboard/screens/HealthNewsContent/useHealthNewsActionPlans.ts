/*
 * Links a content page to the action plan that opened it. While the page renders, its content is
 * reported as consumed; a press for the next step makes the page's activity the active one if it
 * is not, then puts the rating screen in the page's place. Without a plan in the params nothing is
 * reported, and a press only logs a warning.
 */
import { type RouteProp, StackActions, useRoute } from '@react-navigation/native';

import { showErrorModal } from '@core/events';
import { useAction } from '@core/hooks';
import { Engagement } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';
import { consoleLog } from '@core/utils';
import { EngagementRoutes } from '@sdks/engagement/contract';

import { type MyHealthDashboardParamList, MyHealthDashboardFeatures, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { ContentImage } from '../../services/news/types';

const { ActionPlanActivityStatus, ActionPlanStepStatus } = Engagement;

/** Ties a page to the action plan whose step led to it. */
export function useHealthNewsActionPlans({ image }: { image?: ContentImage }) {
  const { actionPlansService, features, navigation, state } = useMyHealthDashboardContext('healthNewsContent');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.HEALTH_NEWS_CONTENT>>();
  const { actionPlanActivity, actionPlanId, fromActionPlan, id, taskId, type } = params;

  // Only articles and videos are reported. For another type `isConsumed` is false, and the
  // 'article' below merely satisfies the type.
  const activityType = type === 'article' || type === 'video' ? type : undefined;
  // A representative who looks at the page has not read it for the member.
  const isConsumed = Boolean(fromActionPlan && activityType) && !state.memberContext.emulation;
  const [readConsumed] = useAsyncResourceWhen(isConsumed, actionPlansService.consumeContent, {
    activityType: activityType ?? 'article',
    topicId: id,
  });
  readConsumed();

  const nextStep = useAction(async () => {
    const activityId = actionPlanActivity?.activityId;
    if (!fromActionPlan || !taskId || !actionPlanId || !activityId) {
      consoleLog.warn('tried to navigate to next step without action plan details');
      return;
    }

    const { steps } = await actionPlansService.getActionPlan({ id: actionPlanId });
    const step = steps.find(({ status }) => status === ActionPlanStepStatus.Active);
    const activity = step?.activities.find(({ status }) => status === ActionPlanActivityStatus.Active);
    // Without an active step or activity, `activity` is undefined, which differs as well: there is
    // nothing to leave and the page's own is joined. An activity under way is left before the new
    // one is joined. If either call fails, the function ends before the navigation and the page
    // stays.
    if (activity?.id !== activityId) {
      if (step && activity)
        await actionPlansService.unregisterActivity({ actionPlanId, activityId: activity.id, stepId: step.id });
      await actionPlansService.registerActivity({ actionPlanId, activityId, stepId: taskId });
    }

    // Replacing takes this page off the stack, so going back from the rating does not return to
    // it.
    navigation.dispatch(
      features.isEnabled(MyHealthDashboardFeatures.MIGRATION_ACTION_PLANS)
        ? StackActions.replace(Screen.ACTION_PLAN_RATE_ACTIVITY, { activityId })
        : StackActions.replace(EngagementRoutes.ACTIVITY_RATE, { activityId, image: image?.uri }),
    );
  }, showErrorModal);

  return { fromActionPlan, isBusy: nextStep.loading, onActivityNextStepPress: () => void nextStep.run() };
}
